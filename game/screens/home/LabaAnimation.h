#pragma once

#include "game/app/Toolkit.h"

#include <string>
#include <vector>

// The loudspeaker on the news button: while there is unread news, it keeps flickering twice and resting.
class LabaAnimation : public Component {
public:
	void startAnimation() { restart(true); }
	void stopAnimation() { restart(false); }

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BIND(LabaAnimation, mFPS, mLoop)

	void restart(bool active);
	void showFrame();

	int mFPS = 10;
	bool mLoop = true;
	Ref<Sprite> mSprite;
	std::vector<std::string> mSpriteNames;
	double shownUntil = 0; // in real time, since it keeps running while game time stands still
	std::size_t mIndex = 0;
	bool mActive = false;
};

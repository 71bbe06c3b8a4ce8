#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

// The loading veil: covers the screen while requests run. It blocks touches at once, but can only be seen if an answer
// takes its time. It counts its shows, goes when all of them are hidden again, and gives up by itself after a while.
// `Veil` shows and hides it.
class LoadingViewScript : public Component {
public:
	static constexpr float show_max_time = 30; // seconds after the last show
	// Storing an answer takes up to half a second. If the veil were seen by then, the screen would flicker.
	static constexpr double unseenTime = 1;

	// Each returns the number of this show, by which it is hidden.
	int show();
	int showRankPair();     // while an opponent is looked for
	int showRemainActive(); // stays until it is hidden
	void hide(int number);
	int shows() const { return SHOW_COUNT; }

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BIND(LoadingViewScript, figure, bg)

	int show(const char* backAnimation, const char* frontAnimation);
	int begin();
	void showPicture(bool shown);

	int SHOW_COUNT = 0;   // shows not hidden yet
	int lastShow = 0;     // the number of the last one
	int lastGivenUp = 0;  // this one and those before it have given up
	double firstTime = 0; // of the show that made it appear, in game time
	double lastTime = 0;  // of the last one
	bool remainActive = false;
	Ref<engine::Figure> figure;
	Ref<Sprite> bg;
};

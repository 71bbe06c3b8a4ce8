#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

// The loading veil: covers the screen while requests run. It counts its shows, goes when each was hidden again, and
// gives up by itself after a while.
class LoadingViewScript : public Component {
public:
	static constexpr float show_max_time = 30; // seconds after the last show

	void show();
	void showRankPair();     // while an opponent is looked for
	void showRemainActive(); // stays until it is hidden
	void hide();
	int shows() const { return SHOW_COUNT; }

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BIND(LoadingViewScript, figure, bg)

	void show(const char* backAnimation, const char* frontAnimation);

	int SHOW_COUNT = 0;  // shows not hidden yet
	double lastTime = 0; // of the last show, in game time
	bool remainActive = false;
	Ref<engine::Figure> figure;
	Ref<Sprite> bg;
};

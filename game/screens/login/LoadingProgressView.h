#pragma once

#include "game/app/BaseView.h"
#include "game/app/roles/LoadingProgressScreen.h"

// Entertains the player while data is loaded after a login. Its bar runs at a speed set by whoever loads, waits at the
// last unit for the result, and finishes quickly once that has come; a failure ends it at once.
class LoadingProgressView : public NoRefreshView, public LoadingProgressScreen {
public:
	void init(ProgressFinish handler, LoginCallback resultDelegate) override;
	void changeSpeed(std::int32_t speed) override { speed_one = speed; }
	void loadDataFinish(const LoginResult& result) override;

protected:
	void onStart() override;

private:
	BIND(LoadingProgressView, skeletonAnimation, bg, charactor, charactorName, position, des, quality, slider,
		sliderPercent, tip)

	void showCharactor();
	Routine progress();

	ProgressFinish progressFinishHandler;
	LoginCallback resultDelegate;
	LoginResult result;
	bool finish = false;
	bool error = false;

	static constexpr std::int32_t timeout = 100;
	std::int32_t time = timeout; // units left
	std::int32_t speed_one = SPEED_SLOW;

	Ref<Widget> skeletonAnimation; // runs along the bar
	Ref<Sprite> bg;
	Ref<Sprite> charactor; // the portrait
	Ref<Label> charactorName;
	Ref<Label> position;
	Ref<Label> des;
	Ref<Sprite> quality;
	Ref<ProgressBar> slider;
	Ref<Label> sliderPercent;
	Ref<Label> tip;
};

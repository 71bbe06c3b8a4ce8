#include "game/app/overlays/LoadingViewScript.h"

#include "engine/core/Clock.h"
#include "engine/graphics/Screen.h"

using engine::Clock;

int LoadingViewScript::show() {
	return show("jiazaidengdai_1_1_1", "jiazaizhong_1_1_1");
}

int LoadingViewScript::showRankPair() {
	return show("jiazaidengdai_2_1_1", "pipeizhong_1_1_1");
}

int LoadingViewScript::show(const char* backAnimation, const char* frontAnimation) {
	if (!node().isShown()) remainActive = false;
	const int number = begin();
	figure->reset();
	figure->set(0, backAnimation, true);
	figure->queue(1, frontAnimation, true);
	return number;
}

int LoadingViewScript::showRemainActive() {
	remainActive = true;
	return begin();
}

int LoadingViewScript::begin() {
	lastTime = Clock::gameTime();
	if (!isActive()) {
		firstTime = lastTime;
		showPicture(false);
	}
	++SHOW_COUNT;
	setActive(true);
	return ++lastShow;
}

void LoadingViewScript::hide(int number) {
	if (number > lastGivenUp && --SHOW_COUNT == 0) setActive(false);
}

void LoadingViewScript::onStart() {
	lastTime = Clock::gameTime();
	figure->order = 10;
	const float width = engine::Screen::exists() ? engine::Screen::current().width() : 0;
	if (bg->width() < width) bg->setSize({width, bg->height()});
}

void LoadingViewScript::showPicture(bool shown) {
	bg->setActive(shown);
	figure->setActive(shown);
}

void LoadingViewScript::onUpdate() {
	if (!figure->isActive() && Clock::gameTime() - firstTime >= unseenTime) showPicture(true);
	if (remainActive || Clock::gameTime() - lastTime <= show_max_time) return;
	SHOW_COUNT = 0;
	lastGivenUp = lastShow;
	setActive(false);
}

#include "game/app/overlays/LoadingViewScript.h"

#include "engine/core/Clock.h"
#include "engine/graphics/Screen.h"

using engine::Clock;

void LoadingViewScript::show() {
	show("jiazaidengdai_1_1_1", "jiazaizhong_1_1_1");
}

void LoadingViewScript::showRankPair() {
	show("jiazaidengdai_2_1_1", "pipeizhong_1_1_1");
}

void LoadingViewScript::show(const char* backAnimation, const char* frontAnimation) {
	lastTime = Clock::gameTime();
	++SHOW_COUNT;
	if (!node().isShown()) remainActive = false;
	setActive(true);
	figure->reset();
	figure->set(0, backAnimation, true);
	figure->queue(1, frontAnimation, true);
}

void LoadingViewScript::showRemainActive() {
	lastTime = Clock::gameTime();
	++SHOW_COUNT;
	remainActive = true;
	setActive(true);
}

void LoadingViewScript::hide() {
	if (SHOW_COUNT > 0) --SHOW_COUNT;
	if (SHOW_COUNT == 0) setActive(false);
}

void LoadingViewScript::onStart() {
	lastTime = Clock::gameTime();
	figure->order = 10;
	const float width = engine::Screen::exists() ? engine::Screen::current().width() : 0;
	if (bg->width() < width) bg->setSize({width, bg->height()});
}

void LoadingViewScript::onUpdate() {
	if (remainActive || Clock::gameTime() - lastTime <= show_max_time) return;
	SHOW_COUNT = 0;
	setActive(false);
}

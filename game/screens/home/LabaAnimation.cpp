#include "game/screens/home/LabaAnimation.h"

#include "engine/core/Clock.h"

using engine::Clock;

void LabaAnimation::onStart() {
	mSprite = get<Sprite>();
	mSpriteNames = {"laba_2", "laba_1", "laba_2", "laba_1"};
	mSpriteNames.resize(13, "laba_2");
	showFrame();
}

void LabaAnimation::restart(bool active) {
	mIndex = 0;
	mActive = active;
	shownUntil = Clock::realTime();
	showFrame();
}

void LabaAnimation::onUpdate() {
	if (!mActive || mSpriteNames.size() < 2 || mFPS <= 0) return;
	const double step = 1.0 / mFPS;
	if (Clock::realTime() - shownUntil <= step) return;
	shownUntil += step;
	mIndex = (mIndex + 1) % mSpriteNames.size();
	mActive = mIndex != 0 || mLoop;
	showFrame();
}

void LabaAnimation::showFrame() {
	if (!mSprite || mSpriteNames.empty()) return;
	mSprite->setSprite(mSpriteNames[mIndex]);
	mSprite->useNaturalSize();
}

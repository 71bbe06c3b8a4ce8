#include "game/match/bond/BondEffect.h"

#include "engine/core/Numbers.h"
#include "game/match/bond/YuanfenState.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/team/Qiudui.h"

#include <cmath>

namespace zuqiu {

YuanfenBuff& BondEffect::ours() const {
	return qiudui->yuanfenBuff;
}

YuanfenBuff& BondEffect::theirs() const {
	return qiudui->qiuchang->qiudui(1 - qiudui->group).yuanfenBuff;
}

void BondEffect::reset() {
	isRunning = false;
	yuanfenState->setStateTrigger(false, false);
}

void BondEffect::end() {
	BondEffect::reset();
}

void BondEffect::runFor(float seconds) {
	isRunning = true;
	time = seconds;
}

void BondEffect::runForItsTime() {
	runFor(yuanfen->getEffectTime());
}

void BondEffect::runForItsTimeOrOn() {
	const float seconds = yuanfen->getEffectTime();
	runFor(seconds < 0 ? withoutEnd : seconds);
}

bool BondEffect::excuteEveryFrame() {
	if (!isRunning || std::isinf(time)) return false;
	time -= MatchObject::deltaTime;
	const float whole = yuanfen->getEffectTime();
	yuanfenState->setStateProgress((whole - time) / whole);
	return time < 0;
}

void BondEffect::light(const std::string& badge) {
	yuanfenState->setStateTrigger(true, false);
	yuanfenState->setStateEffect(badge);
}

void BondEffect::announce(const std::string& badge) {
	light(badge);
	yuanfenState->setYuanfenMsg();
}

void BondEffect::flash(const std::string& badge) {
	yuanfenState->setStateTrigger(true, true);
	yuanfenState->setStateEffect(badge);
	yuanfenState->setYuanfenMsg();
}

std::string percentText(const char* sign, float fraction, const char* unit) {
	return sign + engine::toText(engine::roundNearest(fraction * 100)) + unit;
}

} // namespace zuqiu

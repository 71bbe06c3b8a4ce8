#include "game/data/campaign/UserEndless.h"

#include "engine/core/InterfaceText.h"
#include "game/data/campaign/EndlessTriggerEvent.h"

#include <algorithm>

std::int32_t UserEndless::getCoinSweepCount(const VipConfig& vipConfig) const {
	return std::min((yesterdayEndlessIndex + 1) / 2, vipConfig.endlessCoinSweepLevel);
}

std::int32_t UserEndless::getCashSweepCount(const VipConfig& vipConfig) const {
	return std::min(yesterdayEndlessIndex, vipConfig.endlessCashSweepLevel);
}

std::string UserEndless::getTriggerDes() const {
	if (eventResult == EndlessTriggerEvent::PASS) return engine::interfaceText("endless.trigger.pass");
	if (eventResult == EndlessTriggerEvent::FIGHT) return engine::interfaceText("endless.trigger.fight");
	return engine::interfaceText("endless.trigger.anger");
}

std::int32_t UserEndless::getRoundChallengeTime() const {
	const bool begun = currentEndlessIndex > 1 || !eventResult.empty() || matchLose;
	return begun ? challengeTimes + 1 : challengeTimes;
}

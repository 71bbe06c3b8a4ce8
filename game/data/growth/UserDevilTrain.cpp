#include "game/data/growth/UserDevilTrain.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "game/data/time/GameTime.h"

double UserDevilTrain::getLeftTiwuSecond() const {
	if (tiwuEndTimeString.empty()) return 0;
	return engine::DateTime::parse(tiwuEndTimeString) - GameTime::instance().currentTime();
}

bool UserDevilTrain::isStatusTiwu() const {
	return status == STA_WAIT_TIWU || status == STA_TIWUING || status == STA_TIWU_REWARD_RECEIVED;
}

std::vector<std::int32_t> UserDevilTrain::parseFilterString() const {
	std::vector<std::int32_t> chosen;
	if (filterString.empty()) return chosen;
	for (const std::string& part : engine::split(engine::trim(filterString), std::string(1, FILTER_STRING_SEPARATOR)))
		chosen.push_back(engine::toInt32(part));
	return chosen;
}

#include "game/data/campaign/EndlessTriggerEventDao.h"

TABLE(EndlessTriggerEvent, .group = TableGroup::GameData, .key = "id")

const std::string& EndlessTriggerEvent::getEventDes(
	const std::string& eventType, const std::string& eventResult) const {
	const auto answer = [&](const std::string& pass, const std::string& fight, const std::string& irritate) -> auto& {
		if (eventResult == PASS) return pass;
		return eventResult == FIGHT ? fight : irritate;
	};
	if (eventType == PRAISE) return answer(praisePassDes, praiseFightDes, praiseIrritateDes);
	if (eventType == SCORN) return answer(scornPassDes, scornFightDes, scornIrritateDes);
	return answer(provokePassDes, provokeFightDes, provokeIrritateDes);
}

std::optional<EndlessTriggerEvent> EndlessTriggerEventDao::getById(std::int64_t id) const {
	return getCachObject<EndlessTriggerEvent>("select * from EndlessTriggerEvent where id=?", id);
}

#include "game/data/growth/TrainEventDao.h"

#include "game/data/texts/LocalizationUtil.h"

#include <map>

TABLE(TrainEvent, .group = TableGroup::GameData, .key = "id")

std::string TrainEvent::getTrainType() const {
	static const std::map<std::string, engine::InterfaceText> names{
		{"PHYSICALPOWER", LocalizationUtil::PHYSICAL_POWER},
		{"STRENGTH", LocalizationUtil::STRENGTH},
		{"DEFENSE", LocalizationUtil::DEFENSE},
		{"TECHNIQUE", LocalizationUtil::TECHNIQUE},
		{"AGILITY", LocalizationUtil::AGILITY},
		{"FIGHTING", LocalizationUtil::FIGHTING},
	};
	const auto name = names.find(abilityType);
	return name == names.end() ? "" : name->second.text();
}

std::optional<TrainEvent> TrainEventDao::getById(std::int64_t id) const {
	return getCachObject<TrainEvent>("select * from TrainEvent where id=?", id);
}

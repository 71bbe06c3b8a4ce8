#include "game/data/rules/SkillUpgrade.h"

#include "game/data/player/TeamLevelDao.h"
#include "game/data/squad/FootballerSkillDao.h"

std::optional<SkillUpgrade> skillUpgrade(std::int64_t skillId, std::int64_t from, std::int64_t to) {
	SkillUpgrade sum;
	for (std::int64_t level = from; level < to; ++level) {
		const auto skill = DaoManager::footballerSkillDao->getFootballerSkillById(skillId, std::int32_t(level));
		if (!skill || skill->isMaxLevel()) return std::nullopt;
		sum.coins += skill->upgradeGolds;
		sum.books += skill->skillBookCount;
	}
	return sum;
}

std::int64_t skillLevelLimit(std::int32_t teamLevel) {
	const auto level = DaoManager::teamLevelDao->getByLevel(teamLevel);
	return level ? level->skillLevelLimit : 0;
}

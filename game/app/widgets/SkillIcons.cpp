#include "game/app/widgets/SkillIcons.h"

#include "game/data/squad/FootballerCard.h"
#include "game/data/squad/FootballerSkillDao.h"

void SkillIcons::show(const FootballerCard& card, std::int64_t skillOneLevel, std::int64_t skillTwoLevel) {
	shown.clear();
	for (int index = 1; index <= 2; ++index) {
		const std::int64_t level = index == 1 ? skillOneLevel : skillTwoLevel;
		const std::int64_t id = card.getSkillIdByIndex(index - 1);
		if (!DaoManager::footballerSkillDao->getFootballerSkillById(id, std::int32_t(level))) continue;
		skillSprites[shown.size()]->setSprite("jineng_" + std::to_string(id));
		shown.push_back(index);
	}
	skillEmptyLabel->setActive(shown.empty());
	for (std::size_t i = 0; i < skillSprites.size(); ++i) skillSprites[i]->setActive(i < shown.size());
}

void SkillIcons::clickSkill(Node& icon) {
	for (std::size_t i = 0; i < shown.size(); ++i)
		if (&skillSprites[i]->node() == &icon) return chosen(shown[i]);
}

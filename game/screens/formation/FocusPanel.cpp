#include "game/screens/formation/FocusPanel.h"

#include "engine/core/Text.h"
#include "game/app/display/FootballerFigure.h"
#include "game/data/database/DaoManager.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/UserFootballer.h"

namespace {

std::string positionText(const std::string& position) {
	for (const char* known : {"GK", "DF", "MF", "FW"})
		if (position == known) return interfaceText("team.formation." + engine::toLower(position));
	return "";
}

} // namespace

void FocusPanel::show(const UserFootballer& footballer) {
	const FootballerCard& card = *footballer.footballerCard;
	content->setActive(true);
	dressFigure(*model, card);
	nameLabel->setText(card.localizedName());
	positionLabel->setText(positionText(card.position));
	nickNameLabel->setText(footballer.getNickname());
	pointLabel->setText(std::to_string(footballer.fightCapacity));
	stars->show(card.maxEvolve, footballer.evolveTimes);
	showSkills(footballer);
}

void FocusPanel::clear() {
	content->setActive(false);
}

void FocusPanel::showSkills(const UserFootballer& footballer) {
	const FootballerCard& card = *footballer.footballerCard;
	std::vector<std::int64_t> skills;
	for (const auto& [id, level] :
		{std::pair(card.skillOneId, footballer.skillOneLevel), std::pair(card.skillTwoId, footballer.skillTwoLevel)})
		if (const auto skill = DaoManager::footballerSkillDao->getFootballerSkillById(id, std::int32_t(level)))
			skills.push_back(skill->skillId);
	skillEmptyLabel->setActive(skills.empty());
	skillInfoObject->setActive(!skills.empty());
	for (std::size_t i = 0; i < skillSprites.size(); ++i) {
		skillSprites[i]->setActive(i < skills.size());
		if (i < skills.size()) skillSprites[i]->setSprite("jineng_" + std::to_string(skills[i]));
	}
}

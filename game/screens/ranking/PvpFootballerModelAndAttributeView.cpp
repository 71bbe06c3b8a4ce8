#include "game/screens/ranking/PvpFootballerModelAndAttributeView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/SkillDetailScreen.h"
#include "game/data/squad/FootballerCardDao.h"

#include <array>

static void showSkillIcon(Sprite& icon, std::int64_t skillId) {
	icon.setActive(skillId != 0);
	icon.setSprite("jineng_" + std::to_string(skillId));
}

void PvpFootballerModelAndAttributeView::init(const UserFootballer& footballer) {
	pvpUserFootballer = footballer;
	pvpUserFootballer.footballerCard = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	if (!pvpUserFootballer.footballerCard) return;
	const FootballerCard& card = *pvpUserFootballer.footballerCard;
	portrait->show(pvpUserFootballer);
	totalCapacity->setText(std::to_string(footballer.fightCapacity));
	const std::array values{footballer.currentAgility, footballer.currentTechnique, footballer.currentStrength,
		footballer.currentDefense, footballer.currentFighting, footballer.currentPhysicalPower};
	for (std::size_t i = 0; i < abilities.size(); ++i) abilities[i]->setText(std::to_string(values[i]));
	footballerTittle->initTitle(&pvpUserFootballer, nullptr);
	showSkillIcon(*skillOne, card.skillOneId);
	showSkillIcon(*skillTwo, card.skillTwoId);
}

void PvpFootballerModelAndAttributeView::showSkill(int index) const {
	if (pvpUserFootballer.getSkillLevelByIndex(index - 1) == 0) return;
	MainController& main = MainController::instance();
	if (auto* detail = main.popViewAs<SkillDetailScreen>(VHConstanString::VIEW_SKILL_DETAIL))
		detail->preInit(&pvpUserFootballer, pvpUserFootballer.footballerCardId, index, false);
}

#include "game/screens/activities/LeadView.h"

#include "engine/core/Text.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/roles/SkillDetailScreen.h"
#include "game/data/activity/ActivityDetails4LeadDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/shop/QiutanRewardDao.h"
#include "game/data/squad/FootballerCardDao.h"

#include <string>

namespace {

// In the order of the layout.
constexpr std::int64_t FootballerCard::*abilityOrder[] = {&FootballerCard::baseStrength,
	&FootballerCard::basePhysicalPower, &FootballerCard::baseAgility, &FootballerCard::baseTechnique,
	&FootballerCard::baseDefense, &FootballerCard::baseFighting};

std::optional<FootballerCard> cardOf(const ActivityDetails4Lead& featured) {
	const auto found = DaoManager::qiutanRewardDao->getById(featured.qiutanRewardId);
	if (!found) return std::nullopt;
	const auto rewards = DaoManager::rewardDetailDao->listByRewardId(found->rewardId);
	if (rewards.empty()) return std::nullopt;
	return DaoManager::footballerCardDao->getById(rewards.front().linkId);
}

} // namespace

void LeadView::onStart() {
	skills->chosen.add({this, &LeadView::showSkill});
	TimedActivityView::onStart();
}

void LeadView::refreshTable() {
	const auto featured = DaoManager::activityDetails4LeadDao->listByActivityId(activityId);
	const auto card = featured.empty() ? std::nullopt : cardOf(featured.front());
	cardObject->setActive(card.has_value());
	if (!card) return;
	descLabel->setText(featured.front().desc);
	showCard(*card);
}

void LeadView::showCard(const FootballerCard& card) {
	footballerCardId = card.id;
	portrait->show(card);
	nameLabel->setText(card.getNickname() + "•" + card.localizedName());
	positionLabel->setText(card.isQiuyuan() ? interfaceText("team.formation." + engine::toLower(card.position)) : "");
	positionPlate->setActive(card.isQiuyuan());
	positionPlate->color = ColorUtils::loadPositionColor(card.position);
	for (std::size_t i = 0; i < abilities.size(); ++i) abilities[i]->setText(std::to_string(card.*abilityOrder[i]));
	skills->show(card, 1, 1);
}

void LeadView::showSkill(int skillIndex) {
	if (auto* detail = MainController::instance().popViewAs<SkillDetailScreen>(VHConstanString::VIEW_SKILL_DETAIL))
		detail->preInit(nullptr, footballerCardId, skillIndex, false);
}

#include "game/screens/tasks/AchievementCell.h"

#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/task/AchievementDao.h"

using engine::toText;

namespace {

constexpr std::int32_t BEST_PLACE = 35; // the kind of achievement where less is better

const char* spriteOf(const std::string& rewardType) {
	if (rewardType == RewardType::COIN) return "game_coin";
	if (rewardType == RewardType::CASH_COIN) return "cash_coin";
	if (rewardType == RewardType::POPU) return "popu";
	return "gift";
}

} // namespace

void AchievementCell::initCell(const UserAchievement& row) {
	userAchievement = row;
	const Achievement achievement = DaoManager::achievementDao->getById(row.achievementId).value_or(Achievement());
	nameLabel->setText(achievement.localizedName());
	descLabel->setText(achievement.localizedDesc());
	showProgress(achievement);
	showReward(achievement);
	completeObject->setActive(row.status != "DOING");
	rewardButton->setActive(row.status == "COMPLETED");
	doingButton->setActive(row.status == "DOING");
	receivedButton->setActive(row.status == "RECEIVED");
}

void AchievementCell::showProgress(const Achievement& achievement) {
	const bool isPlace = achievement.achievementType == BEST_PLACE;
	currentLabel->setActive(isPlace);
	currentSlider->setActive(!isPlace);
	const std::int64_t finished = userAchievement.finished;
	if (!isPlace)
		currentSlider->show(finished, achievement.achievementTarget);
	else if (finished <= 0)
		currentLabel->setText(interfaceText("achivement.history.empty"));
	else
		currentLabel->setText(interfaceText("achivement.history.rank.pre") + toText(finished) +
			interfaceText("achivement.history.rank.pos"));
}

void AchievementCell::showReward(const Achievement& achievement) {
	const auto rewards = DaoManager::rewardDetailDao->listByRewardId(achievement.rewardId);
	rewardSprite->setSprite(rewards.empty() ? "game_coin" : spriteOf(rewards.front().type));
	rewardLabel->setText(toText(rewards.empty() ? 0 : rewards.front().amount));
}

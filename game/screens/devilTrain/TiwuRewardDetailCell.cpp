#include "game/screens/devilTrain/TiwuRewardDetailCell.h"

#include "game/app/display/PositionUtil.h"
#include "game/app/display/QualityUtil.h"
#include "game/data/reward/RewardDetail.h"
#include "game/data/reward/RewardDetailsRandomDao.h"
#include "game/data/squad/FootballerCardDao.h"

void TiwuRewardDetailCell::initCell(const RewardDetail& reward, std::int64_t footballerId) {
	if (reward.type == RewardType::SELF_SPALL) return initCell(reward.amount, RewardType::SPALL, footballerId);
	initCell(reward);
	if (reward.type != RewardType::POSITION_QUALITY_RANDOM_SPALL) return;
	const auto card = DaoManager::footballerCardDao->getById(footballerId);
	const auto kinds = DaoManager::rewardDetailsRandomDao->getByRewardDetailsId(reward.id);
	if (!card || kinds.empty()) return;
	const std::string quality = kinds.front().getSpallQualityByType();
	describe("random_" + quality, interfaceText("devil.tiwu.random"),
		interfaceText("devil.tiwu.random.spall", PositionUtil::getPositionDescription(card->position),
			QualityUtil::getQualityDescriptionName(quality)));
}

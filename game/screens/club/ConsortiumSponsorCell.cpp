#include "game/screens/club/ConsortiumSponsorCell.h"

#include "game/data/club/ConsortiumDao.h"
#include "game/data/club/ConsortiumEverydayRewardDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardDetailDao.h"

#include <algorithm>

void ConsortiumSponsorCell::initCell(const Consortium& sponsor, std::int32_t consortiumCount) {
	consortium = sponsor;
	const User user = currentPlayer();
	const std::string level = std::to_string(sponsor.unlockBusinessLevel);
	titleSprite->setSprite("consortium_" + level);
	nameLabel->setText(sponsor.localizedName());
	unlockLevelLabel->setText(level);
	lockObject->setActive(user.businessLevel < sponsor.unlockBusinessLevel);
	changeReceiveStatus(!user.hasReceiveConsortiumReward);

	// A locked one shows what it will pay once it is the newest.
	const auto withThisOne =
		std::int32_t(DaoManager::consortiumDao->listByUnlockBusinessLevel(sponsor.unlockBusinessLevel).size());
	for (const ConsortiumReward& reward : DaoManager::consortiumEverydayRewardDao->listByConsortiumCountAndConsortiumId(
			 std::max(consortiumCount, withThisOne), sponsor.id)) {
		const auto details = DaoManager::rewardDetailDao->listByRewardId(reward.rewardId);
		if (!details.empty()) cellRewardDetails.push_back(details.front());
	}
	rewards->show(cellRewardDetails);
}

#pragma once

#include "game/app/Toolkit.h"
#include "game/app/rewards/RewardRow.h"
#include "game/data/club/Consortium.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <vector>

// A sponsor and its daily pay, which grows with the number of sponsors the club has.
class ConsortiumSponsorCell : public Component {
public:
	Consortium consortium;
	std::vector<RewardDetail> cellRewardDetails;
	Handlers<ConsortiumSponsorCell&> receiveRewardHandler;

	void initCell(const Consortium& sponsor, std::int32_t consortiumCount); // `consortiumCount`: how many the club has
	void changeReceiveStatus(bool canReceive) { receiveButton->setUsable(canReceive); }

private:
	BIND(ConsortiumSponsorCell, titleSprite, nameLabel, lockObject, unlockLevelLabel, rewards, receiveButton)
	HANDLERS(ConsortiumSponsorCell, clickReceiveReward)

	void clickReceiveReward() { receiveRewardHandler(*this); }

	Ref<Sprite> titleSprite;
	Ref<Label> nameLabel, unlockLevelLabel;
	Ref<Node> lockObject;
	Ref<RewardRow> rewards;
	Ref<Button> receiveButton;
};

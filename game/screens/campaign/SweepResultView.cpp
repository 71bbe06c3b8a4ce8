#include "game/screens/campaign/SweepResultView.h"

#include "game/app/rewards/RewardCells.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/User.h"

void SweepResultView::onStart() {
	const User user = currentPlayer();
	levelLabel->setText(std::to_string(user.level));
	expBar->setValue(levelProgress(user));

	RewardResultResponseData reward = responseData.data.rewardResult;
	const auto gain = [](Label& label, std::int32_t amount) { label.setText("+" + std::to_string(amount)); };
	gain(*expLabel, reward.exp + reward.extraExp);
	gain(*coinLabel, reward.coin + reward.extraCoin);
	gain(*spiritLabel, reward.spirit);

	reward.cashCoin = 0; // the wallet shows it
	const auto things = displayRewards(reward);
	emptyHint->setActive(things.empty());
	for (const RewardCellWithCount& thing : things)
		Layout::create<RewardDetailCell>("Prefabs/rewardDetailCell", &rewards->node())
			.initCell(thing.count, thing.type, thing.linkId);
	rewards->arrange();
}

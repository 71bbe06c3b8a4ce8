#include "game/screens/campaign/ChapterRewardView.h"

#include "game/app/MainController.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/rules/ChapterBox.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

void ChapterRewardView::onStart() {
	receiveButton->setUsable(false);
	const auto data = DaoManager::gameDataDao->getGameData();
	if (!data || rewardIndex < 0 || rewardIndex >= ChapterBox::COUNT) return;
	const ChapterBox box(chapter, *data, rewardIndex);
	receiveButton->setUsable(box.canReceive());
	starsLabel->setText(std::to_string(chapter.score) + "/" + std::to_string(box.stars));
	rows = DaoManager::rewardDetailDao->listByRewardId(box.rewardId);
	for (const RewardDetail& row : rows)
		Layout::create<RewardDetailCell>("Prefabs/rewardDetailCell", &rewards->node()).initCell(row);
	rewards->arrange();
}

Routine ChapterRewardView::clickReceiveReward() {
	Answer<VhDataChangeResponse> received(Net::URL_LEGEND_CHAPTER_PASS_REWARD,
		{{"legendChapterId", std::to_string(chapter.id)}, {"rewardIndex", std::to_string(rewardIndex)}});
	co_await received;
	if (!received->success) co_return;
	MainController::instance().showRewardAnimation(rows, 0);
	_clickClose();
}

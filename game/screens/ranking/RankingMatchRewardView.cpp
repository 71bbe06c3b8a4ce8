#include "game/screens/ranking/RankingMatchRewardView.h"

#include "game/data/competition/UserRank.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/screens/ranking/RankingMatchRewardCell.h"

Routine RankingMatchRewardView::initCells() {
	const auto& rewards = *DaoManager::rewardDetailDao;
	for (int gradeOne = 1; gradeOne < UserRank::MAX_GRADE; gradeOne += UserRank::SECTION_LEVEL) {
		co_await nextFrame();
		const int gradeTwo = gradeOne + UserRank::SECTION_LEVEL - 1;
		Layout::create<RankingMatchRewardCell>("Prefabs/rankingMatchRewardCell", &table->node())
			.init(rewards.listRankRewardDetails(gradeOne, gradeTwo), gradeOne, gradeTwo);
		table->arrange();
	}
	co_await nextFrame();
	constexpr int king = UserRank::MAX_GRADE + 1;
	Layout::create<RankingMatchRewardCell2>("Prefabs/rankingMatchRewardCell2", &table->node())
		.init(rewards.listRankRewardDetails(king, king));
	table->arrange();
}

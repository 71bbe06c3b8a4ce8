#include "game/screens/ranking/RankingMatchRewardCell.h"

void RankingMatchRewardCell::init(
	const std::vector<PvpRewardDetailView>& pvpRewardDetails, int gradeOne, int gradeTwo) {
	sectionStart->init(gradeOne);
	sectionEnd->init(gradeTwo);
	std::vector<RewardDetail> first, last;
	for (const PvpRewardDetailView& detail : pvpRewardDetails)
		(detail.grade == gradeOne ? first : last).push_back(detail);
	rewardStart->show(first);
	rewardEnd->show(last);
}

void RankingMatchRewardCell2::init(const std::vector<PvpRewardDetailView>& pvpRewardDetails) {
	reward->show({pvpRewardDetails.begin(), pvpRewardDetails.end()});
}

#pragma once

#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/reward/PvpRewardDetailView.h"
#include "game/screens/ranking/RankingReward.h"

#include <vector>

// What the first and the last grade of a section pay a day.
class RankingMatchRewardCell : public Component {
public:
	void init(const std::vector<PvpRewardDetailView>& pvpRewardDetails, int gradeOne, int gradeTwo);

private:
	BIND(RankingMatchRewardCell, sectionStart, sectionEnd, rewardStart, rewardEnd)

	Ref<SectionWithStarView> sectionStart, sectionEnd;
	Ref<RankingReward> rewardStart, rewardEnd;
};

// The same for the best of all.
class RankingMatchRewardCell2 : public Component {
public:
	void init(const std::vector<PvpRewardDetailView>& pvpRewardDetails);

private:
	BIND(RankingMatchRewardCell2, reward)

	Ref<RankingReward> reward;
};

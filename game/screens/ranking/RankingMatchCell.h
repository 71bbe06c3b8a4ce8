#pragma once

#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpUserWithRank.h"

// One of the best teams of the ranking. A tap shows its footballers.
class RankingMatchCell : public Component {
public:
	void initCell(const PvpUserWithRank& user, std::int32_t index); // from 1

private:
	BIND(RankingMatchCell, sectionWithStarView, teamName, fightCapacity, ranking, rankScore)
	HANDLERS(RankingMatchCell, clickInfo)

	void clickInfo();

	PvpUserWithRank pvpUserWithRank;
	std::int32_t index = 0;
	Ref<SectionWithStarView> sectionWithStarView;
	Ref<Label> teamName, fightCapacity, ranking, rankScore;
};

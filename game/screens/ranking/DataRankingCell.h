#pragma once

#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpUserWithDataRanking.h"

// A row in the tables of the best teams. A tap shows the team.
class DataRankingCell : public Component {
public:
	void init(const PvpUserWithDataRanking& team);

private:
	BIND(DataRankingCell, recordBg, rankingBg, ranking, teamIcon, teamIconBg, section, name, statisticsValue)
	HANDLERS(DataRankingCell, clickDetail)

	void clickDetail();

	PvpUserWithDataRanking puwa;
	Ref<Sprite> recordBg, rankingBg, teamIcon, teamIconBg;
	Ref<SectionWithStarView> section;
	Ref<Label> ranking, name, statisticsValue;
};

#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/Countdown.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/app/widgets/ScreenTitle.h"
#include "game/app/widgets/TabBar.h"
#include "game/net/responses/Ranking.h"

#include <string>

// The hundred best teams, by their rating or by their level, and where the player's own stands.
class DataRankingView : public BaseView {
public:
	void refreshAfterReload() override { start("load", loadDataRanking()); }

protected:
	void onStart() override;

private:
	BIND(DataRankingView, dynamicFrameTitle, tabs, table, myTeamName, myStatisticsValue, myRanking, myBestRanking,
		dynamicStatisticsDesc, refreshTimeLabel, rankingChangeBg, rankingChangedValue, emptyTips, retry)
	HANDLERS(DataRankingView, loadDataRanking)

	void showDataRanking(int tab);
	Routine loadDataRanking();
	Routine reload();
	void initMyDataRankingInfo(const PvpUserWithDataRanking& own);

	std::string currentType;

	Ref<ScreenTitle> dynamicFrameTitle;
	Ref<TabBar> tabs;
	Ref<PaginationGrid> table;
	Ref<Label> myTeamName, myStatisticsValue, myRanking, myBestRanking;
	Ref<Label> dynamicStatisticsDesc; // what the teams are compared by
	Ref<Countdown> refreshTimeLabel;
	Ref<Sprite> rankingChangeBg; // places won or lost since the last table
	Ref<Label> rankingChangedValue;
	Ref<Node> emptyTips;
	Ref<Node> retry; // in case there is no answer
};

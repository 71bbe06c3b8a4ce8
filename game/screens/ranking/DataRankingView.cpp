#include "game/screens/ranking/DataRankingView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/ranking/DataRankingCell.h"

#include <array>
#include <cstdlib>

namespace {

struct Statistics {
	const char* type;
	const char* text;
};
constexpr std::array statistics{
	Statistics{"FIGHT_CAPACITY", "dataRank.fightCapacity"}, Statistics{"USER_LEVEL", "dataRank.level"}};

} // namespace

void DataRankingView::onStart() {
	tabs->change.add({this, &DataRankingView::showDataRanking});
	refreshTimeLabel->ended.add({this, &DataRankingView::reload});
	showDataRanking(0);
}

void DataRankingView::showDataRanking(int tab) {
	const Statistics& chosen = statistics.at(std::size_t(tab));
	currentType = chosen.type;
	dynamicFrameTitle->setText(interfaceText(chosen.text));
	dynamicStatisticsDesc->setText(interfaceText(chosen.text));
	start("load", loadDataRanking());
}

Routine DataRankingView::loadDataRanking() {
	Answer<DataRankingResponse> tables(Net::URL_DATA_RANKING_TOP100, {{"type", currentType}});
	co_await tables;
	retry->setActive(!tables->success);
	if (!tables->success) co_return;
	const std::vector<PvpUserWithDataRanking>& teams = tables->data.pvpUserWithDataRankingList;
	emptyTips->setActive(teams.empty());
	table->fill<DataRankingCell>("Prefabs/dataRankingCell", teams,
		[](DataRankingCell& cell, const PvpUserWithDataRanking& team, int) { cell.init(team); });
	initMyDataRankingInfo(tables->data.myDataRankingInfo);
	refreshTimeLabel->count(double(tables->data.leftRefreshMilliseconds) / 1000);
}

// The server needs a moment after the countdown to make the new tables.
Routine DataRankingView::reload() {
	co_await seconds(2);
	start("load", loadDataRanking());
}

void DataRankingView::initMyDataRankingInfo(const PvpUserWithDataRanking& own) {
	const bool isRanked = own.userId != 0;
	const auto number = [&](std::int64_t value) { return isRanked ? std::to_string(value) : "-"; };
	myTeamName->setText(isRanked ? own.teamName : currentPlayer().teamName);
	myRanking->setText(number(own.ranking));
	myBestRanking->setText(number(own.bestRanking));
	myStatisticsValue->setText(number(own.statisticsValue));
	if (isRanked) rankingChangeBg->setActive(own.lastRanking != 0);
	const std::int64_t change = own.ranking - own.lastRanking;
	rankingChangeBg->setSprite(change > 0 ? "fall" : "rise");
	rankingChangedValue->setText(std::to_string(isRanked ? std::abs(change) : 0));
}

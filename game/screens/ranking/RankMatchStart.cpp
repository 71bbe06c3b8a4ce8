#include "game/screens/ranking/RankMatchStart.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/RankGradeDao.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/net/responses/Ranking.h"

static zuqiu::Stakes stakesOf(const UserRank& standing) {
	const auto row = DaoManager::rankGradeDao->getByRankLevel(standing.grade);
	const int won = std::int32_t(standing.firstRise == UserRank::RISE_WIN_SCORE) +
		std::int32_t(standing.secondRise == UserRank::RISE_WIN_SCORE);
	const bool isSeries = standing.isTopLevelOfSection() && won == 0;
	return {standing.isMaxSection() ? interfaceText("ranking.stakes.top")
									: interfaceText(isSeries ? "ranking.stakes.series" : "ranking.stakes.grade",
										  SectionWithStarView::nameOf(standing.grade + 1)),
		row ? zuqiu::Stakes::certain(row->winRewardId) : std::vector<RewardDetail>()};
}

void startRankMatch(const PvpMatchResponseData& match) {
	MainController& main = MainController::instance();
	if (!main.gotoView(VHConstanString::VIEW_QIUCHANG)) return;
	auto* pitch = main.currentViewAs<zuqiu::QiuchangView>();
	if (!pitch) return;
	pitch->initRankOrArena(match.userRankRecordId, match.opponentUser, match.opponentFootballers, match.yuanfenStones,
		match.userBuffs, zuqiu::MatchMode::Ranking);
	pitch->stakes = stakesOf(match.userRank);
}

#include "game/screens/ranking/RankingMatchController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/services/MusicManager.h"
#include "game/data/competition/PvpRewardDao.h"
#include "game/data/competition/RankGradeDao.h"
#include "game/data/competition/UserRankRecordDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/match/MatchMode.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/ranking/PvpDetailView.h"
#include "game/screens/ranking/RankingMatchCell.h"

static std::int32_t powerOfMatch() {
	const auto data = DaoManager::gameDataDao->getGameData();
	return data ? data->rankingPvpPower : 0;
}

void RankingMatchController::onStart() {
	MusicManager::Instance().changeToPVPBGM();
	leftResetTimeLabel->ended.add({this, &RankingMatchController::beginDay});
	start("load", load());
}

// The server needs a moment to begin the day.
Routine RankingMatchController::beginDay() {
	co_await seconds(2);
	refreshAfterReload();
}

Routine RankingMatchController::load() {
	Answer<RankingHomeResponse> home(Net::URL_RANKING_HOME,
		{{"maxAttackUserRankRecordId", std::to_string(DaoManager::userRankRecordDao->getMaxRecordId())}});
	co_await home;
	retry->setActive(!home->success);
	if (!home->success) co_return;
	responseData = home->data;
	content->setActive(true);
	initLeftResetTime();
	configRecordCount();
	displayReward();
	displayUserRank();
	pvpPowerPerMatchLabel->setText(std::to_string(powerOfMatch()));
	co_await displayTopRanks();
}

// The player's own part

void RankingMatchController::displayUserRank() {
	const UserRank& rank = responseData.userRank;
	const User user = currentPlayer();
	const bool isSeries = rank.isTopLevelOfSection() && !rank.isMaxSection();
	MainController& main = MainController::instance();
	const bool isOnTop = main.currentView() == this; // otherwise it would cover the match that was just found
	if (isSeries && !rank.isRiseBegin() && isOnTop) main.showAlert(interfaceText("pvp.rank.rise.notice"));
	ranking->setText(responseData.rankIndex > 0 ? std::to_string(responseData.rankIndex)
												: interfaceText("pvp.rank.not.in.ranking.board"));
	_autoRefreshWalletInfoController();
	fightExploit->setText(std::to_string(rank.winCount) + interfaceText("common.win") + std::to_string(rank.lostCount) +
		interfaceText("common.lose"));
	fightCapacity->setText(std::to_string(user.totalFightCapacity));
	level->setText(std::to_string(user.level));
	const auto grade = DaoManager::rankGradeDao->getByRankLevel(rank.getGrade());
	sectionLabel->setText(grade ? grade->localizedRankName() : "");
	sectionWithStarView->init(rank.getGrade());

	normalMatch->setActive(!isSeries);
	normalMatch->setText(interfaceText(rank.isMaxSection() ? "ranking.atTop" : "ranking.normal"));
	riseMatch->setActive(isSeries);
	const std::int32_t results[] = {rank.firstRise, rank.secondRise, rank.thirdRise};
	for (std::size_t i = 0; i < riseResults.size(); ++i) {
		riseResults[i]->setActive(results[i] != UserRank::RISE_NORMAL_SCORE);
		riseResults[i]->setSprite(results[i] > 0 ? "win" : "lose");
	}
}

void RankingMatchController::_autoRefreshWalletInfoController() {
	userPvpPower->setText(std::to_string(currentPlayer().pvpPower) + "/" + std::to_string(mostPower));
}

Routine RankingMatchController::clickPair() {
	MainController& main = MainController::instance();
	if (currentPlayer().pvpPower < powerOfMatch()) {
		main.showPowerConfirmView(false);
		co_return;
	}
	if (!zuqiu::canBegin(zuqiu::MatchMode::Ranking)) co_return;
	Answer<PvpMatchResponse> match(Net::URL_RANKING_MATCHING, {}, Veil::rankPair);
	co_await match;
	if (!match->success) co_return;
	if (auto* detail = main.popViewAs<PvpDetailView>(VHConstanString::VIEW_PVP_DETAIL)) {
		detail->init(match->data);
		detail->rankingResultHandler.add({this, &RankingMatchController::rankingResultHandler});
	}
}

void RankingMatchController::rankingResultHandler(const RankingHomeResponseData& data) {
	responseData = data;
	displayUserRank();
}

// Yesterday's reward

std::optional<PvpReward> RankingMatchController::rewardOfYesterday() const {
	if (responseData.userRank.lastdayGrade == 0) return {};
	const std::int32_t grade = responseData.userRank.getLastdayGrade();
	return DaoManager::pvpRewardDao->getRecordByRankAndType(grade, grade, PvpReward::RANK_TYPE);
}

void RankingMatchController::displayReward() {
	const auto reward = rewardOfYesterday();
	emptyRewardNotice->setActive(!reward);
	const bool hasPlayed = responseData.userRank.winCount + responseData.userRank.lostCount > 0;
	emptyRewardNotice->setText(interfaceText(hasPlayed ? "ranking.yesterday.soon" : "ranking.yesterday.none"));
	rewardItemsObject->setActive(reward.has_value());
	rewardSectionWithStarView->setActive(reward.has_value());
	receiveRewardButton->setUsable(reward && !responseData.userRank.rewardReceive);
	if (!reward) return;
	rewardSectionWithStarView->init(responseData.userRank.getLastdayGrade());
	rewardItemsObject->show(DaoManager::rewardDetailDao->listByRewardId(reward->rewardId));
}

Routine RankingMatchController::clickReceiveReward() {
	Answer<VhDataChangeResponse> received(Net::URL_RECEIVE_RANKING_REWARD, {});
	co_await received;
	if (!received->success) co_return;
	receiveRewardButton->setUsable(false);
	if (const auto reward = rewardOfYesterday()) MainController::instance().showRewardAnimation(reward->rewardId, 0);
}

// The best teams

void RankingMatchController::followScreen() {
	table->cellWidth = tableHeader->width();
	for (RankingMatchCell* cell : table->node().getAllBelow<RankingMatchCell>()) fit(*cell);
	table->arrange();
}

// A row is as wide as the table.
void RankingMatchController::fit(RankingMatchCell& cell) {
	Widget& row = *cell.get<Widget>();
	row.setSize({tableHeader->width(), row.height()});
	engine::Placement::placeBelow(cell.node());
}

Routine RankingMatchController::displayTopRanks() {
	resetGrid(*table);
	table->cellWidth = tableHeader->width();
	for (std::size_t i = 0; i < responseData.topRanks.size(); ++i) {
		auto& cell = Layout::create<RankingMatchCell>("Prefabs/rankingMatchCell", &table->node());
		fit(cell);
		cell.initCell(responseData.topRanks[i], std::int32_t(i) + 1);
		table->arrange();
		co_await nextFrame();
	}
}

void RankingMatchController::initLeftResetTime() {
	leftResetTimeLabel->count(double(responseData.leftResetMillseconds) / 1000);
}

void RankingMatchController::configRecordCount() {
	recordCount->init(DaoManager::userRankRecordDao->countNewRecords());
}

void RankingMatchController::clickRecord() {
	MainController::instance().popView(
		VHConstanString::VIEW_RANKING_RECORD, {this, &RankingMatchController::configRecordCount});
}

void RankingMatchController::clickRewardDetail() {
	MainController::instance().popView(VHConstanString::VIEW_RANKING_REWARD);
}

void RankingMatchController::showHelp() {
	MainController::instance().showHelpView(RuleTypeView::RANK);
}

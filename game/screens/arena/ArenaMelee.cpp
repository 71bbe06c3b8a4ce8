#include "game/screens/arena/ArenaMelee.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/roles/PurchaseDialog.h"
#include "game/app/services/MusicManager.h"
#include "game/data/competition/UserArenaRecordDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/ArenaPoints.h"
#include "game/match/MatchMode.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/arena/ArenaLastRankView.h"
#include "game/screens/arena/ArenaMatchStart.h"
#include "game/screens/arena/ArenaMeleeCell.h"
#include "game/screens/arena/ArenaRankView.h"
#include "game/screens/arena/ArenaRewardView.h"

#include <algorithm>

namespace {

std::string resultsOf(std::int64_t won, std::int64_t lost) {
	return std::to_string(won) + interfaceText("common.win") + std::to_string(lost) + interfaceText("common.lose");
}

std::string playersTeam() {
	const User user = currentPlayer();
	return "LV" + std::to_string(user.level) + " " + user.teamName;
}

std::string signedText(std::int64_t change) {
	return (change > 0 ? "+" : "") + std::to_string(change);
}

} // namespace

void ArenaMelee::onStart() {
	MusicManager::Instance().changeToPVPBGM();
	for (const auto& label : {arenaRemainLabel, groupRefreshLabel}) label->ended.add({this, &ArenaMelee::renew});
	start("home", loadHome());
}

// Waits until the server has drawn the new rivals, or begun the new season.
Routine ArenaMelee::renew() {
	co_await seconds(2);
	refreshAfterReload();
}

Routine ArenaMelee::loadHome() {
	const std::int64_t newest = DaoManager::userArenaRecordDao->getMaxRecordId();
	Answer<ArenaHomeResponse> home(Net::URL_ARENA_HOME, {{"maxAttackUserArenaRecordId", std::to_string(newest)}});
	co_await home;
	retry->setActive(!home->success);
	if (!home->success) co_return;
	loaded = true;
	arenaHomeResponseData = home->data;
	userArena = home->data.userArenaWithRanking;
	gameData = DaoManager::gameDataDao->getGameData().value_or(GameData());
	arenaRemainLabel->count(double(home->data.arenaRemainSeconds));
	const bool isGroup = userArena.isInGroupMatch();
	groupView->setActive(isGroup);
	meleeView->setActive(!isGroup);
	configRewardCount();
	initNormal();
	if (isGroup)
		initGroupView();
	else
		start("melee", initMeleeView());
}

void ArenaMelee::_autoRefreshWalletInfoController() {
	for (const auto& label : ownCapacities) label->setText(std::to_string(currentPlayer().totalFightCapacity));
}

// What both stages have in common

void ArenaMelee::initNormal() {
	challengeTimesLabel->setText(std::to_string(challengesLeft()));
	refreshPrice->show("gameCoin", gameData.arenaRefreshGroupGold);
	powerLabel->show("pvpPower", gameData.arenaPvpPower);
	_autoRefreshWalletInfoController();
}

int ArenaMelee::challengesLeft() const {
	return currentAllowances().pvpArenaTimes + userArena.challengeBuyTimes - userArena.challengeTimes;
}

void ArenaMelee::configRewardCount() {
	const auto& reward = arenaHomeResponseData.arenaReward;
	rewardCount->init(reward && !reward->receiveReward ? 1 : 0);
}

void ArenaMelee::configRecordCount() {
	recordCount->init(DaoManager::userArenaRecordDao->countNewRecords());
}

// The group

void ArenaMelee::initGroupView() {
	groupRefreshLabel->count(double(arenaHomeResponseData.refreshGroupSeconds));
	groupPlayerLabel->setText(playersTeam());
	groupResultLabel->setText(resultsOf(userArena.winCount, userArena.lostCount));
	initCurrentGroupPosition();
	initGroupOpponents(arenaHomeResponseData.opponentUserWithArenas);
}

std::size_t ArenaMelee::presentRound() const {
	const bool passed[] = {userArena.groupOnePass, userArena.groupTwoPass, userArena.groupThreePass,
		userArena.groupFourPass, userArena.groupFivePass};
	return std::size_t(std::ranges::find(passed, false) - std::begin(passed));
}

void ArenaMelee::initCurrentGroupPosition() {
	const std::size_t current = presentRound();
	for (std::size_t round = 0; round < rounds.size(); ++round) {
		rounds[round]->setSprite(round <= current ? "round_unlock" : "round_lock");
		if (round == current)
			currentRound->setPosition({rounds[round]->node().position().x, currentRound->position().y});
	}
}

void ArenaMelee::initGroupOpponents(const std::vector<PvpUserWithArena>& opponents) {
	for (std::size_t place = 0; place < groupOpponents.size(); ++place) {
		groupOpponents[place]->setActive(place < opponents.size());
		if (place < opponents.size())
			groupOpponents[place]->init(opponents[place], gameData.arenaPvpPower, {this, &ArenaMelee::toStartMatch});
	}
}

Routine ArenaMelee::clickRefreshGroupOpponent() {
	Answer<ChangeArenaGroupResponse> changed(Net::URL_CHANGE_MATCH_GROUP, FormFields{});
	co_await changed;
	if (!changed->success) co_return;
	initGroupOpponents(changed->data.opponentUserWithArenas);
	engine::Touch::current().expectFirstLook(); // the next ones cost as much again
}

// The melee

Routine ArenaMelee::initMeleeView() {
	configRecordCount();
	co_await nextFrame();
	meleePlayerLabel->setText(playersTeam());
	myRankingLabel->setText(std::to_string(userArena.ranking));
	myIntegralLabel->setText(std::to_string(userArena.integral));
	co_await initMeleeOpponentTable();
}

// A team that the player has already chosen is centred again.
Routine ArenaMelee::initMeleeOpponentTable() {
	const ArenaMeleeCell* former = centredCell();
	const std::int64_t chosen = former ? former->puwa.userId : 0;
	resetGrid(*opponentTable);
	const auto& opponents = arenaHomeResponseData.opponentUserWithArenas;
	Ref<Node> middle;
	for (std::size_t place = 0; place < opponents.size(); ++place) {
		auto& cell = Layout::create<ArenaMeleeCell>("Prefabs/arenaMeleeCell", &opponentTable->node());
		cell.init(opponents[place]);
		cell.selectHandler = {this, &ArenaMelee::selectCell};
		if (opponents[place].userId == chosen || (!middle && place == opponents.size() / 2)) middle = &cell.node();
	}
	opponentTable->arrange();
	co_await nextFrame();
	if (middle) opponentTable->get<engine::PageSettler>()->settleOn(*middle);
}

void ArenaMelee::selectCell(ArenaMeleeCell& cell) {
	opponentTable->get<engine::PageSettler>()->settleOn(cell.node());
}

ArenaMeleeCell* ArenaMelee::centredCell() const {
	Node* cell = opponentTable->get<engine::PageSettler>()->centred();
	return cell ? cell->get<ArenaMeleeCell>() : nullptr;
}

void ArenaMelee::refreshCurrentPlayer() {
	const ArenaMeleeCell* cell = centredCell();
	opponentPanel->setActive(cell);
	if (!cell) return;
	const PvpUserWithArena& opponent = cell->puwa;
	opponentNameLabel->setText(opponent.teamName);
	opponentCapacityLabel->setText(std::to_string(opponent.totalFightCapacity));
	opponentResultLabel->setText(resultsOf(opponent.arenaWinCount, opponent.arenaLostCount));
	opponentRankingLabel->setText(std::to_string(opponent.arenaRanking));
	opponentIntegralLabel->setText(std::to_string(opponent.integral));
	winIntegralLabel->setText(signedText(ArenaPoints::ofWin(userArena.ranking, opponent.arenaRanking)));
	loseIntegralLabel->setText(
		signedText(ArenaPoints::ofLoss(userArena.ranking, opponent.arenaRanking, userArena.integral)));
}

void ArenaMelee::challengeMeleeOpponent() {
	if (const ArenaMeleeCell* cell = centredCell()) toStartMatch(cell->puwa);
}

// The match

void ArenaMelee::toStartMatch(const PvpUserWithArena& opponent) {
	if (challengesLeft() > 0)
		start("match", startMatch(opponent));
	else
		clickBuyChallengeTime();
}

Routine ArenaMelee::startMatch(PvpUserWithArena opponent) {
	if (!zuqiu::canBegin(zuqiu::MatchMode::Arena)) co_return;
	Answer<ArenaStartResponse> started(
		Net::URL_START_ARENA_MATCH, {{"opponentUserId", std::to_string(opponent.userId)}});
	co_await started;
	if (started->success) startArenaMatch(opponent, started->data, stakesAgainst(opponent));
}

std::string ArenaMelee::stakesAgainst(const PvpUserWithArena& opponent) const {
	const std::size_t round = presentRound() + 1;
	if (userArena.isInGroupMatch())
		return round < rounds.size() ? interfaceText("arena.stakes.round", round)
									 : interfaceText("arena.stakes.lastRound");
	const std::int64_t place = userArena.ranking, other = opponent.arenaRanking;
	return interfaceText("arena.stakes.melee", place, other, signedText(ArenaPoints::ofWin(place, other)),
		signedText(ArenaPoints::ofLoss(place, other, userArena.integral)));
}

void ArenaMelee::clickBuyChallengeTime() {
	if (!loaded) return;
	if (auto* dialog = MainController::instance().popViewAs<PurchaseDialog>(VHConstanString::VIEW_POP_BUY))
		dialog->preinit4BuyArenaChance(userArena, {this, &ArenaMelee::buySuccess});
}

void ArenaMelee::buySuccess(const UserArenaWithRank& bought) {
	userArena = bought;
	initNormal();
}

// The other buttons

void ArenaMelee::changeFormation() {
	MainController::instance().popView(VHConstanString::VIEW_TEAM_FORMATION);
}

void ArenaMelee::clickShowReward() {
	if (auto* rewards = MainController::instance().popViewAs<ArenaRewardView>(VHConstanString::VIEW_ARENA_REWARD)) {
		rewards->init(arenaHomeResponseData.arenaReward);
		rewards->receiveRewardHandler.add({this, &ArenaMelee::receivedReward});
	}
}

void ArenaMelee::receivedReward() {
	if (arenaHomeResponseData.arenaReward) arenaHomeResponseData.arenaReward->receiveReward = true;
	configRewardCount();
}

void ArenaMelee::clickRecord() {
	MainController::instance().popView(VHConstanString::VIEW_ARENA_RECORD, {this, &ArenaMelee::configRecordCount});
}

void ArenaMelee::clickTop10() {
	const auto top = arenaHomeResponseData.topRanking; // a copy, since this screen closes
	MainController& main = MainController::instance();
	if (!main.gotoView(VHConstanString::VIEW_ARENA_RANK)) return;
	if (auto* ranking = main.currentViewAs<ArenaRankView>()) ranking->init(top);
}

void ArenaMelee::clickShowLastRank() {
	if (auto* last = MainController::instance().popViewAs<ArenaLastRankView>(VHConstanString::VIEW_ARENA_LAST_RANK))
		last->init(arenaHomeResponseData.arenaReward, arenaHomeResponseData.userRank);
}

void ArenaMelee::showHelp() {
	MainController::instance().showHelpView(RuleTypeView::ARENA);
}

#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CountTip.h"
#include "game/app/widgets/Countdown.h"
#include "game/app/widgets/Price.h"
#include "game/data/config/GameData.h"
#include "game/net/responses/Arena.h"
#include "game/screens/arena/ArenaGroupOpponentView.h"

#include <vector>

class ArenaMeleeCell;

// The arena. Until they have won five rounds, the player faces the four teams of a group; after that they choose among
// the teams ranked around them, and play for points.
class ArenaMelee : public BaseView {
public:
	void _autoRefreshWalletInfoController() override;
	void refreshAfterReload() override { start("home", loadHome()); }

	void toStartMatch(const PvpUserWithArena& opponent);
	void selectCell(ArenaMeleeCell& cell);

protected:
	void onStart() override;

private:
	BIND(ArenaMelee, retry, groupView, meleeView, arenaRemainLabel, challengeTimesLabel, ownCapacities, rewardCount,
		recordCount, rounds, currentRound, refreshPrice, groupRefreshLabel, groupPlayerLabel, groupResultLabel,
		groupOpponents, meleePlayerLabel, myRankingLabel, myIntegralLabel, opponentTable, opponentPanel,
		opponentNameLabel, opponentCapacityLabel, opponentResultLabel, opponentRankingLabel, opponentIntegralLabel,
		winIntegralLabel, loseIntegralLabel, powerLabel)
	HANDLERS(ArenaMelee, loadHome, clickRefreshGroupOpponent, clickBuyChallengeTime, changeFormation, clickShowReward,
		clickRecord, clickTop10, clickShowLastRank, showHelp, refreshCurrentPlayer, challengeMeleeOpponent)

	Routine loadHome();
	Routine renew(); // new rivals, or a new season
	void initGroupView();
	std::size_t presentRound() const; // of the group, from 0
	void initCurrentGroupPosition();
	void initGroupOpponents(const std::vector<PvpUserWithArena>& opponents);
	Routine initMeleeView();
	Routine initMeleeOpponentTable();
	void initNormal();
	void configRewardCount();
	void configRecordCount();
	int challengesLeft() const;
	void buySuccess(const UserArenaWithRank& userArena);
	ArenaMeleeCell* centredCell() const;

	Routine clickRefreshGroupOpponent();
	void clickBuyChallengeTime();
	void changeFormation();
	void clickShowReward();
	void receivedReward();
	void clickRecord();
	void clickTop10();
	void clickShowLastRank();
	void showHelp();
	void refreshCurrentPlayer();
	void challengeMeleeOpponent();
	Routine startMatch(PvpUserWithArena opponent);
	std::string stakesAgainst(const PvpUserWithArena& opponent) const;

	bool loaded = false;
	ArenaHomeResponseData arenaHomeResponseData;
	UserArenaWithRank userArena;
	GameData gameData;

	Ref<Node> retry;                // in case there is no answer
	Ref<Node> groupView, meleeView; // one of them is shown
	Ref<Countdown> arenaRemainLabel;
	Ref<Label> challengeTimesLabel;
	std::vector<Ref<Label>> ownCapacities; // the rating of the player's team, in both stages
	Ref<CountTip> rewardCount, recordCount;

	std::vector<Ref<Sprite>> rounds;
	Ref<Node> currentRound; // marks the round to be played
	Ref<Price> refreshPrice;
	Ref<Countdown> groupRefreshLabel;
	Ref<Label> groupPlayerLabel, groupResultLabel;
	std::vector<Ref<ArenaGroupOpponentView>> groupOpponents;

	Ref<Label> meleePlayerLabel, myRankingLabel, myIntegralLabel;
	Ref<Grid> opponentTable;
	Ref<Node> opponentPanel; // about the team in the middle
	Ref<Label> opponentNameLabel, opponentCapacityLabel, opponentResultLabel;
	Ref<Label> opponentRankingLabel, opponentIntegralLabel;
	Ref<Label> winIntegralLabel, loseIntegralLabel;
	Ref<Price> powerLabel;
};

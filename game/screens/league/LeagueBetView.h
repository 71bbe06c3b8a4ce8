#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/TabBar.h"
#include "game/data/competition/BetConfig.h"
#include "game/screens/league/LeagueBetSide.h"

#include <vector>

// The bet on a pair of a knockout phase: before the matches the choice of a team and a stake, afterwards the outcome.
class LeagueBetView : public DialogView {
public:
	using BetHandler = Handler<>;

	void init(std::int64_t leftTeamUserId, std::int64_t rightTeamUserId, std::int64_t leagueId,
		const std::string& phase, std::int32_t subGroup, BetHandler betHandler);

private:
	BIND(LeagueBetView, content, left, right, betTeamName, betInfoObject, betAmountOptionObject, alreadyBetAmountObject,
		alreadyBetAmount, betTipsLabel, betBtnObject, leftCoinLabel)
	HANDLERS(LeagueBetView, choseLeftTeam, choseRightTeam, compareFormation, bet)

	Routine listUserLeagueWithOdds();
	void refreshView();
	void showBet(const UserBetRecord& record);
	void chose(const UserLeagueWithOddsView& team);
	void choseLeftTeam() { chose(leftTeam); }
	void choseRightTeam() { chose(rightTeam); }
	void compareFormation();
	Routine bet();
	void afterBet(std::int32_t betCount);

	std::int64_t leftTeamUserId = 0, rightTeamUserId = 0, leagueId = 0;
	std::string phase;
	std::int32_t subGroup = 0;
	BetHandler betHandler;
	UserLeagueWithOddsView leftTeam, rightTeam;
	std::int64_t targetTeam = 0; // chosen for the bet
	std::vector<BetConfig> betConfigs;

	Ref<Node> content; // hidden until the teams are known
	Ref<LeagueBetSide> left, right;
	Ref<Label> betTeamName;
	Ref<Node> betInfoObject, alreadyBetAmountObject;
	Ref<TabBar> betAmountOptionObject; // the stakes
	Ref<Label> alreadyBetAmount;
	Ref<Label> betTipsLabel; // how the bet stands
	Ref<Button> betBtnObject;
	Ref<Label> leftCoinLabel;
};

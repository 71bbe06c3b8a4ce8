#pragma once

#include "game/app/BaseView.h"
#include "game/data/player/UserBuff.h"
#include "game/match/MatchMode.h"
#include "game/match/screens/result/FailForwards.h"
#include "game/match/screens/result/PveReward.h"
#include "game/net/responses/Arena.h"
#include "game/net/responses/Endless.h"
#include "game/net/responses/LeagueCup.h"
#include "game/net/responses/Ranking.h"
#include "game/net/responses/Tollgate.h"

#include <optional>
#include <string>
#include <vector>

namespace zuqiu {

// How a match ended, and what it brought. Whoever opens the screen sets the mode and that mode's answer.
class GameResultView : public BaseView {
public:
	MatchMode mode = MatchMode::Campaign;
	std::optional<TollgateFinishedResponse> response; // campaign
	std::optional<EndlessFinishResponse> endlessResponse;
	std::optional<RankFinishResponse> rankResponse;
	std::optional<ArenaMatchFinishResponse> arenaResponse;
	std::optional<LeagueMatchFinishResponse> leagueResponse;
	std::optional<PvpUser> pvpAttribute; // the opponent of the last three
	Handlers<> clearQiuchangHandler;     // takes the match down before another screen opens

	bool canShowScrollMessage() const override { return false; }

protected:
	void onStart() override;
	void onUpdate() override {} // the match below has ended: the way out is one of the buttons

private:
	friend struct MatchEnd; // knows what shows each mode's answer

	// How a match ended, in the same terms for all modes.
	struct Outcome {
		bool isWin, isDraw, isLose; // which banner
		int starLevel = 0;
	};
	void showTollgate();
	void showEndless();
	void showRank();
	void showArena();
	void showLeague();
	template <class Response>
	bool showScore(const Response& finished, int mine, int opponents);
	void showOpponent(const std::string& name, const std::string& icon, const std::string& iconBg);
	void showMyTeam();
	void explain(const std::string& meaning);
	Outcome judge(bool isAbandoned, int mine, int opponents, int starLevel, bool hasDraws);
	Routine showOutcome(Outcome outcome, Routine then);
	Routine tellEvent();
	Routine showRankRewards();
	Routine showGrade();
	Routine showArenaPlace();

	void nextTollgate();
	void clickReplay();
	void clickHome();
	void clickForward(Node& button);
	void buffChange();
	void leave(); // takes the match down, and lets the screen go dark again

	std::vector<UserBuff> userBuffs; // of events, shown in turn

	Ref<Node> winView, drawView, loseView;
	Ref<Label> leftNameLabel, rightNameLabel, scoreLabel;
	Ref<Sprite> leftIconSprite, leftIconBgSprite, rightIconSprite, rightIconBgSprite;
	std::vector<Ref<Node>> stars;
	Ref<Node> rewardTable, replayButton;
	Ref<PveReward> pveReward;
	Ref<FailForwards> failForwardObj;
	Ref<Node> endlessResultObject, endlessSuccessMessage;
	Ref<Label> levelLabel; // the team's, after a tower match
	Ref<Node> rankWinObj;
	Ref<Label> rankCoinAddLabel, rankWillAddLabel, rankHonorAddLabel;
	Ref<Label> groupMatchLabel; // what the match means: in an arena group, or when it ended too late
	Ref<Node> leagueResult;
	Ref<Label> leagueIntegral, leagueStanding;
	Ref<Node> popups;
	Ref<Sprite> eventBuff;

	BOUND(GameResultView)
};

} // namespace zuqiu

#pragma once

#include "engine/layout/Placement.h"
#include "game/app/BaseView.h"
#include "game/app/widgets/CountTip.h"
#include "game/app/widgets/Countdown.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpReward.h"
#include "game/net/responses/Ranking.h"
#include "game/screens/ranking/RankingReward.h"

#include <optional>
#include <vector>

class RankingMatchCell;

// The ranking matches: the player's grade, what it paid yesterday, the best teams, and the way to the next opponent.
class RankingMatchController : public BaseView, public engine::FollowsScreen {
public:
	void followScreen() override;
	void _autoRefreshWalletInfoController() override;
	void rankingResultHandler(const RankingHomeResponseData& data);
	void refreshAfterReload() override { start("load", load()); }

protected:
	void onStart() override;

private:
	BIND(RankingMatchController, retry, content, userPvpPower, pvpPowerPerMatchLabel, recordCount,
		rewardSectionWithStarView, rewardItemsObject, receiveRewardButton, emptyRewardNotice, fightExploit,
		fightCapacity, ranking, level, sectionLabel, sectionWithStarView, normalMatch, riseMatch, riseResults,
		leftResetTimeLabel, table, tableHeader)
	HANDLERS(RankingMatchController, load, clickPair, clickReceiveReward, clickRecord, clickRewardDetail, showHelp)

	Routine load();
	Routine beginDay(); // the countdown to it has ended
	Routine clickPair();
	Routine clickReceiveReward();
	void clickRecord();
	void clickRewardDetail();
	void showHelp();

	void displayUserRank();
	void displayReward();
	std::optional<PvpReward> rewardOfYesterday() const;
	void initLeftResetTime();
	void configRecordCount();
	Routine displayTopRanks();
	void fit(RankingMatchCell& cell);

	static constexpr int mostPower = 120; // what the power is shown against

	RankingHomeResponseData responseData;

	Ref<Node> retry;   // in case there is no answer
	Ref<Node> content; // hidden until it is loaded
	Ref<Label> userPvpPower, pvpPowerPerMatchLabel;
	Ref<CountTip> recordCount; // attacks that the player hasn't seen

	Ref<SectionWithStarView> rewardSectionWithStarView;
	Ref<RankingReward> rewardItemsObject;
	Ref<Button> receiveRewardButton;
	Ref<Label> emptyRewardNotice;

	Ref<Label> fightExploit, fightCapacity, ranking, level, sectionLabel;
	Ref<SectionWithStarView> sectionWithStarView;
	Ref<Label> normalMatch; // what a match is for, unless it is one for promotion
	Ref<Node> riseMatch;
	std::vector<Ref<Sprite>> riseResults; // of the three matches for promotion

	Ref<Countdown> leftResetTimeLabel;
	Ref<Grid> table;
	Ref<Widget> tableHeader;
};

#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/campaign/UserEndless.h"
#include "game/data/competition/PvpReward.h"
#include "game/net/responses/PvpUser.h"

#include <optional>
#include <vector>

// How far everybody came in the endless challenge yesterday, and what the player gets for their place.
class EndlessPveRankView : public DialogView {
public:
	using UserEndlessChangeHandler = Handlers<const UserEndless&>;

	void init(const PvpUser& pvpUser, const UserEndless& userEndless, const std::vector<PvpUser>& topPvpUsers);
	UserEndlessChangeHandler userEndlessChangeHandler; // the reward was collected

protected:
	void onStart() override { start("view", initView()); }

private:
	BIND(EndlessPveRankView, table, fightCapacity, teamName, level, icon, iconBg, section, historyMaxRanking,
		historyMaxTollgateIndex, yesterdayRanking, rewardObject, yesterdayRewardGold, yesterdayRewardCash,
		receiveButton)
	HANDLERS(EndlessPveRankView, clickReceiveRankReward)

	Routine initView();
	void showPlayer();
	void showYesterday();
	Routine clickReceiveRankReward();

	PvpUser pvpUser;
	UserEndless userEndless;
	std::vector<PvpUser> topPvpUsers;
	std::optional<PvpReward> pvpReward; // for yesterday's place

	Ref<Grid> table;
	Ref<Label> fightCapacity, teamName, level;
	Ref<Sprite> icon, iconBg;
	Ref<SectionWithStarView> section;
	Ref<Label> historyMaxRanking, historyMaxTollgateIndex, yesterdayRanking;
	Ref<Node> rewardObject;
	Ref<Label> yesterdayRewardGold, yesterdayRewardCash;
	Ref<Button> receiveButton;
};

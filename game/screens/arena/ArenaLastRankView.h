#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/ArenaReward.h"
#include "game/data/competition/UserRank.h"

#include <optional>

// How the last season of the arena ended.
class ArenaLastRankView : public DialogView {
public:
	void init(const std::optional<ArenaReward>& arenaReward, const std::optional<UserRank>& userRank);

protected:
	void onStart() override { start("list", loadLastArena()); }

private:
	BIND(ArenaLastRankView, retry, table, emptyTip, icon, iconBg, level, teamName, section, myRanking, myIntegral)
	HANDLERS(ArenaLastRankView, loadLastArena)

	Routine loadLastArena();

	Ref<Node> retry; // in case there is no answer
	Ref<Grid> table;
	Ref<Node> emptyTip;
	Ref<Sprite> icon, iconBg;
	Ref<Label> level, teamName, myRanking, myIntegral;
	Ref<SectionWithStarView> section;
};

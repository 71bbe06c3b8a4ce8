#pragma once

#include "game/app/DialogView.h"
#include "game/app/roles/OtherTeam.h"
#include "game/app/widgets/TeamInFormation.h"
#include "game/data/competition/PvpUserWithRank.h"
#include "game/data/competition/PvpYuanfenView.h"
#include "game/net/responses/Ranking.h"
#include "game/screens/ranking/PvpFootballerModelAndAttributeView.h"

#include <vector>

// Another manager's team: its badge and rating, its bond stones, and the eleven in formation, one of them in detail.
class RankDetailView : public DialogView, public OtherTeam {
public:
	void preInit(std::int64_t userId) override { this->userId = userId; }
	void preInit(const PvpUserWithRank& pvpUserWithRank, std::int32_t ranking) override;

protected:
	void onStart() override;

private:
	BIND(RankDetailView, content, level, fightCapacity, ranking, teamName, icon, iconBg, friendButton, yuanfenStones,
		formationContainer, pvpFootballerModelAndAttribute)
	HANDLERS(RankDetailView, clickFriend, clickStone1, clickStone2, clickStone3, clickStone4)

	Routine load();
	void show(const PvpUserFootballersResponseData& team);
	void selectHandler(RankDetailCell& cell);

	Routine clickFriend();
	void clickStone1() { clickStoneByIndex(1); }
	void clickStone2() { clickStoneByIndex(2); }
	void clickStone3() { clickStoneByIndex(3); }
	void clickStone4() { clickStoneByIndex(4); }
	void clickStoneByIndex(std::int32_t slot) const;

	std::int64_t userId = 0;
	PvpUserWithRank pvpUserWithRank;
	std::int32_t index = 0; // place in the ranking; 0 if it isn't known or there is none
	std::vector<PvpYuanfenView> pvpUserYuanfenStones;
	Ref<RankDetailCell> currentCell;

	Ref<Node> content; // hidden until it is loaded
	Ref<Label> level, fightCapacity, ranking, teamName;
	Ref<Sprite> icon, iconBg;
	Ref<Button> friendButton;
	std::vector<Ref<Sprite>> yuanfenStones; // by their slots
	Ref<TeamInFormation> formationContainer;
	Ref<PvpFootballerModelAndAttributeView> pvpFootballerModelAndAttribute;
};

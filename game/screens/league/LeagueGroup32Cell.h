#pragma once

#include "game/app/Toolkit.h"
#include "game/data/competition/UserLeagueView.h"

#include <vector>

// The card of a group: its four teams, and the one that the player has bet on.
class LeagueGroup32Cell : public Component {
public:
	using ClickHandler = Handler<const std::vector<UserLeagueView>&>;

	void initCell(const std::vector<UserLeagueView>& groupUsers, bool showBetTip, ClickHandler clickHandler);
	void refreshCell();

private:
	BIND(LeagueGroup32Cell, groupCellBgSprite, selectedFrameSprite, groupIndexLabel, teamGrid, tipsObject)
	HANDLERS(LeagueGroup32Cell, OnSelected)

	void OnSelected();

	std::vector<UserLeagueView> groupUsers; // the best first
	ClickHandler clickHandler;
	Ref<Sprite> groupCellBgSprite;
	Ref<Node> selectedFrameSprite; // around the player's own group
	Ref<Label> groupIndexLabel;
	Ref<Grid> teamGrid;
	Ref<Node> tipsObject; // says once that a tap leads to the bets
};

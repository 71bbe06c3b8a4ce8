#pragma once

#include "game/data/competition/BetConfig.h"
#include "game/data/competition/League.h"
#include "game/data/competition/UserBetRecord.h"
#include "game/data/competition/UserLeagueView.h"
#include "game/screens/league/LeagueTeam.h"

#include <optional>

// A team of a group, in the order of the table, with the button that bets on it.
class LeagueGroup32BetCell : public Component {
public:
	using BetHandler = Handler<>;

	void initCell(const std::optional<League>& league, const std::optional<BetConfig>& betConfig,
		std::int32_t orderIndex, const UserLeagueView& ul, const std::optional<UserBetRecord>& ubr,
		BetHandler betHandler);

private:
	BIND(LeagueGroup32BetCell, flagSprite, orderIndexLabel, team, fightResultLabel, integralLabel, betButton,
		betAmountLabel, alreadyBetSprite)
	HANDLERS(LeagueGroup32BetCell, bet)

	Routine bet();
	void placed(std::int32_t /*bets*/) { betHandler(); }

	UserLeagueView ul;
	std::optional<BetConfig> betConfig;
	BetHandler betHandler;
	Ref<Sprite> flagSprite;
	Ref<LeagueTeam> team;
	Ref<Label> orderIndexLabel, fightResultLabel, integralLabel, betAmountLabel;
	Ref<Button> betButton;
	Ref<Node> alreadyBetSprite;
};

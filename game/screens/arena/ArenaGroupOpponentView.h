#pragma once

#include "game/app/widgets/Price.h"
#include "game/screens/arena/ArenaTeam.h"

#include <cstdint>

// An opponent from the player's arena group.
class ArenaGroupOpponentView : public ArenaTeam {
public:
	using StartArenaMatchDelegate = Handler<const PvpUserWithArena&>;

	StartArenaMatchDelegate startMatch;

	void init(const PvpUserWithArena& opponent, std::int64_t power, StartArenaMatchDelegate handler) {
		ArenaTeam::init(opponent);
		fightCapacity->setText(std::to_string(opponent.totalFightCapacity));
		powerCost->show("pvpPower", power);
		startMatch = std::move(handler);
	}

private:
	BIND(ArenaGroupOpponentView, fightCapacity, powerCost)
	HANDLERS(ArenaGroupOpponentView, clickChallenge)

	void clickChallenge() { startMatch(puwa); }

	Ref<Label> fightCapacity;
	Ref<Price> powerCost;
};

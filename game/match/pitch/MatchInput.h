#pragma once

#include "game/data/bond/YuanfenView.h"
#include "game/data/player/UserBuff.h"
#include "game/data/squad/Formation.h"
#include "game/match/player/YundongyuanProfile.h"

#include <cstdint>
#include <string>
#include <vector>

namespace zuqiu {

class QiuchangView;

// One side at the start of a match.
struct SideInput {
	std::string teamName, icon, iconBg;
	std::int64_t fightCapacity = 0;
	Formation formation;
	std::vector<YundongyuanProfile> players; // the goalkeeper first
	std::vector<YuanfenView> yuanfens;       // its bonds
	std::vector<UserBuff> buffs;
};

std::vector<YuanfenView> myYuanfens(); // the bonds of the stones that the user has placed

// Everything a match starts from. The match screen makes one from its data; tests and benchmarks make their own.
struct MatchInput {
	SideInput mine, opponent;
	bool isPve = true;
	bool isInTutorial = false;
	bool canTuoguan = false; // the user's level allows auto-play
	std::int64_t userId = 0;

	MatchInput() = default;
	explicit MatchInput(const QiuchangView& view);
};

// How many levels the weaker of two sides is held back, so that a hopeless match is over sooner.
int suppressionLevel(std::int64_t myFightCapacity, std::int64_t opponentFightCapacity, bool isPve);

} // namespace zuqiu

#pragma once

#include "game/data/competition/PvpYuanfenView.h"
#include "game/data/player/UserBuff.h"
#include "game/data/squad/UserFootballer.h"
#include "game/net/responses/PvpUser.h"

#include <vector>

// A team to play against, or to look at.
struct Team {
	std::vector<UserFootballer> footballers; // the goalkeeper first
	std::vector<PvpYuanfenView> stones;
	std::vector<UserBuff> buffs;

	// Every answer that holds a team has these members.
	template <class Data>
	void fill(Data& data) const {
		if constexpr (requires { data.opponentFootballers; })
			data.opponentFootballers = footballers;
		else
			data.userFootballers = footballers;
		data.yuanfenStones = stones;
		if constexpr (requires { data.userBuffs; }) data.userBuffs = buffs;
	}
};
Team teamOf(const PvpUser& who); // a manager's, or the player's own

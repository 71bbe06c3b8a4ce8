#pragma once

#include "game/app/Toolkit.h"
#include "game/net/responses/Arena.h"
#include "game/net/responses/LeagueCup.h"
#include "game/net/responses/Ranking.h"

#include <cstdint>

// What the result screen needs from the competitions' screens and popups. Each of them derives from its role as well.

namespace zuqiu {

// How a ranking match changed the user's grade. Has three layouts: "Prefabs/result/rankNormal" (another grade),
// "Prefabs/result/rankRise" (the series that decides on a section) and "Prefabs/result/rankIntegral" (points at the
// top).
class RankResultPopup {
public:
	virtual ~RankResultPopup() = default;
	virtual void show(const RankFinishResponseData& result) = 0;
};

// Points and place in the arena: "Prefabs/result/arenaWin" or "Prefabs/result/arenaLose".
class ArenaResultPopup {
public:
	virtual ~ArenaResultPopup() = default;
	virtual void init(std::int64_t beforeIntegral, std::int64_t increaseIntegral, std::int64_t beforeRank,
		std::int64_t rankIncrease) = 0;
};

// "leagueHome", opened with what the server has just sent.
class LeagueHome {
public:
	virtual ~LeagueHome() = default;
	virtual void initWithData(const LeagueHomeResponseData& data) = 0;
};

} // namespace zuqiu

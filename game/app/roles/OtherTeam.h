#pragma once

#include <cstdint>

struct PvpUserWithRank;

// "rankDetailView": another manager's team. Whoever opens it says whose.
//	if (auto* team = main.popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL)) team->preInit(userId);
class OtherTeam {
public:
	virtual ~OtherTeam() = default;
	virtual void preInit(std::int64_t userId) = 0;
	// If the manager and their place in the ranking are known already.
	virtual void preInit(const PvpUserWithRank& pvpUserWithRank, std::int32_t ranking) = 0;
};

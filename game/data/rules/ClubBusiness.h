#pragma once

#include "game/data/club/Auction.h"
#include "game/data/club/Business.h"
#include "game/data/club/ConsortiumTask.h"
#include "game/data/player/VipConfig.h"

#include <cstdint>

// What the club's business pays: its screens preview it, the host settles it.

// An amount times a factor, rounded down. A factor such as 1.15 is a hair less in binary, which must not cost a coin.
inline std::int64_t timesAmount(double factor, std::int64_t amount) {
	return std::int64_t(factor * double(amount) + 1e-6);
}

// An auction of some level, held by a player with these allowances.
struct AuctionTerms {
	double addition; // factor on what the goods are worth
	std::int32_t waitSeconds;

	AuctionTerms(const Auction& auction, const VipConfig& vip)
		: addition(auction.addition), waitSeconds(auction.waitSeconds) {
		if (auction.level == 2) addition += vip.middleAuctionAddition;
		if (auction.level == 3) addition += vip.highAuctionAddition;
		if ((auction.level == 2 && vip.middleAuctionNoWait) || (auction.level == 3 && vip.highAuctionNoWait))
			waitSeconds = 0;
	}

	std::int64_t pays(std::int64_t worth) const { return timesAmount(addition, worth); }
};

// The credit that a sponsor gives for a task.
inline std::int64_t sponsorCredit(const Business& business, const ConsortiumTask& task) {
	return timesAmount(business.commissionBenefitRate, task.gongxian);
}

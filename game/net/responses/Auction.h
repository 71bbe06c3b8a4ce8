#pragma once

#include "game/net/TypedResponse.h"

#include <cstdint>
#include <string>
#include <vector>

// The player's auctions of props.

struct AuctionDataDetail {
	std::int64_t propId = 0;
	std::int32_t count = 0;
	FIELDS(AuctionDataDetail, propId, count)
};

struct AuctionData {
	std::int64_t id = 0;
	std::int32_t acutionLevel = 0; // the auction's level
	std::int64_t gameCoin = 0;
	std::string endTimeString;
	std::vector<AuctionDataDetail> propList;
	FIELDS(AuctionData, id, acutionLevel, gameCoin, endTimeString, propList)

	double getLeftSeconds() const; // negative once the end has passed; 0 without an end
	bool isCanReceive() const { return getLeftSeconds() <= 0; }
};

struct LoadAuctionDataResponseData {
	std::vector<AuctionData> userAuctions;
	FIELDS(LoadAuctionDataResponseData, userAuctions)
};
struct LoadAuctionDataResponse : TypedResponse<LoadAuctionDataResponseData> {};

struct AuctionResponseData {
	std::optional<DataChangeResponseData> changeResult;
	LoadAuctionDataResponseData auctionData;
	FIELDS(AuctionResponseData, changeResult, auctionData)
};
struct AuctionResponse : TypedResponse<AuctionResponseData> {};

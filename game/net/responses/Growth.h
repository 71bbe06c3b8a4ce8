#pragma once

#include "game/data/growth/UserRollRecord.h"
#include "game/data/player/ZhiliaoRecord.h"
#include "game/data/reward/RewardResult.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <string>
#include <vector>

// Making footballers better, and getting new ones.

struct TrainResultResponseData {
	std::int64_t trainEventId = 0; // what happened in the training, in the table TrainEvent
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(TrainResultResponseData, trainEventId, changeResult)
};
struct TrainResultResponse : TypedResponse<TrainResultResponseData> {};

struct FilterDevilTrainResponseData {
	std::int32_t filterPosition = 0; // index of the removed circle
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(FilterDevilTrainResponseData, filterPosition, changeResult)
};
struct FilterDevilTrainResponse : TypedResponse<FilterDevilTrainResponseData> {};

struct RollResponseData {
	UserRollRecord userRollRecord; // for the player to accept
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(RollResponseData, userRollRecord, changeResult)
};
struct RollResponse : TypedResponse<RollResponseData> {};

struct SynthetizeYuanfenStoneResponseData {
	bool success = false; // the merge made a stone
	std::int64_t userYuanfenStoneId = 0;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(SynthetizeYuanfenStoneResponseData, success, userYuanfenStoneId, changeResult)
};
struct SynthetizeYuanfenStoneResponse : TypedResponse<SynthetizeYuanfenStoneResponseData> {};

struct UsePropResponseData {
	RewardResult rewardResult;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(UsePropResponseData, rewardResult, changeResult)
};
struct UsePropResponse : TypedResponse<UsePropResponseData> {};

struct RecruitResponseData {
	std::optional<DataChangeResponseData> changeResult;
	std::vector<std::string> footballerCardIds; // drawn
	FIELDS(RecruitResponseData, changeResult, footballerCardIds)
};
struct RecruitResponse : TypedResponse<RecruitResponseData> {};

struct ZhiliaoResponseData {
	ZhiliaoRecord zhiliaoRecord;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(ZhiliaoResponseData, zhiliaoRecord, changeResult)
};
struct ZhiliaoResponse : TypedResponse<ZhiliaoResponseData> {}; // the day's healing
struct LoadZhiliaoRecordResponse : TypedResponse<ZhiliaoRecord> {};

// For choosing the footballer who helps out at the beginning.
struct SelectForeignResponse : TypedResponse<std::optional<DataChangeResponseData>> {};

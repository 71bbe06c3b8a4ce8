#pragma once

#include "game/net/TypedResponse.h"

#include <cstdint>
#include <string>
#include <vector>

// Buying with money.

struct LoadRechargeInfoData {
	std::int32_t periodRechargeCardLeftDays = 0; // negative if no card is running
	std::vector<engine::Flag> rechargedList;     // for each offer, whether it was bought before
	FIELDS(LoadRechargeInfoData, periodRechargeCardLeftDays, rechargedList)
};
struct LoadRechargeInfoResponse : TypedResponse<LoadRechargeInfoData> {};

// An order as the local store shows it; amounts in hundredths.
struct StoreOrderData {
	std::int64_t price = 0;
	std::int64_t pocketMoney = 0; // that the player has saved
	FIELDS(StoreOrderData, price, pocketMoney)
};
struct StoreOrderResponse : TypedResponse<StoreOrderData> {};

struct ZnSdkPayResponseData {
	std::int64_t znRechargeRecordId = 0;
	std::string payInfo;
	FIELDS(ZnSdkPayResponseData, znRechargeRecordId, payInfo)
};
struct ZnSdkPayResponse : TypedResponse<ZnSdkPayResponseData> {};

struct PayRequestResponseData {
	std::string orderId;
	std::string productId;
	FIELDS(PayRequestResponseData, orderId, productId)
};
struct PayRequestResponse : TypedResponse<PayRequestResponseData> {};

struct Rebate4TestResponseData {
	std::optional<DataChangeResponseData> changeResult;
	std::int64_t amount = 0; // given back
	FIELDS(Rebate4TestResponseData, changeResult, amount)
};
struct Rebate4TestResponse : TypedResponse<Rebate4TestResponseData> {};

struct PayZnRechargeResponse : TypedResponse<std::string> {};

struct ZnCheckPasswordResponseData {
	bool checkPasswordSucess = false;
	std::string message;
	std::int64_t rechargeZnRecordId = 0;
	FIELDS(ZnCheckPasswordResponseData, checkPasswordSucess, message, rechargeZnRecordId)
};
struct ZnCheckPasswordResponse : TypedResponse<ZnCheckPasswordResponseData> {};

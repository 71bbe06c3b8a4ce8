#pragma once

#include "engine/core/Routine.h"
#include "engine/graphics/Pixels.h"
#include "engine/reflect/Fields.h"

#include <cstdint>
#include <optional>
#include <string>

struct DataChangeResponseData;

// What the game server answers to every request. Most answers carry something under "data" besides: see TypedResponse.
struct VHResponse {
	static constexpr std::int32_t CODE_SUCCESS = 0;
	static constexpr std::int32_t CODE_LOGIN_SUCCESS = 1000;
	static constexpr std::int32_t CODE_FAILED = 1;          // the message is shown
	static constexpr std::int32_t CODE_FAILED_TO_LOGIN = 2; // the login is no longer valid
	static constexpr std::int32_t CODE_FAILED_PVE_POWER_NOT_ENOUGH = 3;
	static constexpr std::int32_t CODE_FAILED_CASH_NOT_ENOUGH = 4;
	static constexpr std::int32_t CODE_FAILED_PACKAGE_FULL = 5; // no room for another footballer
	static constexpr std::int32_t CODE_FAILED_PVP_POWER_NOT_ENOUGH = 7;
	static constexpr std::int32_t CODE_FAILED_LEVEL_LIMIT = 8;
	static constexpr std::int32_t CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT = 10; // the sender alone decides
	static constexpr std::int32_t CODE_FAILED_NEW_DAY = 11;

	std::string message;  // for the player
	bool success = false; // decides alone; the code only tells why it failed
	std::int32_t code = 0;
	FIELDS(VHResponse, message, success, code)

	std::int32_t statusCode = 0; // of HTTP; 0 where no answer came
	engine::Pixels texture;      // of a picture that was asked for

	virtual ~VHResponse() = default;
	bool isNewDayResponse() const { return code == CODE_FAILED_NEW_DAY; }

	// Stores what a successful answer brought, over as many frames as that takes. The sender hears of the answer when it
	// has ended. An answer that it throws at is a failed one.
	virtual engine::Routine responseSuccess();

	// The change of the player's data that a successful answer brings: null where this kind of answer has none.
	virtual std::optional<DataChangeResponseData>* change() { return nullptr; }

	// What the sender gets where no answer could be read. Those who ask the player themselves then hide this one.
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED;
	static constexpr std::int32_t codeAskedBySender = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
};

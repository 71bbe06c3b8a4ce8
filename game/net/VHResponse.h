#pragma once

#include "engine/core/Routine.h"
#include "engine/graphics/Pixels.h"
#include "engine/reflect/Fields.h"

#include <cstdint>
#include <memory>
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
	static constexpr std::int32_t STATUS_DISK_FULL = 507; // of HTTP: the server could not store what was asked for

	std::string message;  // for the player
	bool success = false; // decides alone; the code only tells why it failed
	std::int32_t code = 0;
	FIELDS(VHResponse, message, success, code)

	std::int32_t statusCode = 0; // of HTTP; 0 where no answer could be read, or stored
	engine::Pixels texture;      // the picture that was asked for

	VHResponse() = default;
	VHResponse(const VHResponse&) = default;
	VHResponse& operator=(const VHResponse&) = default;
	virtual ~VHResponse() = default;

	bool isNewDayResponse() const { return code == CODE_FAILED_NEW_DAY; }
	// The server has decided on the request: there is no use in sending the same again.
	bool isAnswered() const;

	// What the sender gets where no answer could be read, or none that could be stored. Senders that then ask the player
	// themselves have the silent code.
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED;
	// The change of the player's data that the answer brings: null where this kind of answer has none.
	virtual std::optional<DataChangeResponseData>* change() { return nullptr; }

	// By how many the server's count of the player's changes grows with this one.
	virtual std::int64_t changesCounted() const { return 1; }

	// Stores what a successful answer brought, over as many frames as that takes. Only then the sender hears of it. An
	// error on the way undoes what it has stored and makes the answer a failed one.
	virtual engine::Routine responseSuccess();

	// Answers store what they bring one after the other, each in one transaction that stays open over many frames while
	// the game runs on. This waits for its turn, at most some five seconds; `openTransactionSuccess` tells whether it came.
	engine::Routine openTransaction();
	bool openTransactionSuccess = false;
	void commit();
	void rollBack(); // what has been committed stays

	// Waits until no answer is halfway stored, at most some five seconds. Whoever unlocks the database (when the game
	// resumes, at a login) has to do so first: it commits what is there.
	static engine::Routine everythingStored();

protected:
	// Brings the player's tables, their version and the clock in step, and loads anew what the change shows to be old.
	engine::Routine parserDataChange(DataChangeResponseData& data);

private:
	bool isStoring() const; // false once somebody has unlocked the database

	std::uint64_t transaction = 0; // that it has opened
};

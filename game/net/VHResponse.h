#pragma once

#include "engine/core/Routine.h"
#include "engine/graphics/Pixels.h"
#include "engine/reflect/Fields.h"

#include <cstdint>
#include <memory>
#include <optional>
#include <string>

struct DataChangeResponseData;

// What the game server answers to every request. Most answers also carry something under "data"; see TypedResponse.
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

	std::int32_t statusCode = 0; // of HTTP; 0 if no answer could be read or stored
	engine::Pixels texture;      // the picture that was asked for

	VHResponse() = default;
	VHResponse(const VHResponse&) = default;
	VHResponse& operator=(const VHResponse&) = default;
	virtual ~VHResponse() = default;

	bool isNewDayResponse() const { return code == CODE_FAILED_NEW_DAY; }
	// Whether the server has decided on the request, so that there is no use in sending it again.
	bool isAnswered() const;

	// The code if no answer could be read or stored. Senders that then ask the player themselves use the silent one.
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED;
	// The change of the player's data that the answer brings; null if this kind of answer has none.
	virtual std::optional<DataChangeResponseData>* change() { return nullptr; }

	// By how much this one raises the server's count of the player's changes.
	virtual std::int64_t changesCounted() const { return 1; }

	// Stores what a successful answer brought, over as many frames as it takes. Only then does the sender hear of it.
	// An error on the way undoes what has been stored and makes the answer a failed one.
	virtual engine::Routine responseSuccess();

	// Answers store what they bring one after another, each in one transaction that spans many frames while the game
	// runs on. This waits its turn for about five seconds at most; `openTransactionSuccess` tells whether it came.
	engine::Routine openTransaction();
	bool openTransactionSuccess = false;
	void commit();
	void rollBack(); // what has been committed stays

	// Waits until no answer is half stored, for about five seconds at most. Whoever unlocks the database (when the game
	// resumes, at a login) has to wait for this first, since unlocking commits whatever is there.
	static engine::Routine everythingStored();

protected:
	// Brings the player's tables, their version and the clock up to date, and reloads what the change shows to be old.
	// See PlayerCopy.
	engine::Routine parserDataChange(DataChangeResponseData& data);

private:
	bool isStoring() const; // false once somebody has unlocked the database

	std::uint64_t transaction = 0; // the one it has opened
};

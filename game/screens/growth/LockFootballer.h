#pragma once

#include "engine/core/Log.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <string>

// Keeps a footballer from being fed, sold or traded, or allows it again.
inline Answer<VhDataChangeResponse> askToLock(std::int64_t userFootballerId, bool lockStatus) {
	const std::string id = std::to_string(userFootballerId), status = lockStatus ? "True" : "False";
	engine::logInfo("userFootballerId:" + id);
	engine::logInfo("lockStatus:" + status);
	return {Net::URL_LOCK_FOOTBALLER, {{"userFootballerId", id}, {"lockStatus", status}}};
}

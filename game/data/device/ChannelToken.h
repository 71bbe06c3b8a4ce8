#pragma once

#include "engine/cipher/Digest.h"
#include "engine/storage/Settings.h"

#include <string>

// Proves to the game host that the channel's SDK on this device has signed that user in.
inline std::string channelToken(const std::string& uid) {
	return engine::toHex(engine::hmacSha1(engine::Settings::secret("channelKey", 32), uid));
}

// A user of the partner platform, with the proof that its SDK has signed them in.
inline std::string partnerUser(const std::string& uid) {
	return uid + "-" + channelToken("partner " + uid);
}

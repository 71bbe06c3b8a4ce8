#pragma once

#include <cstdint>
#include <string>
#include <vector>

// On a phone, the host activity carries the game and the SDK of the distribution channel. This class stands in for both
// on a desktop: it signs this device's user in, asks whether to pay, and always reports back to KtSdk in a later frame.
class HostActivity {
public:
	using Arguments = std::vector<std::string>;

	// Throws if there is no such method.
	static std::string call(const std::string& method, const Arguments& arguments = {});

	// A numbered message to the phone's native side.
	static void send(std::int32_t messageId, const std::string& message);

	static std::string user(); // who signs in to the channel
	static void setUser(const std::string& uid);
};

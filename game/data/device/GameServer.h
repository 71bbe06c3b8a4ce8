#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// One game server of the list on the login screen.
struct GameServer {
	static constexpr const char* TextRecommand = "recommand";
	static constexpr const char* TextBusy = "busy";
	static constexpr const char* TextFull = "full";
	static constexpr const char* TextMaintenance = "maintenance";
	static constexpr const char* fixedNamePrefix = "      "; // room for the picture of the status

	std::int32_t id = 0;
	std::string name;
	std::string host;
	std::string httpPort;
	std::string statusText;
	std::int32_t statusCode = 0; // 2 busy, 3 full, 4 in maintenance, anything else recommended
	FIELDS_APART(GameServer)

	std::string statusString() const; // names the picture of the status
	std::string displayServerName() const { return fixedNamePrefix + name; }
};

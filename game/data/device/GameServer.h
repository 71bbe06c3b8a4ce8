#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// One game server of the server list that the login screen shows.
struct GameServer {
	std::int32_t id = 0;
	std::string name;       // display name
	std::string host;       // host of the game server
	std::string httpPort;   // its port
	std::string statusText; // status text sent with the list
	std::int32_t statusCode = 0;
	FIELDS(GameServer, id, name, host, httpPort, statusText, statusCode)
};

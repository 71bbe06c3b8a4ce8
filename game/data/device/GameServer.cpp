#include "game/data/device/GameServer.h"

FIELDS_OF(GameServer, id, name, host, httpPort, statusText, statusCode)

std::string GameServer::statusString() const {
	switch (statusCode) {
	case 2:
		return TextBusy;
	case 3:
		return TextFull;
	case 4:
		return TextMaintenance;
	default:
		return TextRecommand;
	}
}

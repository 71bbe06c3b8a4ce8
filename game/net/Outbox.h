#pragma once

#include "engine/core/Handler.h"
#include "engine/core/Routine.h"
#include "engine/http/Address.h"
#include "game/net/Net.h"

#include <cstdint>
#include <string>

// Some things are changed on the device first, as often as the player likes, and the server hears of them when he leaves
// the screen. Until it has answered they wait here, also over the end of the game. Each request names the state that a
// thing has reached, so that one which arrives twice does no harm.
//
//	Outbox::put("skills 17", Net::URL_UPGRADE_SKILL, form); // with each change; it replaces the one before
//	Outbox::send();                                         // when the screen is left
class Outbox {
public:
	static void put(const std::string& subject, const Endpoint& endpoint, const engine::FormFields& form);
	// Again and again, until the server has all. Another strength of the team is shown. `tried` is called as soon as all
	// is sent, or the server can't be reached.
	static void send(engine::Handler<> tried = {});
	// The same for what the player hasn't asked for: no veil, and no word of a lost connection.
	static void sendQuietly();
	// At that user's login, before his data is loaded.
	static engine::Routine sendFormer(std::int64_t userId);
	// Whether something of the present user's waits: a load would undo it here.
	static bool holdsSomething();
};

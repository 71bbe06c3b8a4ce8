#pragma once

#include "engine/core/Handler.h"
#include "engine/core/Routine.h"
#include "engine/http/Address.h"
#include "game/net/Net.h"
#include "game/net/Veil.h"

#include <string>

// What the player has done and the server doesn't know yet: things that are changed on the device first, as often as he
// likes, and matches that he has played. It waits here until the server has answered, also over the end of the game, and
// for the account that it was done with. Each request names the state that a thing has reached, so that one which
// arrives twice does no harm.
//
//	Outbox::put("skills 17", Net::URL_UPGRADE_SKILL, form); // with each change; it replaces the one before
//	Outbox::send();                                         // when the screen is left
//
// Whatever such a request is answered: a change of the player's data that comes with it is stored.
class Outbox {
public:
	// False: the disk doesn't take it, and it is lost if the game ends before it is sent.
	static bool put(const std::string& subject, const Endpoint& endpoint, const engine::FormFields& form);
	static bool holds(const std::string& subject);
	// Its sender has got the answer himself. What the server refuses was done on this device only: see PlayerDataBehind.
	static void remove(const std::string& subject);

	// Again and again, until the server has all. Another strength of the team is shown. `tried` is called as soon as all
	// is sent, or the server can't be reached.
	static void send(engine::Handler<> tried = {});
	// The same for what the player hasn't asked for: no veil, and no word of a lost connection.
	static void sendQuietly();
	// Once, and without waiting for an attempt that is under way. A load of the player begins with it, since that would
	// undo here what the server doesn't know; what can't be sent keeps the load from being stored.
	static engine::Routine sendNow(Veil::Look look);
	static bool holdsSomething();
	// Somebody else may log in now. What waits goes out after his next login.
	static void stop();
};

#pragma once

#include "engine/core/Handler.h"
#include "engine/core/Routine.h"
#include "engine/http/Address.h"
#include "game/net/Net.h"
#include "game/net/Veil.h"

#include <string>

// What the player has done and the server doesn't know yet: things that can be changed on the device any number of
// times first, and finished matches. It waits here, by account, until the server has answered, even if the game is
// closed in between. Each request names the state that a thing has reached, so it does no harm if it arrives twice.
//
//	Outbox::put("skills 17", Net::URL_UPGRADE_SKILL, form); // with each change; replaces the one before
//	Outbox::send();                                         // when the screen is left
//
// If the answer brings a change of the player's data, it is stored.
class Outbox {
public:
	// Returns false if it could not be written to disk: then it is lost if the game ends before it is sent.
	static bool put(const std::string& subject, const Endpoint& endpoint, const engine::FormFields& form);
	static bool holds(const std::string& subject);
	// For a sender that has got the answer itself. If the server refuses something, it was done on this device only;
	// see PlayerCopy.
	static void remove(const std::string& subject);

	// Keeps trying until the server has everything, and shows when the team's strength has changed. `tried` is called
	// as soon as everything is sent or the server can't be reached.
	static void send(engine::Handler<> tried = {});
	// The same without a veil or a word about a lost connection, for when the player hasn't asked for it.
	static void sendQuietly();
	// Tries once, without waiting for an attempt already under way. Loading the player begins with this, since the load
	// would undo whatever the server doesn't know yet; while anything is unsent, the load isn't stored.
	static engine::Routine sendNow(Veil::Look look);
	static bool holdsSomething();
	// For when somebody else may log in. What is waiting goes out after this player's next login.
	static void stop();
};

#pragma once

#include "engine/http/Address.h"
#include "game/net/Net.h"

// A draw that was paid for, from the press until the player has seen what came of it: a new footballer, a bond stone,
// or nothing. If the game ends in between, the player is told at the next start.
struct UntoldDraw {
	static void begin(const Endpoint& asked, const engine::FormFields& form); // before it is sent
	static void end();  // the player has seen it or was told that it failed; without an answer, the next press shows it
	static void tell(); // after a login, or when the player has skipped the draw's animation
};

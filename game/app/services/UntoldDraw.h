#pragma once

#include "engine/http/Address.h"
#include "game/net/Net.h"

// A draw that was paid for, from the press until the player has seen what came of it: somebody new, a bond stone, or
// nothing. Where the game ends meanwhile, he is told at the next start.
struct UntoldDraw {
	static void begin(const Endpoint& asked, const engine::FormFields& form); // before it is sent
	static void end();  // he has seen it, or was told that it failed: without an answer the next press shows it
	static void tell(); // he has logged in, or has tapped away how it came about
};

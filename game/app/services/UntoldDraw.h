#pragma once

#include "engine/http/Address.h"
#include "game/net/Net.h"
#include "game/net/VHResponse.h"

// A draw that was paid for, from the press until the player has seen what came of it: somebody new, a bond stone, or
// nothing. Where the game ends meanwhile, he is told at the next start.
struct UntoldDraw {
	static void begin(const Endpoint& asked, const engine::FormFields& form); // before it is sent
	static void failed(const VHResponse& answer);
	static void end();  // he has seen it
	static void tell(); // he has logged in
};

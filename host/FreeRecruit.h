#pragma once

#include "host/Player.h"

#include <cstdint>
#include <string>

// The free recruit of a market. It comes back some time after it was taken.
struct FreeRecruit {
	const char* marketType;
	const char* due; // the fact that holds the moment
	double period;   // in seconds
	bool User::*ready;
	std::int64_t User::*secondsLeft;

	static const FreeRecruit& of(const std::string& marketType); // refuses an unknown one
	static void passTime(Player& player);                        // for all of them
	void take(Player& player) const;                             // refuses before its time

private:
	void refresh(Player& player) const;
};

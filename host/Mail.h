#pragma once

#include "host/Player.h"

#include <cstdint>

// What somebody writes to the player. A present lies in it until he takes it out, once.
struct Letter {
	const char* sender;
	const char* title;
	const char* text;
	std::int64_t rewardId = 0; // 0 for none
	int days = 14;             // until it is thrown away unread
};
void sendMail(Player& player, const Letter& letter);

#pragma once

#include "host/Player.h"

#include <cstdint>
#include <string>

// A mail to the player. A present stays in it until it is taken out, once.
struct Letter {
	std::string sender;
	std::string title;
	std::string text;
	std::int64_t rewardId = 0; // 0 for none
	int days = 14;             // until it is thrown away unread
};
void sendMail(Player& player, const Letter& letter);

// Sends what the player had earned but not collected before it went.
void sendUncollected(Player& player, const std::string& title, std::int64_t rewardId);

#pragma once

#include "host/Player.h"

#include <cstdint>
#include <string>

// A player's footballers as the host makes and rates them.

// A fresh footballer of that card, in reserve. Notes the card in the handbook if it is the player's first copy.
UserFootballer newFootballer(Player& player, std::int64_t cardId);

// His strength after a change of his abilities.
void rate(UserFootballer& footballer);
// The team's strength, after a change of the line-up or of somebody in it.
void rateTeam(Player& player);

// The owned footballer of that id; refuses where there is none.
UserFootballer ownedFootballer(const Player& player, std::int64_t id);
// Lets him go: what he wears returns to the bag.
void dismiss(Player& player, const UserFootballer& footballer);
// Refuses with the right code where the squad has no room for that many more.
void demandRoom(const Player& player, std::int32_t count = 1);

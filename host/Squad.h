#pragma once

#include "game/data/squad/UserFootballer.h"
#include "host/Player.h"

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

// Footballers as the host makes and rates them.

// A footballer as his card has him, at level 1. He belongs to nobody yet.
UserFootballer asOnCard(const FootballerCard& card);
// A fresh footballer of that card, in reserve. Notes the card in the handbook if it is the player's first copy.
UserFootballer newFootballer(Player& player, std::int64_t cardId);

// Updates his strength after a change of his abilities.
void rate(UserFootballer& footballer);
// Makes all his abilities `factor` times as good.
void improve(UserFootballer& footballer, double factor);
// What eleven of them are worth together.
std::int32_t strengthOf(const std::vector<UserFootballer>& eleven);
// Updates the team's strength after a change of the line-up or of somebody in it.
void rateTeam(Player& player);

// The owned footballer of that id; refuses if there is none.
UserFootballer ownedFootballer(const Player& player, std::int64_t id);
// Lets him go: what he wears returns to the bag.
void dismiss(Player& player, const UserFootballer& footballer);
// The named ones among those offered. Refuses if nobody is named, or somebody twice, or one who isn't offered.
template <class Row>
std::vector<Row> chosenOf(std::vector<Row> offered, std::vector<std::int64_t> ids) {
	std::ranges::sort(ids);
	demand(!ids.empty() && std::ranges::adjacent_find(ids) == ids.end(), "Choose somebody first.");
	std::erase_if(offered, [&](const Row& row) { return !std::ranges::binary_search(ids, row.ufbId); });
	demand(offered.size() == ids.size(), "One of them is needed elsewhere.");
	return offered;
}
// Lets all go that are named, and returns them. Refuses if one of them isn't among the dispensable ones.
template <class Row>
std::vector<Row> dismissNamed(Player& player, std::vector<Row> dispensable, std::vector<std::int64_t> ids) {
	const std::vector<Row> named = chosenOf(std::move(dispensable), std::move(ids));
	for (const Row& row : named) dismiss(player, ownedFootballer(player, row.ufbId));
	return named;
}
// Whether the squad has room for that many more; `demandRoom` refuses with the right code if it hasn't.
bool hasRoom(const Player& player, std::int32_t count);
void demandRoom(const Player& player, std::int32_t count = 1);

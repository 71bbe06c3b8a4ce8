#pragma once

#include "game/data/squad/UserFootballer.h"

#include <array>
#include <string>
#include <vector>

struct User;

// The lines of a formation, the goalkeeper's first, from its name: "4-4-2" is defenders, midfielders, forwards. An
// unknown name counts as "4-4-2".
struct FormationLine {
	const char* position;
	int players;
};
std::array<FormationLine, 4> linesOf(const std::string& formation);

// Some VIP levels open every formation at once, as soon as the team has reached the level of the second one.
bool areAllFormationsOpen(const User& user);

// The best eleven for a formation in line-up order, each card once. Empty if there are too few for a line.
std::vector<UserFootballer> bestLineUp(const std::string& formation);

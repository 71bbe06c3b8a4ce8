#pragma once

#include "engine/storage/Sheet.h"

#include <filesystem>
#include <map>
#include <string>
#include <vector>

using engine::Sheet;
using Place = Sheet::Place;

// All tables of the game on their way from the designer's files to the game's script, and what is wrong with them.
struct World {
	std::map<std::string, Sheet> sheets;
	std::vector<std::string> mistakes; // each with file and line; one is enough to stop the build
	std::vector<std::string> warnings;

	Sheet& sheet(const std::string& name); // throws if there is none
	void mistake(const Place& place, const std::string& message);
	void warning(const Place& place, const std::string& message);

	// Reads every .csv file in a folder and those within. Files of the same name are parts of one table.
	static World read(const std::filesystem::path& folder);
};

// The columns that hold what players read. Other texts are codes, or are shown just as they are.
extern const std::map<std::string, std::vector<std::string>> textColumns;

// The steps of the build, in this order. None of them stops at a mistake.

// Turns the item lists of the reward packages into rows of their own.
void expandRewards(World& world);
// Makes the opponent line-ups, and the strength and captain of every tollgate and floor.
void expandOpponents(World& world);
// Moves the texts into the message table and leaves their keys.
void collectTexts(World& world);
// Checks that every id leads somewhere and that the game knows every word.
void checkLinks(World& world);
// Checks that everything is there that screens take for granted.
void checkRequiredRows(World& world);
// Checks that prices, amounts and chances are what the texts say.
void checkPromises(World& world);
// Warns of pictures that nobody has drawn yet.
void checkSprites(World& world, const std::filesystem::path& spriteFolder);
// The script that creates all tables of the game's database and fills those of `world`.
std::string writeScript(World& world);

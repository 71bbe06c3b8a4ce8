#include "World.h"

#include "engine/storage/Files.h"

#include <iostream>

// Turns the game's tables into the script that fills its database: tables TABLE_FOLDER SPRITE_FOLDER SCRIPT
int main(int count, char** arguments) {
	if (count != 4) {
		std::cerr << "usage: tables TABLE_FOLDER SPRITE_FOLDER SCRIPT\n";
		return 2;
	}
	const std::filesystem::path folder = arguments[1];
	World world = World::read(folder);
	std::string script;
	try {
		if (world.mistakes.empty()) {
			expandRewards(world);
			expandOpponents(world);
			checkLinks(world);
			checkRequiredRows(world);
			checkPromises(world);
			checkSprites(world, arguments[2]);
			collectTexts(world);
			script = writeScript(world);
		}
	} catch (const std::runtime_error& error) {
		world.mistakes.push_back(error.what());
	}
	for (const std::string& warning : world.warnings) std::cerr << folder.string() << "/" << warning << " (warning)\n";
	for (const std::string& mistake : world.mistakes) std::cerr << folder.string() << "/" << mistake << "\n";
	if (!world.mistakes.empty()) return 1;

	const std::filesystem::path file = arguments[3];
	std::filesystem::create_directories(file.parent_path());
	if (engine::readFile(file.string()) != script) engine::writeFile(file.string(), script);
	return 0;
}

#include "World.h"

#include <stdexcept>

Sheet& World::sheet(const std::string& name) {
	const auto found = sheets.find(name);
	if (found == sheets.end()) throw std::runtime_error(name + ".csv: is missing");
	return found->second;
}

void World::mistake(const Place& place, const std::string& message) {
	mistakes.push_back(place.file + ":" + std::to_string(place.line) + ": " + message);
}

void World::warning(const Place& place, const std::string& message) {
	warnings.push_back(place.file + ":" + std::to_string(place.line) + ": " + message);
}

World World::read(const std::filesystem::path& folder) {
	World world;
	for (const auto& file : std::filesystem::directory_iterator(folder)) {
		if (file.path().extension() != ".csv") continue;
		try {
			Sheet sheet = Sheet::read(file.path());
			world.sheets.emplace(sheet.name, std::move(sheet));
		} catch (const std::runtime_error& error) {
			world.mistakes.push_back(error.what());
		}
	}
	return world;
}

#include "World.h"

#include "engine/storage/Files.h"

#include <set>
#include <stdexcept>

Sheet& World::sheet(const std::string& name) {
	const auto found = sheets.find(name);
	if (found == sheets.end()) throw std::runtime_error(name + ".csv: is missing");
	return found->second;
}

void World::mistake(const Place& place, const std::string& message) {
	mistakes.push_back(place.says(message));
}

void World::warning(const Place& place, const std::string& message) {
	warnings.push_back(place.says(message));
}

World World::read(const std::filesystem::path& folder) {
	std::set<std::filesystem::path> files; // in the same order on every machine
	for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
		const std::string name = file.path().filename();
		if (name.ends_with(".csv") && !name.starts_with('.')) files.insert(file.path()); // .#Prop.csv is an editor's
	}
	World world;
	for (const std::filesystem::path& file : files) {
		try {
			const std::string name = file.lexically_relative(folder).generic_string();
			Sheet sheet = Sheet::parse(engine::readFile(file).value_or(""), name);
			const auto [known, isNew] = world.sheets.try_emplace(sheet.name, sheet);
			if (!isNew) known->second.append(std::move(sheet));
		} catch (const std::runtime_error& error) {
			world.mistakes.push_back(error.what());
		}
	}
	return world;
}

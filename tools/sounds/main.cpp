#include "Recipes.h"

#include "engine/storage/Files.h"

#include <cstdio>
#include <exception>
#include <filesystem>

// Makes the game's sounds from their recipes:
//
//	sounds assets/audio FOLDER
int main(int count, char** words) {
	if (count != 3) {
		std::fprintf(stderr, "sounds RECIPES FOLDER\n");
		return 2;
	}
	try {
		const std::string recipes = words[1], folder = words[2];
		std::filesystem::create_directories(folder);
		// 0.45: several sound at once, with the music below them.
		for (const auto& [name, clip] : makeEffects(recipes + "/effects.txt"))
			engine::writeFile(folder + "/" + name + ".wav", clip.wav(0.45f));
	} catch (const std::exception& error) {
		std::fprintf(stderr, "%s\n", error.what());
		return 1;
	}
	return 0;
}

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
		const auto write = [&](const std::map<std::string, Clip>& clips, float volume) {
			for (const auto& [name, clip] : clips) engine::writeFile(folder + "/" + name + ".wav", clip.wav(volume));
		};
		write(makeEffects(recipes + "/effects.txt"), 0.8f);
		write(makeMusic(recipes + "/music.txt"), 0.35f);
	} catch (const std::exception& error) {
		std::fprintf(stderr, "%s\n", error.what());
		return 1;
	}
	return 0;
}

#include "engine/core/Text.h"
#include "engine/storage/Files.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <map>

namespace {

// The class that a source line offers to layouts, if any.
std::string offeredBy(const std::string& line) {
	for (const std::string word : {"BIND(", "HANDLERS(", "COMPONENT(", "BOUND("})
		if (const std::string text = engine::trim(line); text.starts_with(word))
			return text.substr(word.size(), text.find_first_of(",)") - word.size());
	return "";
}

} // namespace

// Layouts know a class by its name alone, whatever its folder or namespace; if two have the same name, the linker may
// silently take either.
TEST(LayoutClasses, HaveANameOfTheirOwn) {
	std::map<std::string, std::string> homes;
	for (const char* layer : {"engine", "game"})
		for (const auto& file : std::filesystem::recursive_directory_iterator(layer)) {
			if (file.path().extension() != ".h" && file.path().extension() != ".cpp") continue;
			for (const std::string& line : engine::split(engine::readFile(file.path()).value_or(""), "\n")) {
				const std::string name = offeredBy(line);
				if (name.empty()) continue;
				EXPECT_EQ(homes.emplace(name, file.path()).first->second, file.path().string()) << name;
			}
		}
	EXPECT_GT(homes.size(), 100u);
}

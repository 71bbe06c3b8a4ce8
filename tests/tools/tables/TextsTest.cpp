#include "engine/core/InterfaceText.h"
#include "engine/storage/Files.h"

#include <gtest/gtest.h>

#include <filesystem>

namespace {

// The whole keys in a source: interfaceText("key") and InterfaceText NAME{"key"}, but not those that end with a number.
std::vector<std::string> keysIn(const std::string& code) {
	std::vector<std::string> keys;
	for (std::size_t at = 0; (at = code.find("nterfaceText", at)) != std::string::npos; ++at) {
		const std::size_t start = code.find_first_of("({;", at);
		if (start == std::string::npos || code.compare(start + 1, 1, "\"") != 0) continue;
		const std::size_t end = code.find('"', start + 2);
		const std::string key = code.substr(start + 2, end - start - 2);
		if (!key.ends_with('.')) keys.push_back(key);
	}
	return keys;
}

} // namespace

TEST(InterfaceTexts, EveryKeyInTheCodeHasOne) {
	std::size_t found = 0;
	for (const auto& file : std::filesystem::recursive_directory_iterator("game")) {
		if (!file.is_regular_file()) continue;
		const std::vector<std::string> keys = keysIn(engine::readFile(file.path().string()).value_or(""));
		for (const std::string& key : keys) EXPECT_NE(engine::interfaceText(key), key) << file.path();
		found += keys.size();
	}
	EXPECT_GT(found, 0u);
}

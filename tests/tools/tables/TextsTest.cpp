#include "engine/core/InterfaceText.h"
#include "engine/storage/Files.h"

#include <gtest/gtest.h>

#include <filesystem>

namespace {

// The complete keys in a source: interfaceText("key") and InterfaceText NAME{"key"}, but not those that a number
// completes.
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

// Those in a layout: key="…" and hintKey="…".
std::vector<std::string> keysInLayout(const std::string& layout) {
	std::vector<std::string> keys;
	for (const std::string attribute : {" key=\"", " hintKey=\""})
		for (std::size_t at = 0; (at = layout.find(attribute, at)) != std::string::npos;) {
			at += attribute.size();
			keys.push_back(layout.substr(at, layout.find('"', at) - at));
		}
	return keys;
}

void expectTexts(const std::string& folder, std::vector<std::string> (*keysOf)(const std::string&)) {
	for (const auto& file : std::filesystem::recursive_directory_iterator(folder)) {
		if (!file.is_regular_file()) continue;
		for (const std::string& key : keysOf(engine::readFile(file.path().string()).value_or("")))
			EXPECT_NE(engine::interfaceText(key), key) << file.path();
	}
}

} // namespace

TEST(InterfaceTexts, EveryKeyInCodeAndLayoutsHasOne) {
	EXPECT_EQ(keysIn("interfaceText(\"a.b\") InterfaceText NAME{\"c\"} interfaceText(\"d.\" + n)"),
		(std::vector<std::string>{"a.b", "c"}));
	EXPECT_EQ(keysInLayout("<label key=\"a.b\"/><input hintKey=\"c\"/>"), (std::vector<std::string>{"a.b", "c"}));
	expectTexts("game", keysIn);
	expectTexts("assets/Prefabs", keysInLayout);
}

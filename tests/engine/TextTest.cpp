#include "engine/core/Text.h"

#include <gtest/gtest.h>

namespace {

TEST(Texts, PlacesAndLengthsCountCharacters) {
	EXPECT_EQ(engine::length("a€𝄞é"), 4U);
	EXPECT_EQ(engine::substring("a€𝄞é", 1, 2), "€𝄞");
	EXPECT_EQ(engine::substring("abc", 5), "");
}

TEST(Texts, BrokenBytesCountAndAreReplaced) {
	const std::string broken = "a\xE2\x82z\xFF";
	EXPECT_EQ(engine::length(broken), 5U);
	EXPECT_EQ(engine::validText(broken), "a??z?");
}

TEST(Texts, SplittingKeepsEmptyParts) {
	EXPECT_EQ(engine::split("a,,b,", ","), (std::vector<std::string>{"a", "", "b", ""}));
	EXPECT_EQ(engine::split("", ","), (std::vector<std::string>{""}));
	EXPECT_EQ(engine::replace("a-b-c", "-", "--"), "a--b--c");
	EXPECT_EQ(engine::trim(" \t x y \n"), "x y");
}

} // namespace

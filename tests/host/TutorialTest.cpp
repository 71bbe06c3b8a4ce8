#include "Game.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

TEST(HostTutorials, WhatAPlayerHasBeenThroughStaysFinished) {
	Game game;
	game.makeTeam();
	const auto rows = [&] { return game.ask("/player/userInfo.html")["data"]["userTutorials"]; };
	ASSERT_EQ(rows().items().size(), 28u);
	const std::string first = std::to_string(rows()[0]["id"].integer()),
					  third = std::to_string(rows()[2]["id"].integer());
	EXPECT_TRUE(game.ask("/tutorial/finishTutorial.html", {{"ids[0]", first}})["success"].flag());
	EXPECT_TRUE(game.ask("/tutorial/finishTutorial.html", {{"ids[0]", first}, {"ids[1]", third}})["success"].flag());
	for (std::size_t i = 0; i < 4; ++i) EXPECT_EQ(rows()[i]["finished"].flag(), i == 0 || i == 2) << i;
}

} // namespace

#include "game/app/Navigation.h"

#include <gtest/gtest.h>

namespace {

struct Case {
	std::vector<std::string> before; // the base screens opened so far
	std::string view;
	std::string returnTo;
	std::vector<std::string> after;
	std::string back; // where closing the new screen leads
};

TEST(Navigation, LeadsBackTheWayThePlayerCame) {
	const Case cases[] = {
		{{}, "team", "", {"welcome", "team"}, "welcome"},
		{{"team"}, "footballerList", "", {"welcome", "team", "footballerList"}, "team"},
		{{"team", "footballerList"}, "team", "", {"welcome", "team"}, "welcome"},
		{{"team"}, "awakeView", "footballerList", {"welcome", "team", "footballerList", "awakeView"}, "footballerList"},
		{{"team", "footballerList"}, "awakeView", "team", {"welcome", "team", "awakeView"}, "team"},
		{{"team", "footballerList"}, "activityView", "welcome", {"welcome", "activityView"}, "welcome"},
		{{"team", "footballerList"}, "welcome", "", {"welcome"}, "welcome"},
		{{"legendMatchChapter", "qiuchangView"}, "legendMatch", "", {"welcome", "legendMatchChapter", "legendMatch"},
			"legendMatchChapter"},
	};
	for (const Case& one : cases) {
		Navigation navigation;
		for (const std::string& view : one.before) navigation.arrive(view);
		navigation.arrive(one.view, one.returnTo);
		EXPECT_EQ(navigation.names(), one.after) << one.view << " returning to " << one.returnTo;
		EXPECT_EQ(navigation.back(), one.back) << one.view << " returning to " << one.returnTo;
	}
}

} // namespace

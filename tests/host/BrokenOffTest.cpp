#include "Campaign.h"
#include "engine/core/Clock.h"

#include <gtest/gtest.h>

using engine::Clock;
using engine::JsonValue;

namespace {

// A player in the middle of a match that would cost them something.
struct BrokenOff : Campaign {
	BrokenOff() {
		Clock::stop({2030, 3, 4, 11}); // a Monday, when the league's qualifier is on
		change([](Player& player) {
			player.user.level = 20;
			player.user.pvpPower = 40;
		});
	}
	~BrokenOff() { Clock::follow(); }

	void closeAndOpen() {
		logIn();
		ask("/player/refreshUserInfo.html");
	}
	std::int64_t rivalry() { return stored()["user"]["pvpPower"].integer(); }
	std::string lastLetter() {
		const JsonValue letters = stored()["userMails"];
		return letters.items().empty() ? "" : letters.items().back()["mailTitle"].text();
	}
	JsonValue home(const std::string& path) { return ask(path)["data"]; }
};

struct ModeCase {
	const char* name;
	JsonValue (*begin)(BrokenOff& game);
	std::int64_t (*opponent)(const JsonValue& begun); // 0 if the request names it
	std::int64_t (*defeats)(BrokenOff& game);
	std::int64_t cost; // in rivalry
};
const ModeCase modes[] = {
	{"ranking", [](BrokenOff& game) { return game.ask("/ranking/matching.html"); },
		[](const JsonValue& begun) { return begun["data"]["opponentUser"]["userId"].integer(); },
		[](BrokenOff& game) { return game.home("/ranking/rankingHome.html")["userRank"]["lostCount"].integer(); }, 10},
	{"arena",
		[](BrokenOff& game) {
			const JsonValue first = game.home("/arena/arenaHome.html")["opponentUserWithArenas"][0]["userId"];
			return game.ask("/arena/startArenaMatch.html", {{"opponentUserId", std::to_string(first.integer())}});
		},
		[](const JsonValue&) { return std::int64_t(0); },
		[](BrokenOff& game) {
			return game.home("/arena/arenaHome.html")["userArenaWithRanking"]["lostCount"].integer();
		},
		10},
	{"league",
		[](BrokenOff& game) {
			const JsonValue next = game.home("/league/leagueHome.html")["opponent"]["userId"];
			return game.ask("/league/startMatch.html", {{"opponentUserId", std::to_string(next.integer())}});
		},
		[](const JsonValue& begun) { return begun["data"]["opponentUser"]["userId"].integer(); },
		[](BrokenOff& game) { return game.home("/league/leagueHome.html")["userLeague"]["matchIndex"].integer() - 1; },
		0},
	{"tower", [](BrokenOff& game) { return game.ask("/endless/startEndless.html"); },
		[](const JsonValue& begun) { return begun["data"]["endlessTollgateId"].integer(); },
		[](BrokenOff& game) {
			return std::int64_t(game.home("/endless/endlessHome.html")["userEndless"]["matchLose"].flag());
		},
		0},
};

TEST(HostBrokenOffMatch, IsForgivenOnceAndThenGivenUp) {
	for (const ModeCase& mode : modes) {
		SCOPED_TRACE(mode.name);
		BrokenOff game;
		const std::int64_t before = game.rivalry();
		const auto tries = [&] {
			return game.home("/arena/arenaHome.html")["userArenaWithRanking"]["challengeTimes"].integer();
		};
		const std::int64_t triesBefore = tries();
		const JsonValue first = mode.begin(game);
		ASSERT_TRUE(first["success"].flag()) << first["message"].text();
		game.ask("/player/refreshUserInfo.html"); // midnight, or back from the background: the match goes on
		EXPECT_EQ(game.rivalry(), before - mode.cost);
		EXPECT_EQ(game.lastLetter(), "");

		game.closeAndOpen();
		game.closeAndOpen(); // without trying again in between
		EXPECT_EQ(game.lastLetter(), "An unfinished match");
		EXPECT_EQ(game.rivalry(), before);
		EXPECT_EQ(mode.defeats(game), 0);
		EXPECT_EQ(tries(), triesBefore);

		const JsonValue second = mode.begin(game);
		ASSERT_TRUE(second["success"].flag()) << second["message"].text();
		EXPECT_EQ(mode.opponent(second), mode.opponent(first));
		game.closeAndOpen();
		EXPECT_EQ(game.lastLetter(), "A match given up");
		EXPECT_EQ(game.rivalry(), before - mode.cost);
		EXPECT_EQ(mode.defeats(game), 1);
		game.closeAndOpen();
		EXPECT_EQ(mode.defeats(game), 1);
	}
}

TEST(HostBrokenOffMatch, OfTheCampaignIsPaidOnce) {
	BrokenOff game;
	const auto energy = [&] { return game.stored()["user"]["pvePower"].integer(); };
	const auto plays = [&] { return game.tollgate(50101)["todayPlayTimes"].integer(); };
	const std::int64_t before = energy();
	game.start(50101);
	game.closeAndOpen();
	EXPECT_EQ(energy(), before);
	EXPECT_EQ(plays(), 0);
	game.start(50101);
	game.closeAndOpen();
	EXPECT_EQ(energy(), before - 6);
	EXPECT_EQ(plays(), 1);
}

TEST(HostBrokenOffMatch, IsNotBegunOnceMoreByThePressThatBeganIt) {
	BrokenOff game;
	const auto begin = [&] {
		return game.ask("/ranking/matching.html", {}, "7")["data"]["userRankRecordId"].integer();
	};
	const std::int64_t first = begin();
	EXPECT_EQ(begin(), first) << "no answer had come";
	game.closeAndOpen();
	EXPECT_NE(begin(), first);
}

TEST(HostBrokenOffMatch, ComesBeforeAnyOther) {
	for (const bool atMidnight : {false, true}) {
		BrokenOff game;
		const auto begin = [&](std::int64_t opponent) {
			return game.ask("/arena/startArenaMatch.html", {{"opponentUserId", std::to_string(opponent)}})["success"]
				.flag();
		};
		const JsonValue offered = game.home("/arena/arenaHome.html")["opponentUserWithArenas"];
		const std::int64_t one = offered[0]["userId"].integer(), other = offered[1]["userId"].integer();
		EXPECT_TRUE(begin(other));
		game.closeAndOpen();
		EXPECT_FALSE(begin(one));
		game.change([](Player& player) { player.user.gameCoin = 10'000; });
		if (atMidnight)
			Clock::stop({2030, 3, 5, 0, 1}); // the new day's rivals aren't drawn yet
		else
			EXPECT_FALSE(game.ask("/arena/changeMatchGroup.html")["success"].flag()) << "new ones would have to wait";
		EXPECT_TRUE(begin(other));
	}
}

} // namespace

#include "Game.h"
#include "engine/core/Clock.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/data/competition/UserLeagueView.h"

#include <gtest/gtest.h>

#include <set>

using engine::Clock;
using engine::JsonValue;

namespace {

struct HostLeague : testing::Test {
	Game game;

	HostLeague() {
		Clock::stop({2030, 3, 4, 11}); // a Monday
		game.makeTeam();
	}
	~HostLeague() override { Clock::follow(); }

	JsonValue home() { return game.ask("/league/leagueHome.html")["data"]; }
	static std::vector<UserLeagueView> groups(const JsonValue& home) {
		return home["groups"].to<std::vector<UserLeagueView>>();
	}
	JsonValue start(std::int64_t opponent) {
		return game.ask("/league/startMatch.html", {{"opponentUserId", std::to_string(opponent)}});
	}
	JsonValue finish(const JsonValue& match, int goals, int conceded) {
		const std::string record = std::to_string(match["data"]["userLeagueRecordId"].integer());
		const std::string mine = std::to_string(goals), theirs = std::to_string(conceded);
		return game.ask("/league/finishMatch.html",
			{{"userLeagueRecordId", record}, {"challengeScore", mine}, {"opponentScore", theirs},
				{"finishType", "NORMAL"},
				{"code", EncodeUtil::encode(record + "_" + mine + "_" + theirs + "_NORMAL")}});
	}
	void winQualifier() {
		for (int match = 0; match < 10; ++match) finish(start(home()["opponent"]["userId"].integer()), 5, 0);
	}
	JsonValue bet(std::int32_t group, std::int64_t team, int stake) {
		return game.ask("/league/bet.html",
			{{"subGroup", std::to_string(group)}, {"targetUserId", std::to_string(team)},
				{"betConfigId", std::to_string(stake)}});
	}
	std::int64_t prizes() { // that have come by mail
		std::int64_t letters = 0;
		game.change([&](Player&) {
			letters = engine::Database::current().scalar(
				"select count(*) from UserMail where rewardId between 7701 and 7706");
		});
		return letters;
	}
	std::int64_t coins() {
		std::int64_t coins = 0;
		game.change([&](Player& player) { coins = player.user.gameCoin; });
		return coins;
	}
};

TEST_F(HostLeague, AMatchCountsOnceAndOnlyTheNextOpponentPlays) {
	const JsonValue first = home();
	const std::int64_t opponent = first["opponent"]["userId"].integer();
	EXPECT_EQ(first["leaguePhaseRanks"].items().size(), 64u);
	EXPECT_EQ(first["userLeague"]["matchIndex"].integer(), 1);
	EXPECT_FALSE(start(opponent + 1)["success"].flag());

	game.change([&](Player& player) {
		EXPECT_LT(first["opponent"]["totalFightCapacity"].integer(), player.user.totalFightCapacity * 7 / 10)
			<< "a new team begins with somebody whom it can beat";
	});
	const JsonValue match = start(opponent);
	EXPECT_EQ(
		match["data"]["opponentUser"]["fightCapacity"].integer(), first["opponent"]["totalFightCapacity"].integer())
		<< "as strong as he was shown";
	const JsonValue end = finish(match, 3, 1)["data"];
	EXPECT_EQ(end["increaseIntegral"].integer(), 3);
	EXPECT_EQ(end["changeResult"]["update"]["userLeagueRecords"][0]["starLevel"].integer(), 2);
	EXPECT_EQ(end["leagueHomeResponseData"]["userLeague"]["integral"].integer(), 3);
	EXPECT_EQ(finish(match, 3, 1)["data"]["increaseIntegral"].integer(), 3);
	EXPECT_EQ(home()["userLeague"]["matchIndex"].integer(), 2);
	EXPECT_FALSE(start(opponent)["success"].flag());
	Clock::setLocalTime({2030, 3, 4, 22});
	EXPECT_FALSE(start(home()["opponent"]["userId"].integer())["success"].flag());
}

// A phase looks the same each time it is looked at, and holds the teams that got through the last one.
TEST_F(HostLeague, ASeasonLeadsFromSixtyFourTeamsToAChampion) {
	winQualifier();
	const JsonValue qualifier = home();
	EXPECT_EQ(qualifier["userLeague"]["integral"].integer(), 30);
	std::set<std::int64_t> before;
	for (const JsonValue& row : qualifier["leaguePhaseRanks"].items()) before.insert(row["userId"].integer());
	const std::size_t sizes[] = {32, 16, 8, 4, 4, 4};
	for (int day = 0; day < 6; ++day) {
		SCOPED_TRACE(day);
		Clock::setLocalTime({2030, 3, 4 + day, 22});
		const JsonValue evening = home();
		const auto teams = groups(evening);
		ASSERT_EQ(teams.size(), sizes[day]);
		std::set<std::int64_t> now;
		for (const UserLeagueView& team : teams) {
			EXPECT_TRUE(before.contains(team.userId));
			EXPECT_EQ(team.matchIndex, day < 5 ? 1 : 4);
			now.insert(team.userId);
		}
		EXPECT_EQ(now.size(), teams.size());
		before = now;
		EXPECT_EQ(engine::toJson(teams), engine::toJson(groups(home())));
	}
}

TEST_F(HostLeague, AWonBetPaysWhatWasPromisedOnce) {
	game.change([](Player& player) { player.user.totalFightCapacity = 22'000; });
	home();
	Clock::setLocalTime({2030, 3, 5, 22});
	game.change([](Player& player) { player.user.gameCoin = 100'000; });
	const auto teams = groups(home());
	ASSERT_EQ(teams.size(), 16u);
	std::int64_t own = 0;
	game.change([&](Player& player) { own = player.id; });
	for (std::size_t pair = 0; pair < teams.size(); pair += 2) {
		if (teams[pair].userId == own || teams[pair + 1].userId == own) continue;
		EXPECT_EQ(bet(std::int32_t(pair / 2), teams[pair].userId, 7)["message"].text(), "");
	}
	EXPECT_FALSE(bet(0, teams[1].userId, 7)["success"].flag()) << "one bet a pair";
	EXPECT_FALSE(bet(1, teams[0].userId, 7)["success"].flag()) << "another pair's team";
	const std::int64_t rest = coins();

	Clock::setLocalTime({2030, 3, 6, 20});
	const auto played = groups(home());
	std::int64_t promised = 0;
	for (std::size_t pair = 0; pair < played.size(); pair += 2) {
		const JsonValue odds = game.ask("/league/listUserLeagueWithOdds.html",
			{{"leagueId", "1"}, {"phase", "GROUP16"}, {"subGroup", std::to_string(pair / 2)}});
		for (const std::size_t team : {pair, pair + 1})
			EXPECT_GT(odds["data"][std::to_string(played[team].userId)]["odds"].to<float>(), 1)
				<< "more than was staked";
		if (!played[pair].isWinToUser(played[pair + 1]) || played[pair].userId == own || played[pair + 1].userId == own)
			continue;
		promised += std::int64_t(odds["data"][std::to_string(played[pair].userId)]["odds"].to<float>() * 3000 + 0.01);
	}
	EXPECT_GT(promised, 0);
	EXPECT_EQ(coins(), rest + promised);
	home();
	EXPECT_EQ(coins(), rest + promised);
	EXPECT_FALSE(bet(0, teams[1].userId, 7)["success"].flag()) << "the matches are on";
}

// The clock may jump over everything, even while a match runs, and a newer version bring the dates of another season.
TEST_F(HostLeague, WhatIsLeftOfASeasonIsSettledBeforeTheNext) {
	winQualifier();
	Clock::setLocalTime({2030, 3, 4, 22});
	game.change([](Player& player) { player.user.gameCoin = 100'000; });
	std::int64_t own = 0;
	game.change([&](Player& player) { own = player.id; });
	for (std::int32_t group = 0; group < 8; ++group) {
		const auto teams = groups(home());
		const bool plays = std::ranges::any_of(
			teams, [&](const UserLeagueView& team) { return team.subGroup == group && team.userId == own; });
		bet(group, plays ? own : teams[std::size_t(group) * 4].userId, 4);
	}
	Clock::setLocalTime({2030, 3, 5, 20, 50});
	const auto teams = groups(home());
	const auto mine = std::ranges::find(teams, own, &UserLeagueView::userId);
	ASSERT_NE(mine, teams.end());
	const auto rival = std::ranges::find_if(
		teams, [&](const UserLeagueView& team) { return team.subGroup == mine->subGroup && team.userId != own; });
	const JsonValue match = start(rival->userId);
	const std::int64_t rest = coins();

	const NewerVersion newer("update GameData set freeTiwuCount=3");
	game.restartHost();
	Clock::setLocalTime({2030, 3, 20, 12});
	const JsonValue late = finish(match, 4, 0)["data"];
	EXPECT_TRUE(late["tooLate"].flag());
	EXPECT_EQ(late["increaseIntegral"].integer(), 0);
	EXPECT_GT(coins(), rest);
	EXPECT_EQ(prizes(), 1);
	EXPECT_EQ(home()["leaguePhaseRanks"].items().size(), 64u);
}

// An empty battery: the clock begins in 2000, and is put right soon after.
TEST_F(HostLeague, ASeasonThatTheClockLeavesForAWhileIsPaidAtItsEnd) {
	winQualifier();
	Clock::setLocalTime({2000, 1, 1});
	home();
	Clock::setLocalTime({2030, 3, 4, 12});
	winQualifier();
	EXPECT_EQ(prizes(), 0);
	Clock::setLocalTime({2030, 3, 11, 12});
	home();
	EXPECT_EQ(prizes(), 1);

	winQualifier();
	Clock::setLocalTime({2000, 1, 1});
	home();
	Clock::setLocalTime({2030, 3, 19});
	home();
	EXPECT_EQ(prizes(), 2) << "it is over by now";
}

} // namespace

#include "Game.h"
#include "engine/core/Clock.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/data/competition/UserRank.h"
#include "host/Ladder.h"

#include <gtest/gtest.h>

using engine::Clock;
using engine::JsonValue;

namespace {

struct HostRanking : testing::Test {
	Game game;

	HostRanking() {
		Clock::stop({2030, 3, 4, 9});
		game.makeTeam();
		game.change([](Player& player) { player.user.level = 20; });
	}
	~HostRanking() override { Clock::follow(); }

	void stand(const UserRank& standing) {
		game.change([&](Player& player) { keepStanding(player, standing); });
	}
	UserRank standing() {
		UserRank now;
		game.change([&](Player& player) { now = standingOf(player); });
		return now;
	}
	JsonValue home() { return game.ask("/ranking/rankingHome.html")["data"]; }
	static std::string recordOf(const JsonValue& match) {
		return std::to_string(match["data"]["userRankRecordId"].integer());
	}
	JsonValue finish(const std::string& record, int goals, int conceded) {
		const std::string mine = std::to_string(goals), theirs = std::to_string(conceded);
		return game.ask("/ranking/matchFinish.html",
			{{"userRankRecordId", record}, {"challengeScore", mine}, {"opponentScore", theirs},
				{"finishType", "NORMAL"},
				{"code", EncodeUtil::encode(record + "_" + mine + "_" + theirs + "_NORMAL")}});
	}
	std::string begin() { return recordOf(game.ask("/ranking/matching.html")); }
	JsonValue attacks() { return game.ask("/player/userInfo.html")["data"]["attackUserRankRecords"]; }
};

TEST_F(HostRanking, MatchesLeadUpAndDownWithinASectionAndASeriesOutOfIt) {
	struct {
		const char* what;
		std::int32_t grade;
		std::int64_t points;
		const char* matches;
		std::int32_t newGrade;
		std::int64_t newPoints;
	} const cases[] = {
		{"a win", 1, 0, "W", 2, 0},
		{"a defeat", 8, 0, "L", 7, 0},
		{"a defeat in the first grade of a section", 6, 0, "LL", 6, 0},
		{"two wins for promotion", 5, 0, "WW", 6, 0},
		{"the third match decides", 10, 0, "WLW", 11, 0},
		{"no promotion", 10, 0, "LWL", 9, 0},
		{"the series goes on", 45, 0, "WL", 45, 0},
		{"points at the top", 50, 0, "WWL", 50, 30},
		{"out of the top", 50, 5, "LL", 49, 0},
	};
	for (const auto& matches : cases) {
		SCOPED_TRACE(matches.what);
		game.change([&](Player&) {
			UserRank standing;
			standing.grade = matches.grade;
			standing.rankScore = matches.points;
			for (const char result : std::string(matches.matches)) countMatch(standing, result == 'W');
			EXPECT_EQ(standing.grade, matches.newGrade);
			EXPECT_EQ(standing.rankScore, matches.newPoints);
		});
	}
}

TEST_F(HostRanking, AMatchCountsOnceAndADrawIsNoWin) {
	game.change([](Player& player) {
		player.user.gameCoin = 0;
		player.user.fanLevel = 20; // who bring a fifth more
	});
	const std::string won = begin();
	const JsonValue end = finish(won, 2, 1)["data"];
	EXPECT_EQ(end["userRankRecord"]["challengeAfterGrade"].integer(), 2);
	const std::int64_t coins = end["rewardResult"]["coin"].integer();
	EXPECT_GT(coins, 0);
	game.change([&](Player& player) { EXPECT_EQ(player.user.gameCoin, coins) << "all that he gets is told"; });
	EXPECT_EQ(finish(won, 2, 1)["data"]["userRankRecord"]["challengeAfterGrade"].integer(), 2);
	EXPECT_EQ(standing().winCount, 1);

	finish(begin(), 1, 1);
	EXPECT_EQ(standing().grade, 1);
	EXPECT_EQ(standing().lostCount, 1);

	const std::string given = begin();
	for (int time = 0; time < 2; ++time)
		EXPECT_TRUE(game.ask("/ranking/surrenderMatch.html", {{"userRankRecordId", given}})["success"].flag());
	EXPECT_EQ(standing().lostCount, 2);
	EXPECT_EQ(finish(given, 5, 0)["data"]["userRankRecord"]["challengeAfterGrade"].integer(), 1) << "it is over";

	game.change([](Player& player) { player.user.pvpPower = 9; });
	EXPECT_EQ(game.ask("/ranking/matching.html")["code"].integer(), VHResponse::CODE_FAILED_PVP_POWER_NOT_ENOUGH);
}

TEST_F(HostRanking, YesterdaysGradePaysOnce) {
	const auto receive = [&] { return game.ask("/ranking/receiveRankingReward.html")["success"].flag(); };
	EXPECT_FALSE(receive());
	finish(begin(), 2, 0);
	EXPECT_FALSE(receive());
	Clock::setLocalTime({2030, 3, 5, 9});
	EXPECT_EQ(home()["userRank"]["lastdayGrade"].integer(), 2);
	EXPECT_TRUE(receive());
	EXPECT_FALSE(receive());
	Clock::setLocalTime({2030, 3, 9, 9});
	EXPECT_TRUE(receive());
}

TEST_F(HostRanking, ThePlayerStandsOnTheLadderAmongAllOthers) {
	EXPECT_EQ(home()["rankIndex"].integer(), 0) << "he hasn't played yet";
	UserRank king;
	king.grade = 50;
	king.rankScore = 355;
	king.winCount = 1;
	stand(king);
	EXPECT_EQ(home()["rankIndex"].integer(), 2);
	finish(begin(), 1, 0);
	const JsonValue best = home();
	EXPECT_EQ(best["rankIndex"].integer(), 1);
	EXPECT_TRUE(best["userRank"]["todayRankKing"].flag());
	EXPECT_EQ(best["topRanks"][0]["teamName"].text(), "River Rovers");
	EXPECT_FALSE(best["topRanks"][1]["todayRankKing"].flag()) << "there is one king";
}

TEST_F(HostRanking, AttacksCostNothingAndCanBePaidBackOnce) {
	UserRank standing;
	standing.grade = 45; // the strongest come
	stand(standing);
	home();
	EXPECT_EQ(attacks().items().size(), 0u);
	Clock::setLocalTime({2030, 3, 5, 9});
	home();
	home();
	EXPECT_EQ(attacks().items().size(), 3u);
	Clock::setLocalTime({2030, 4, 5, 9});
	home();
	EXPECT_EQ(attacks().items().size(), 13u);
	EXPECT_EQ(this->standing().grade, 45);

	const auto revenge = [&](const std::string& record) {
		return game.ask("/ranking/revenge.html", {{"revengeRankRecordId", record}});
	};
	const auto statusOf = [&](const std::string& record) {
		const JsonValue all = attacks();
		for (const JsonValue& row : all.items())
			if (std::to_string(row["id"].integer()) == record) return row["status"].text();
		return std::string();
	};
	std::vector<std::string> lost;
	const JsonValue all = attacks();
	for (const JsonValue& row : all.items())
		if (row["challengeScore"].integer() > row["opponentScore"].integer())
			lost.push_back(std::to_string(row["id"].integer()));
	ASSERT_GE(lost.size(), 2u);
	const JsonValue match = revenge(lost[0]);
	ASSERT_TRUE(match["success"].flag());
	EXPECT_EQ(statusOf(lost[0]), "REVENGING");
	finish(recordOf(match), 1, 0);
	EXPECT_EQ(statusOf(lost[0]), "REVENGE_SUCCESS");
	EXPECT_FALSE(revenge(lost[0])["success"].flag());

	revenge(lost[1]);
	begin(); // another match in its place
	EXPECT_EQ(statusOf(lost[1]), "REVENGE_FAILD");
}

TEST_F(HostRanking, TheTablesTellHowFarThePlayerHasCome) {
	const auto own = [&](const char* type) { return game.ask("/dataRanking/top100.html", {{"type", type}})["data"]; };
	const JsonValue first = own("FIGHT_CAPACITY");
	EXPECT_EQ(first["pvpUserWithDataRankingList"].items().size(), 100u);
	EXPECT_GT(first["leftRefreshMilliseconds"].integer(), 0);
	const std::int64_t place = first["myDataRankingInfo"]["ranking"].integer();
	EXPECT_GT(place, 100);
	EXPECT_EQ(first["myDataRankingInfo"]["lastRanking"].integer(), 0);
	Clock::setLocalTime({2030, 3, 5, 9});
	game.change([](Player& player) { player.user.totalFightCapacity = 1'000'000; });
	const JsonValue next = own("FIGHT_CAPACITY")["myDataRankingInfo"];
	EXPECT_EQ(next["ranking"].integer(), 1);
	EXPECT_EQ(next["lastRanking"].integer(), place);
	EXPECT_FALSE(game.ask("/dataRanking/top100.html", {{"type", "AGE"}})["success"].flag());
}

} // namespace

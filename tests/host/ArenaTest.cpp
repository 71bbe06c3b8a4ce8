#include "Campaign.h"
#include "engine/core/Clock.h"
#include "game/data/competition/UserArenaRecord.h"
#include "game/data/rules/ArenaPoints.h"

#include <gtest/gtest.h>

#include <set>

using engine::Clock;
using engine::JsonValue;

namespace {

struct HostArena : testing::Test {
	Campaign game;

	HostArena() {
		Clock::stop({2030, 3, 4, 9}); // a Monday
		game.makeTeam();
		game.change([](Player& player) { player.user.level = 20; });
		refill();
	}
	~HostArena() override { Clock::follow(); }

	void refill() {
		game.change([](Player& player) { player.user.pvpPower = 120; });
	}
	JsonValue ask(const std::string& path, std::multimap<std::string, std::string> fields = {}) {
		return game.ask("/arena/" + path + ".html", std::move(fields));
	}
	JsonValue home() { return ask("arenaHome", {{"maxAttackUserArenaRecordId", "0"}})["data"]; }
	JsonValue begin(std::int64_t opponent) {
		return ask("startArenaMatch", {{"opponentUserId", std::to_string(opponent)}});
	}
	JsonValue finish(const JsonValue& started, int goals, int conceded) {
		const std::string record = std::to_string(started["data"]["userArenaRecordId"].integer()),
						  mine = std::to_string(goals), theirs = std::to_string(conceded);
		return ask("arenaMatchFinish",
			{{"userArenaRecordId", record}, {"challengeScore", mine}, {"opponentScore", theirs},
				{"finishType", "NORMAL"},
				{"code", EncodeUtil::encode(record + "_" + mine + "_" + theirs + "_NORMAL")}})["data"];
	}
	JsonValue beat(const JsonValue& opponent) { return finish(begin(opponent["userId"].integer()), 2, 0); }
	void winGroup() {
		for (int round = 1; round <= 5; ++round) {
			const JsonValue end = beat(home()["opponentUserWithArenas"][0]);
			ASSERT_TRUE(end["groupMatch"].flag());
			ASSERT_FALSE(end["groupWinMessage"].text().empty());
		}
	}
};

TEST_F(HostArena, PointsFollowThePlacesOfBoth) {
	struct Case {
		int mine, opponents, win, loss;
	};
	for (const auto& [mine, opponents, win, loss] :
		{Case{50, 10, 30, -10}, Case{10, 15, 18, -30}, Case{10, 40, 10, -30}, Case{20, 20, 30, -20}}) {
		EXPECT_EQ(ArenaPoints::ofWin(mine, opponents), win) << mine << " " << opponents;
		EXPECT_EQ(ArenaPoints::ofLoss(mine, opponents), loss) << mine << " " << opponents;
	}
}

TEST_F(HostArena, FiveRoundsLeadIntoTheMeleeWhichPaysWhatWasPromised) {
	winGroup();
	EXPECT_FALSE(begin(home()["opponentUserWithArenas"][0]["userId"].integer())["success"].flag()) << "five a day";
	Clock::setLocalTime({2030, 3, 5, 9});
	refill();
	const JsonValue before = home();
	EXPECT_TRUE(before["userArenaWithRanking"]["groupFivePass"].flag());
	const JsonValue opponent = before["opponentUserWithArenas"][4];
	const std::int64_t place = before["userArenaWithRanking"]["ranking"].integer();
	const JsonValue record = beat(opponent)["userArenaRecord"];
	EXPECT_EQ(
		record["challengeAfterIntegral"].integer(), ArenaPoints::ofWin(place, opponent["arenaRanking"].integer()));
	EXPECT_LT(record["challengeAfterRank"].integer(), place);
	const JsonValue after = home()["userArenaWithRanking"];
	EXPECT_EQ(after["ranking"].integer(), record["challengeAfterRank"].integer());
	EXPECT_EQ(after["integral"].integer(), record["challengeAfterIntegral"].integer());
	for (int match = 0; match < 3; ++match)
		finish(begin(home()["opponentUserWithArenas"][0]["userId"].integer()), 0, 1);
	EXPECT_GE(home()["userArenaWithRanking"]["integral"].integer(), 0);
}

TEST_F(HostArena, OnlyOfferedTeamsPlayAndMatchesCost) {
	EXPECT_FALSE(begin(900'600)["success"].flag());
	const std::int64_t offered = home()["opponentUserWithArenas"][0]["userId"].integer();
	EXPECT_EQ(begin(offered)["data"]["changeResult"]["user"]["pvpPower"].integer(), 110);
	game.change([](Player& player) { player.user.pvpPower = 5; });
	EXPECT_EQ(begin(offered)["code"].integer(), VHResponse::CODE_FAILED_PVP_POWER_NOT_ENOUGH);
	const auto change = [&](std::int64_t coins) {
		game.change([&](Player& player) { player.user.gameCoin = coins; });
		return ask("changeMatchGroup")["success"].flag();
	};
	std::set<std::int64_t> met;
	const auto meet = [&] {
		const JsonValue page = home();
		for (const JsonValue& rival : page["opponentUserWithArenas"].items()) met.insert(rival["userId"].integer());
	};
	meet();
	EXPECT_FALSE(change(1999));
	EXPECT_TRUE(change(2000));
	meet();
	EXPECT_EQ(met.size(), 8) << "all four are new";
	refill();
	while (ask("buyArenaChance", {{"times", "1"}})["success"].flag()) {
	}
	while (begin(home()["opponentUserWithArenas"][0]["userId"].integer())["success"].flag()) {
	}
	EXPECT_FALSE(change(2000)) << "tomorrow there is another group anyway";
}

TEST_F(HostArena, ASeasonEndsWithTheWeekAndPaysOnce) {
	winGroup();
	Clock::setLocalTime({2030, 3, 10, 23, 59});
	refill();
	const JsonValue late = begin(home()["opponentUserWithArenas"][0]["userId"].integer());
	Clock::setLocalTime({2030, 3, 11, 0, 5});
	const JsonValue end = finish(late, 3, 0)["userArenaRecord"];
	EXPECT_EQ(end["challengeAfterIntegral"].integer(), 0) << "the season was over";
	const JsonValue next = home();
	EXPECT_FALSE(next["userArenaWithRanking"]["groupOnePass"].flag());
	EXPECT_EQ(next["arenaReward"]["arenaRanking"].integer(), 600);
	const std::int64_t coins = game.stored()["user"]["gameCoin"].integer();
	EXPECT_EQ(ask("receiveArenaReward")["data"]["user"]["gameCoin"].integer(), coins + 3000);
	EXPECT_FALSE(ask("receiveArenaReward")["success"].flag());
	EXPECT_EQ(ask("lastRank")["data"]["pvpUserWithArenaList"][0]["arenaRanking"].integer(), 1);
	Clock::setLocalTime({2030, 3, 18, 0, 5});
	home();
	const JsonValue stored = game.stored();
	for (const JsonValue& letter : stored["userMails"].items())
		EXPECT_NE(letter["mailTitle"].text(), "Your reward") << "what was fetched doesn't come by mail, too";
}

TEST_F(HostArena, WhomThePlayerHasBeatenComesBackForRevenge) {
	winGroup();
	Clock::setLocalTime({2030, 3, 5, 9});
	refill();
	const JsonValue beaten = home()["opponentUserWithArenas"][4];
	beat(beaten);
	Clock::setLocalTime({2030, 3, 5, 23});
	home();
	std::vector<std::int64_t> avengers;
	const JsonValue stored = game.stored();
	for (const JsonValue& record : stored["attackUserArenaRecords"].items())
		if (record["type"].text() == UserArenaRecord::TYPE_REVENGE)
			avengers.push_back(record["challengeUserId"].integer());
	EXPECT_EQ(avengers, std::vector{beaten["userId"].integer()});
}

TEST_F(HostArena, WhoeverAttackedCanBePaidBackOnce) {
	winGroup();
	home(); // the count of attacks begins
	Clock::setLocalTime({2030, 3, 9, 20});
	refill();
	home();
	const JsonValue stored = game.stored();
	std::int64_t lost = 0;
	for (const JsonValue& record : stored["attackUserArenaRecords"].items())
		if (record["challengeScore"].integer() > record["opponentScore"].integer() &&
			record["type"].text() == "CHALLENGE")
			lost = record["id"].integer();
	ASSERT_NE(lost, 0);
	const std::multimap<std::string, std::string> which{{"revengeArenaRecordId", std::to_string(lost)}};
	const JsonValue started = ask("revenge", which);
	EXPECT_EQ(started["data"]["opponentFootballers"].items().size(), 11u);
	finish(started, 1, 0);
	EXPECT_FALSE(ask("revenge", which)["success"].flag());
}

} // namespace

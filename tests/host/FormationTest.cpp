#include "Game.h"

#include "game/data/squad/UserFootballer.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

#include <algorithm>

using engine::JsonValue;

namespace {

// The eleven of a new team, in line-up order, and a reserve for each line but the goalkeeper's.
struct HostFormation : testing::Test {
	Game game;
	std::vector<std::int64_t> starters = std::vector<std::int64_t>(11);
	std::map<std::int64_t, std::int64_t> reserves; // by card

	HostFormation() {
		game.makeTeam();
		for (const JsonValue& one : footballers())
			if (one["status"].text() == "ACTIVATE")
				starters[std::size_t(one["teamIndex"].integer())] = one["id"].integer();
			else
				reserves[one["footballerCardId"].integer()] = one["id"].integer();
	}
	std::vector<JsonValue> footballers() {
		const JsonValue info = game.ask("/player/userInfo.html")["data"];
		return {info["userFootballers"].items().begin(), info["userFootballers"].items().end()};
	}
	JsonValue send(int formation, const std::vector<std::int64_t>& ids) {
		std::multimap<std::string, std::string> form{{"formationId", std::to_string(formation)}};
		for (std::size_t i = 0; i < ids.size(); ++i) {
			const std::string detail = "details[" + std::to_string(i) + "].";
			form.emplace(detail + "userFootballerId", std::to_string(ids[i]));
			form.emplace(detail + "teamIndex", std::to_string(i));
		}
		return game.ask("/player/changeFormation.html", form);
	}
};

TEST_F(HostFormation, TheNamedElevenStartAndTheOthersSitOnTheBench) {
	const JsonValue before = game.ask("/player/userInfo.html")["data"]["user"];
	starters[2] = reserves.at(13006);
	const JsonValue answer = send(1, starters);
	ASSERT_TRUE(answer["success"].flag()) << answer["message"].text();
	const JsonValue& user = answer["data"]["user"];
	EXPECT_EQ(user["version"].integer(), before["version"].integer() + 11);
	EXPECT_NE(user["totalFightCapacity"].integer(), before["totalFightCapacity"].integer());
	for (const JsonValue& one : footballers()) {
		const auto place = std::ranges::find(starters, one["id"].integer()) - starters.begin();
		EXPECT_EQ(one["status"].text(), place < 11 ? "ACTIVATE" : "NORMAL");
		EXPECT_EQ(one["teamIndex"].integer(), place < 11 ? place : 0);
	}
}

TEST_F(HostFormation, OneFootballerOnLoanStaysAndElevenStillPlayWhenTheOthersGoHome) {
	const std::int64_t forward = 11056, midfielder = 12051, defender = 13051;
	const auto keep = [&](std::int64_t id) {
		return game.ask("/player/selectForeignAid.html", {{"ufbId", std::to_string(id)}})["success"].flag();
	};
	EXPECT_FALSE(keep(starters[2])) << "he isn't on loan";
	const std::int64_t formerForward = starters[9];
	starters[2] = reserves.at(defender);
	starters[5] = reserves.at(midfielder);
	starters[9] = reserves.at(forward);
	ASSERT_TRUE(send(1, starters)["success"].flag());
	EXPECT_TRUE(game.ask("/footballer/sell.html",
						{{"userFootballerIds[0]", std::to_string(formerForward)},
							{"userFootballerIds[1]", std::to_string(reserves.at(11003))}})["success"]
					.flag());
	const std::size_t before = footballers().size();
	const auto purse = [&] {
		const JsonValue user = game.ask("/player/userInfo.html")["data"]["user"];
		return std::pair(user["spirit"].integer(), user["gameCoin"].integer());
	};
	game.change([](Player& player) { player.user.spirit = 1000; });
	const auto beforeGrowth = purse();
	for (const std::int64_t loaned : {forward, defender})
		EXPECT_TRUE(game.ask("/train/updateFootballerByDouzhi.html",
							{{"updateUserFootballerId", std::to_string(reserves.at(loaned))},
								{"increaseLevel", "2"}})["success"]
						.flag());
	EXPECT_NE(purse(), beforeGrowth);

	EXPECT_TRUE(keep(reserves.at(defender)));
	EXPECT_EQ(purse(), beforeGrowth) << "what they have learned here stays with the club";
	EXPECT_TRUE(keep(reserves.at(defender))) << "the first answer was lost";
	const auto after = footballers();
	EXPECT_EQ(after.size(), before - 1) << "two went home, and a forward came, since no other was left";
	std::map<std::int64_t, std::int64_t> team; // cards by place
	for (const JsonValue& one : after) {
		EXPECT_FALSE(one["foreignAid"].flag());
		if (one["status"].text() == "ACTIVATE") team[one["teamIndex"].integer()] = one["footballerCardId"].integer();
	}
	EXPECT_EQ(team.size(), 11u);
	EXPECT_EQ(team[2], defender);
	EXPECT_NE(team[5], midfielder);
	EXPECT_NE(team[9], forward);
}

TEST_F(HostFormation, ALineUpThatNobodyCouldHaveMadeIsRefused) {
	const auto changed = [&](std::size_t place, std::int64_t id) {
		auto eleven = starters;
		eleven[place] = id;
		return eleven;
	};
	const std::int64_t away = reserves.at(13006);
	game.change([&](Player& player) {
		UserFootballer footballer = ownedFootballer(player, away);
		footballer.status = "TRAIN";
		player.update(footballer);
	});
	const struct {
		const char* what;
		int formation;
		std::vector<std::int64_t> eleven;
	} cases[] = {
		{"a locked formation", 10, starters},
		{"no formation", 99, starters},
		{"a forward in defence", 1, changed(1, reserves.at(11003))},
		{"somebody twice", 1, changed(2, starters[1])},
		{"somebody else's footballer", 1, changed(1, 5)},
		{"somebody who is away", 1, changed(1, away)},
		{"ten", 1, {starters.begin(), starters.end() - 1}},
	};
	for (const auto& [what, formation, eleven] : cases) EXPECT_FALSE(send(formation, eleven)["success"].flag()) << what;
	EXPECT_TRUE(send(1, starters)["success"].flag());
}

} // namespace

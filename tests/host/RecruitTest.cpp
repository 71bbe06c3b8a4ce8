#include "Game.h"

#include "engine/core/Clock.h"
#include "engine/core/Random.h"
#include "game/data/database/BaseDao.h"
#include "game/data/rules/Recruit.h"
#include "game/data/squad/FootballerCard.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

using engine::JsonValue;

namespace {

class HostRecruit : public testing::Test {
protected:
	HostRecruit() {
		engine::Clock::stop(engine::DateTime::parse("2030-03-04 12:00:00"));
		engine::Random::current().seed(7);
		game.makeTeam();
		game.change([](Player& player) { player.user.packageSize = 1000; });
	}
	~HostRecruit() override { engine::Clock::follow(); }

	JsonValue draw(const char* market, const char* times) {
		return game.ask("/recruit/draw.html", {{"marketType", market}, {"times", times}});
	}
	JsonValue freeDraw(const char* market) { return game.ask("/recruit/freeDraw.html", {{"marketType", market}}); }
	void setCash(std::int64_t cash) {
		game.change([=](Player& player) { player.user.cashCoin = cash; });
	}
	bool isOrange(const JsonValue& answer) {
		bool orange = false;
		game.change([&](Player&) {
			orange =
				engine::Database::current().scalar("select qualityType = 'ORANGE' from FootballerCard where id = ?",
					{answer["data"]["footballerCardIds"].items().at(0).text()}) == 1;
		});
		return orange;
	}

	Game game;
};

TEST_F(HostRecruit, TheFreeOneComesBackAfterItsTime) {
	const JsonValue first = freeDraw("PRIMARY")["data"];
	EXPECT_EQ(first["footballerCardIds"].items().size(), 1u);
	EXPECT_EQ(first["changeResult"]["user"]["nextPrimarySecond"].integer(), 4 * 3600);
	EXPECT_FALSE(first["changeResult"]["user"]["canPrimaryRecruit"].flag());
	EXPECT_FALSE(freeDraw("PRIMARY")["success"].flag());
	EXPECT_TRUE(freeDraw("SENIOR")["success"].flag());
	engine::Clock::stop(engine::DateTime::parse("2030-03-04 15:59:00"));
	EXPECT_FALSE(freeDraw("PRIMARY")["success"].flag());
	engine::Clock::stop(engine::DateTime::parse("2030-03-04 16:00:00"));
	EXPECT_TRUE(freeDraw("PRIMARY")["success"].flag());
}

TEST_F(HostRecruit, NobodyComesWithoutMoneyOrRoom) {
	const struct {
		const char *market, *times;
		std::int64_t code;
	} refused[] = {{"SENIOR", "1", 4}, {"PRIMARY", "10", 1}, {"MIDDLE", "10", 1}, {"SENIOR", "100", 1}, {"", "1", 1}};
	game.change([](Player& player) { player.user.gameCoin = player.user.cashCoin = 100; });
	for (const auto& [market, times, code] : refused) EXPECT_EQ(draw(market, times)["code"].integer(), code) << market;

	game.change([](Player& player) {
		player.user.cashCoin = 10000;
		player.user.packageSize = DaoManager::userFootballerDao->count4List() + 9;
	});
	EXPECT_EQ(draw("SENIOR", "10")["code"].integer(), 5);
	EXPECT_EQ(game.ask("/player/userInfo.html")["data"]["user"]["cashCoin"].integer(), 10000);
}

TEST_F(HostRecruit, TheTenthSeniorOneIsOrangeAndEveryThirtiethAfterHim) {
	setCash(100'000);
	freeDraw("SENIOR"); // counts as well
	for (int done = 2; done <= 40; ++done) {
		if (done == 20) draw("SENIOR", "10"); // these don't
		const bool orange = isOrange(draw("SENIOR", "1"));
		EXPECT_TRUE(orange || (done != 10 && done != 40)) << done;
	}
}

TEST_F(HostRecruit, TheFirstOneOfTheLocalScoutsIsABetterGoalkeeper) {
	const std::string card = freeDraw("PRIMARY")["data"]["footballerCardIds"].items().at(0).text();
	game.change([&](Player&) {
		const auto rating = [](const std::string& who) {
			return engine::Database::current().scalar(
				"select fightCapacity from UserFootballer where footballerCardId = " + who);
		};
		EXPECT_GT(rating(card),
			rating("(select footballerCardId from UserFootballer where teamIndex = 0 and status = "
				   "'ACTIVATE')"));
	});
}

TEST_F(HostRecruit, TheFirstFreeOneOfTheOtherScoutsIsSomebodyNewForTheField) {
	game.change([&](Player& player) { // who has every midfielder and forward
		for (const auto& row :
			engine::Database::current().texts("select id from FootballerCard where position in ('MF', 'FW')"))
			newFootballer(player, std::stoll(row[0]));
	});
	for (const char* market : {"MIDDLE", "SENIOR"}) {
		const std::string found = freeDraw(market)["data"]["footballerCardIds"].items().at(0).text();
		game.change([&](Player&) {
			EXPECT_EQ(engine::Database::current().texts(
						  "select position, count(*) from FootballerCard card join UserFootballer on "
						  "footballerCardId = card.id where card.id = " +
						  found),
				(std::vector<std::vector<std::string>>{{"DF", "1"}}))
				<< market;
		});
	}
}

// That many single draws from each market match the odds in its table, and as many in tens keep its promise.
void expectTheOdds(int draws, double tolerance) {
	Game game;
	game.makeTeam();
	engine::Random::current().seed(1);
	game.change([=](Player&) {
		for (const RecruitOdds& odds :
			BaseDao::queryCachObjectWithoutValidate<RecruitOdds>("select * from RecruitOdds")) {
			SCOPED_TRACE(odds.marketType);
			std::map<std::string, int> count;
			for (int i = 0; i < draws; ++i) ++count[drawQualities(odds, 1).front()];
			const std::map<std::string, double> shares{{"WHITE", odds.white}, {"GREEN", odds.green},
				{"BLUE", odds.blue}, {"RED", odds.red}, {"PURPLE", odds.purple}, {"ORANGE", odds.orange}};
			for (const auto& [quality, share] : shares)
				EXPECT_NEAR(100.0 * count[quality] / draws, share, share > 0 ? tolerance : 0) << quality;

			if (odds.sureOfTen != "PURPLE") continue;
			for (int i = 0; i < draws / 10; ++i)
				ASSERT_TRUE(std::ranges::any_of(
					drawQualities(odds, 10), [](const auto& one) { return one == "PURPLE" || one == "ORANGE"; }));
		}
	});
}
TEST(RecruitOdds, AreThoseOfTheTable) {
	expectTheOdds(2'000, 3);
}
TEST(LongRecruitOdds, AreThoseOfTheTable) {
	expectTheOdds(100'000, 0.5);
}

} // namespace

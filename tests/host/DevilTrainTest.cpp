#include "Game.h"

#include "game/data/growth/DevilTrainDao.h"
#include "game/data/growth/UserDevilTrainDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostDevilTrain : public testing::Test {
protected:
	HostDevilTrain() {
		game.makeTeam();
		game.change([this](Player& player) {
			footballer = newFootballer(player, STAR).id;
			player.user.vipLevel = 12;
			player.user.cashCoin = 100'000;
		});
	}
	JsonValue select() {
		return game.ask("/devilTrain/select4Train.html", {{"userFootballerId", std::to_string(footballer)}});
	}
	JsonValue ask(const std::string& what) {
		return game.ask("/devilTrain/" + what + ".html", {{"userDevilTrainId", std::to_string(run().id)}});
	}
	bool does(const std::string& what) { return ask(what)["success"].flag(); }
	UserDevilTrain run() {
		std::vector<UserDevilTrain> all;
		game.change([&](Player&) { all = DaoManager::userDevilTrainDao->listAll(); });
		return all.empty() ? UserDevilTrain() : all.back();
	}
	void make(const std::function<void(UserDevilTrain&)>& work) {
		UserDevilTrain changed = run();
		work(changed);
		game.change([&](Player& player) { player.update(changed); });
	}

	static constexpr std::int64_t STAR = 11047;
	Game game;
	std::int64_t footballer = 0;
};

TEST_F(HostDevilTrain, ARunLeadsThroughAllGatesToItsMeditation) {
	EXPECT_EQ(select()["data"]["add"]["userDevilTrains"][0]["status"].text(), "TRAINING");
	EXPECT_FALSE(select()["success"].flag()) << "he is at it already";
	int gates = 0;
	game.change([&](Player&) { gates = DaoManager::devilTrainDao->countAll(); });
	for (int gate = 1; gate <= gates; ++gate) {
		EXPECT_EQ(run().currentIndex, gate);
		while (does("filterTrain")) {
		}
		EXPECT_TRUE(does("actionTrain")) << "both circles that are left lead on";
	}
	EXPECT_EQ(run().status, "WAIT_TIWU");
	EXPECT_EQ(run().currentIndex, gates);
	EXPECT_FALSE(does("actionTrain"));

	EXPECT_TRUE(does("tiwu"));
	EXPECT_FALSE(does("receiveTiwuReward")) << "it has just begun";
	make([](UserDevilTrain& meditating) { meditating.tiwuEndTimeString = "2020-01-01 00:00:00"; });
	const JsonValue received = ask("receiveTiwuReward");
	EXPECT_EQ(received["data"]["rewardResult"]["spalls"].items().size(), 2u);
	EXPECT_GT(received["data"]["rewardResult"]["popu"].integer(), 0);
	EXPECT_FALSE(does("receiveTiwuReward")) << "once only";
	EXPECT_FALSE(does("tiwu")) << "one a day is free";
	EXPECT_TRUE(does("addTiwuCount"));
	EXPECT_TRUE(does("tiwu"));
}

TEST_F(HostDevilTrain, AMissIsPaidForOrEndsTheRun) {
	select();
	make([](UserDevilTrain& lost) { lost.status = "FAILED"; });
	EXPECT_FALSE(does("actionTrain"));
	EXPECT_TRUE(does("continueTrain"));
	EXPECT_EQ(run().status, "TRAINING");
	make([](UserDevilTrain& lost) { lost.status = "FAILED"; });
	EXPECT_TRUE(does("giveUpContinueTrain"));
	EXPECT_EQ(run().status, "WAIT_TIWU");
	EXPECT_FALSE(does("giveUpTrain")) << "there is a meditation to be had";
}

TEST_F(HostDevilTrain, TheNextDayOnlyAMeditationIsLeft) {
	select();
	make([](UserDevilTrain& old) { --old.dateNum; });
	EXPECT_EQ(ask("actionTrain")["code"].integer(), VHResponse::CODE_FAILED_NEW_DAY);
	make([](UserDevilTrain& old) {
		old.status = "TIWUING";
		old.tiwuEndTimeString = "2020-01-01 00:00:00";
	});
	const auto tomorrow = [](Player& player) { Midnight::run(player); };
	game.change(tomorrow);
	EXPECT_TRUE(does("receiveTiwuReward"));
	EXPECT_EQ(run().id, 0) << "its day is over";

	EXPECT_TRUE(select()["success"].flag());
	game.change(tomorrow);
	EXPECT_EQ(run().id, 0);
}

} // namespace

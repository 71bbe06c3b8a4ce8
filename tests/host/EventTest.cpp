#include "Game.h"

#include "game/data/event/UserEvent.h"
#include "game/data/shop/UserPropDao.h"
#include "host/Rewards.h"

#include <gtest/gtest.h>

using engine::DateTime;

namespace {

struct Events : Game {
	Events() { makeTeam(); }

	std::string meet(
		std::int64_t eventId, const char* type, const char* status = UserEvent::STATUS_CREATE, double days = 1) {
		UserEvent event;
		change([&](Player& player) {
			event.id = player.newId();
			event.eventId = eventId;
			event.type = type;
			event.status = status;
			event.targetCount = 1;
			event.expireDateTime = DateTime::now().addDays(days);
			player.add(event);
		});
		return std::to_string(event.id);
	}
	bool finish(const std::string& event) {
		return ask("/event/finishEvent.html", {{"userEventId", event}})["success"].flag();
	}
	bool receive(const std::string& event) {
		return ask("/event/receiveReward.html", {{"userEventId", event}})["success"].flag();
	}
};

TEST(HostEvents, AnOfferIsPaidForAndHeldOnce) {
	constexpr std::int64_t books = 7, juiceForTickets = 12, honourPays = 14, juice = 918;
	Events game;
	game.change([](Player& player) {
		player.user.cashCoin = 59, player.user.honorPoint = 99;
		if (const auto owned = DaoManager::userPropDao->getUserPropByPropId(juice))
			addProp(player, juice, -owned->count);
	});
	const std::string offer = game.meet(books, "BUY"), swap = game.meet(juiceForTickets, "EXCHANGE"),
					  honour = game.meet(honourPays, "EXCHANGE");
	for (const std::string& event : {offer, swap, honour}) {
		EXPECT_FALSE(game.finish(event)) << "too little to pay";
		EXPECT_FALSE(game.receive(event)) << "for nothing";
	}
	game.change([](Player& player) {
		player.user.cashCoin = 130, player.user.honorPoint = 250;
		addProp(player, juice, 2);
	});
	for (const std::string& event : {offer, swap, honour}) {
		EXPECT_TRUE(game.finish(event));
		EXPECT_FALSE(game.finish(event)) << "a second time";
	}
	game.change([](Player& player) {
		EXPECT_EQ(player.user.cashCoin, 70);
		EXPECT_EQ(player.user.honorPoint, 150);
		EXPECT_EQ(DaoManager::userPropDao->getUserPropByPropId(juice)->count, 1);
	});
}

TEST(HostEvents, ARewardComesOnceAndInTime) {
	constexpr std::int64_t talk = 1, favour = 16;
	Events game;
	EXPECT_FALSE(game.receive("1")) << "no such event";
	EXPECT_FALSE(game.receive(game.meet(talk, "CHAT", UserEvent::STATUS_FINISHED, -1))) << "over";
	EXPECT_FALSE(game.receive(game.meet(favour, "TASK"))) << "not done yet";
	EXPECT_FALSE(game.finish(game.meet(talk, "CHAT"))) << "nothing to buy";
	const std::string older = game.meet(talk, "CHAT"); // as an older host left it
	game.logIn();
	for (const std::string& event : {older, game.meet(favour, "TASK", UserEvent::STATUS_FINISHED)}) {
		EXPECT_TRUE(game.receive(event));
		EXPECT_FALSE(game.receive(event));
	}
}

} // namespace

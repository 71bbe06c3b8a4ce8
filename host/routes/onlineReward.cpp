// Presents for staying in the game, one after the other, anew each day.

#include "game/data/database/DaoManager.h"
#include "game/data/task/UserOnlineRewardDao.h"
#include "game/net/TypedResponse.h"
#include "host/Rewards.h"
#include "host/Route.h"

namespace {

UserOnlineReward currentReward(const Form& form) {
	const auto reward = DaoManager::userOnlineRewardDao->findLatestUnreceivedReward();
	demand(reward && reward->id == form.number("id"), "This present isn't yours yet.");
	return *reward;
}

// The game counts the minutes: only it knows when it was open.
VhDataChangeResponse finishReward(Player& player, const Form& form) {
	UserOnlineReward reward = currentReward(form);
	reward.finished = true;
	player.update(reward);
	return changed(player);
}
ROUTE("/onlineReward/finishReward.html", finishReward)

// Also where the report that its time was up got lost.
VhDataChangeResponse receiveReward(Player& player, const Form& form) {
	UserOnlineReward reward = currentReward(form);
	reward.finished = reward.received = true;
	player.update(reward);
	grant(player, reward.rewardId);
	return changed(player);
}
ROUTE("/onlineReward/receiveReward.html", receiveReward)

const Midnight beginAnew([](Player& player) {
	for (UserOnlineReward reward : BaseDao::queryCachObjectWithoutValidate<UserOnlineReward>(
			 "select * from UserOnlineReward where finished or received")) {
		reward.finished = reward.received = false;
		player.update(reward);
	}
});

} // namespace

// Presents for staying in the game, one after the other, starting over each day.

#include "game/data/task/SignRewardDao.h"
#include "game/data/task/UserOnlineRewardDao.h"
#include "game/net/TypedResponse.h"
#include "host/Calendar.h"
#include "host/Mail.h"
#include "host/Rewards.h"
#include "host/Route.h"

#include <algorithm>

namespace {

UserOnlineReward currentReward(const Form& form, std::int32_t code = VHResponse::CODE_FAILED) {
	const auto reward = DaoManager::userOnlineRewardDao->findLatestUnreceivedReward();
	demand(reward && reward->id == form.number("id"), "This present isn't yours yet.", code);
	return *reward;
}

// The game counts the minutes: only it knows when it was open. It reports by itself, so the player reads no refusal.
VhDataChangeResponse finishReward(Player& player, const Form& form) {
	UserOnlineReward reward = currentReward(form, VHResponse::CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT);
	reward.finished = true;
	player.update(reward);
	return changed(player);
}
ROUTE("/onlineReward/finishReward.html", finishReward)

// Works even if the report that its time was up got lost. The minutes of each present count from the one before.
VhDataChangeResponse receiveReward(Player& player, const Form& form) {
	UserOnlineReward reward = currentReward(form);
	constexpr const char* last = "online reward received";
	constexpr std::int64_t tolerance = 5; // in seconds
	const std::int64_t passed = secondsNow() - player.fact(last);
	demand(
		passed < 0 || passed >= reward.target * 60 - tolerance, "This present isn't yours yet."); // < 0: clock put back
	player.setFact(last, secondsNow());
	reward.finished = reward.received = true;
	player.update(reward);
	grant(player, reward.rewardId);
	return changed(player);
}
ROUTE("/onlineReward/receiveReward.html", receiveReward)

const Midnight beginAnew([](Player& player) {
	const std::vector<SignReward> presents = DaoManager::signRewardDao->listByType("ONLINE");
	for (UserOnlineReward& reward : DaoManager::userOnlineRewardDao->rows()) {
		const auto present = std::ranges::find(presents, reward.rewardId, &SignReward::rewardId);
		const std::int32_t target = present == presents.end() ? reward.target : present->target;
		if (!reward.finished && !reward.received && target == reward.target) continue;
		if (reward.finished && !reward.received) sendUncollected(player, "Thanks for staying!", reward.rewardId);
		reward.finished = reward.received = false;
		reward.target = target; // a newer game may ask for other times
		player.update(reward);
	}
});

} // namespace

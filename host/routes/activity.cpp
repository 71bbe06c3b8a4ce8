// Activities that run for some time.

#include "game/data/activity/ActivityDetailsDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/database/DaoManager.h"
#include "host/Activities.h"
#include "host/Rewards.h"
#include "host/Route.h"

#include <algorithm>

namespace {

VhDataChangeResponse checkActivityOpen(Player& player, const Form& form) {
	player.demandTeam();
	openActivity(player, form.number("activityId"));
	return changed(player);
}
ROUTE("/activity/checkActivityOpen.html", checkActivityOpen)

VhDataChangeResponse receiveActivityReward(Player& player, const Form& form) {
	const auto steps = DaoManager::userActivityDetailsDao->listAllByActivity(form.number("activityId"));
	const auto found = std::ranges::find(steps, form.number("userActivityDetailsId"), &UserActivityDetails::id);
	demand(found != steps.end() && found->finished, "You haven't reached this yet.");
	demand(!found->received, "You have collected this already.");

	if (const auto details = DaoManager::activityDetailsDao->getById(found->activityDetailsId))
		player.payCash(details->cashPrice);
	grant(player, found->rewardId);
	UserActivityDetails step = *found;
	step.received = true;
	player.update(step);

	VhDataChangeResponse answer = changed(player);
	answer.message = "Collected!"; // some pages tell it in place of showing the rewards
	return answer;
}
ROUTE("/activity/receiveActivityReward.html", receiveActivityReward)

} // namespace

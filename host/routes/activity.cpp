// The pages of the activity hub: opening one, and receiving what its steps bring.

#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/ActivityDetailsDao.h"
#include "game/data/activity/UserActivityDetails4EquipmentDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "game/data/rules/ActivitySigning.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/progress/Activities.h"

#include <algorithm>

namespace {

Activity runningActivity(const Form& form) {
	const auto running = DaoManager::activityDao->listAll();
	const auto activity = std::ranges::find(running, form.number("activityId"), &Activity::id);
	demand(activity != running.end(), "This activity is over.");
	return *activity;
}

// A game that asks again has missed the rows.
VhDataChangeResponse checkActivityOpen(Player& player, const Form& form) {
	const Activity activity = runningActivity(form);
	if (DaoManager::userActivityRecordDao->hasActivityRecord(activity.id))
		player.reload();
	else
		openActivity(player, activity);
	return changed(player);
}
ROUTE("/activity/checkActivityOpen.html", checkActivityOpen)

// What was earned can be collected as long as its row is there. What costs cash can be bought until the activity ends.
VhDataChangeResponse receiveActivityReward(Player& player, const Form& form) {
	auto step = DaoManager::userActivityDetailsDao->getById(form.number("userActivityDetailsId"));
	demand(step && step->activityId == form.number("activityId"), "This activity is over.");
	demand(step->finished, "You haven't got that far yet.");
	demand(!step->received, "You have had that already.");
	const auto details = DaoManager::activityDetailsDao->getById(step->activityDetailsId);
	if (details && details->cashPrice > 0) {
		runningActivity(form);
		player.payCash(details->cashPrice);
	}
	grantWithRoom(player, step->rewardId);
	step->received = true;
	player.update(*step);
	VhDataChangeResponse response = changed(player);
	response.message = "It's yours!";
	return response;
}
ROUTE("/activity/receiveActivityReward.html", receiveActivityReward)

// Buys a day that was missed.
VhDataChangeResponse patchSign(Player& player, const Form& form) {
	const auto activity = DaoManager::activityDao->findByType(Activity::EQUIPMENT);
	demand(activity.has_value(), "This activity is over.");
	const auto signs = DaoManager::userActivityDetails4EquipmentDao->getByActivityId(activity->id);
	const std::int64_t day = form.number("dayNumber");
	demand(signs && day >= 1 && day <= std::ssize(signs->signInfo) &&
			day <= ActivitySigning::dayOf(*activity, engine::DateTime::now()),
		"That day is still to come.");
	demand(signs->signInfo[std::size_t(day - 1)] != '1', "You have already signed in on that day.");
	player.payCash(ActivitySigning::PATCH_SIGN_COST);
	signIntoActivity(player, *activity, day);
	return changed(player);
}
ROUTE("/activity/patchSign.html", patchSign)

} // namespace

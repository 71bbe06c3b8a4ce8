#include "host/Activities.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/ActivityDetailsDao.h"
#include "game/data/activity/UserActivityDetails4DailyDao.h"
#include "game/data/activity/UserActivityDetails4EquipmentDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/time/GameTime.h"

#include <algorithm>

using engine::DateTime;

namespace {

constexpr double day = 24 * 60 * 60;

DateTime now() {
	return GameTime::instance().currentTime();
}

// The fact that holds it. One that comes back on another date begins anew.
std::string progressOf(const Activity& activity) {
	return "activity " + std::to_string(activity.id) + " " + activity.startDateTime.toDateText();
}

void advance(UserActivityDetails& step, std::int64_t progress) {
	step.currentProgress = progress;
	if (step.finished || progress < step.target) return;
	step.finished = true;
	step.finishDateTime = now();
}

void setProgress(Player& player, const Activity& activity, std::int64_t progress) {
	if (progress == player.fact(progressOf(activity))) return;
	player.setFact(progressOf(activity), progress);
	for (UserActivityDetails step : DaoManager::userActivityDetailsDao->listAllByActivityKeepOrder(activity.id)) {
		advance(step, progress);
		player.update(step);
	}
}

// The player has signed in today. What counts are days in a row.
UserActivityDetails4Equipment signedToday(const Activity& activity, UserActivityDetails4Equipment signs) {
	const auto today = std::size_t((now() - activity.startDateTime) / day);
	if (today < signs.signInfo.size()) signs.signInfo[today] = '1';
	return signs;
}

const Midnight signIn([](Player& player) {
	const auto activity = DaoManager::activityDao->findByType(Activity::EQUIPMENT);
	const auto signs =
		activity ? DaoManager::userActivityDetails4EquipmentDao->getByActivityId(activity->id) : std::nullopt;
	if (!signs) return;
	const UserActivityDetails4Equipment row = signedToday(*activity, *signs);
	player.update(row);
	setProgress(player, *activity, row.signMax());
});

const LevelUp reachLevel([](Player& player) { reachForActivities(player, Activity::UPGRADE_TYPE, player.user.level); });

// What stands beside the steps of some activities.
void addRecords(Player& player, const Activity& activity) {
	if (activity.typeName == Activity::EQUIPMENT) {
		UserActivityDetails4Equipment signs;
		signs.activityId = activity.id;
		signs.signInfo.assign(std::size_t((activity.endDateTime - activity.startDateTime) / day) + 1, '0');
		signs = signedToday(activity, signs);
		player.add(signs);
		setProgress(player, activity, signs.signMax());
	} else if (activity.isDailyType()) {
		UserActivityDetails4Daily today;
		today.id = player.newId();
		today.activityId = activity.id;
		today.dateStr = now().toDateText();
		player.add(today);
	}
}

void addSteps(Player& player, const Activity& activity) {
	for (const ActivityDetails& details : BaseDao::queryCachObjectWithoutValidate<ActivityDetails>(
			 "select * from ActivityDetails where activityId=? order by id", activity.id)) {
		UserActivityDetails step;
		step.id = player.newId();
		step.activityId = activity.id;
		step.activityDetailsId = details.id;
		step.rewardId = details.rewardId;
		step.target = details.target;
		advance(step, player.fact(progressOf(activity)));
		player.add(step);
	}
}

} // namespace

void countForActivities(Player& player, const std::string& type, std::int64_t amount) {
	if (const auto activity = DaoManager::activityDao->findByType(type))
		setProgress(player, *activity, player.fact(progressOf(*activity)) + amount);
}

void reachForActivities(Player& player, const std::string& type, std::int64_t value) {
	if (const auto activity = DaoManager::activityDao->findByType(type))
		setProgress(player, *activity, std::max(player.fact(progressOf(*activity)), value));
}

void openActivity(Player& player, std::int64_t activityId) {
	const auto running = DaoManager::activityDao->listAll();
	const auto activity = std::ranges::find(running, activityId, &Activity::id);
	demand(activity != running.end(), "This activity is over.");
	if (DaoManager::userActivityRecordDao->hasActivityRecord(activityId)) return player.reload(); // the answer was lost

	UserActivityRecord record;
	record.activityId = activityId;
	player.add(record);
	if (activity->typeName == Activity::UPGRADE_TYPE) reachForActivities(player, activity->typeName, player.user.level);
	addRecords(player, *activity);
	addSteps(player, *activity);
}

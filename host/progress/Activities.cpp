#include "host/progress/Activities.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/ActivityDetailsDao.h"
#include "game/data/activity/UserActivityDetails4DailyDao.h"
#include "game/data/activity/UserActivityDetails4EquipmentDao.h"
#include "game/data/activity/UserActivityDetailsDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "host/Calendar.h"
#include "host/Ladder.h"
#include "host/Mail.h"
#include "host/progress/Tally.h"

#include <iterator>

using engine::Database;
using engine::DateTime;

namespace {

// What each kind of activity asks for. The others offer something and count nothing.
struct Measure {
	const char* activity;
	std::int32_t type;
};
constexpr Measure measures[] = {
	{Activity::RECHARGE_TYPE, std::int32_t(Deed::CashBought)},
	{Activity::DAILY_RECHARGE, std::int32_t(Deed::CashBought)},
	{Activity::CONSUME, std::int32_t(Deed::CashSpent)},
	{Activity::ARENA, std::int32_t(Deed::ArenaMatchWon)},
	{Activity::UPGRADE_TYPE, std::int32_t(Mark::TeamLevel)},
	{Activity::RANK, std::int32_t(Mark::RankingGrade)},
};

std::string progressOf(std::int64_t activityId) {
	return "activity " + std::to_string(activityId);
}
std::string signsOf(std::int64_t activityId) {
	return "signed " + std::to_string(activityId);
}

// The game keeps the amount of each day of a daily activity.
void noteDay(Player& player, const Activity& activity, std::int64_t amount) {
	const std::string day = DateTime::now().toDateText();
	const auto known = DaoManager::userActivityDetails4DailyDao->getDetails(activity.id, day);
	UserActivityDetails4Daily row = known.value_or(UserActivityDetails4Daily());
	row.amount = amount;
	if (known) return player.update(row);
	row.id = player.newId();
	row.activityId = activity.id;
	row.dateStr = day;
	player.add(row);
}

// Mails what was earned but not collected, when its step goes, or the page that shows it.
void sendWhatIsLeft(Player& player, const Activity& activity) {
	for (UserActivityDetails& step : DaoManager::userActivityDetailsDao->listAllByActivity(activity.id)) {
		const auto details = DaoManager::activityDetailsDao->getById(step.activityDetailsId);
		if (!step.finished || step.received || (details && details->cashPrice > 0)) continue;
		sendUncollected(player, activity.name, step.rewardId);
		step.received = true;
		player.update(step);
	}
}

void advance(UserActivityDetails& step, std::int64_t progress) {
	step.currentProgress = progress;
	if (step.finished || progress < step.target) return;
	step.finished = true;
	step.finishDateTime = DateTime::now();
}

void setProgress(Player& player, const Activity& activity, std::int64_t progress) {
	player.setFact(progressOf(activity.id), progress);
	if (!DaoManager::userActivityRecordDao->hasActivityRecord(activity.id)) return;
	if (activity.isDailyType()) noteDay(player, activity, progress);
	for (UserActivityDetails& step : DaoManager::userActivityDetailsDao->listAllByActivity(activity.id)) {
		advance(step, progress);
		player.update(step);
	}
}

const Tally activities([](Player& player, const Step& step) {
	for (const Measure& measure : measures) {
		if (measure.type != step.type) continue;
		for (const Activity& activity : DaoManager::activityDao->listAll()) {
			if (activity.typeName != measure.activity) continue;
			std::int64_t progress = player.fact(progressOf(activity.id));
			if (step.advance(progress)) setProgress(player, activity, progress);
		}
	}
});

// A text with a "1" for each day of the activity on which the player was there.
UserActivityDetails4Equipment signedDays(const Player& player, const Activity& activity) {
	UserActivityDetails4Equipment row;
	row.activityId = activity.id;
	row.signInfo = player.note(signsOf(activity.id));
	row.signInfo.resize(std::size_t(dayOf(activity.endDateTime) - dayOf(activity.startDateTime) + 1), '0');
	return row;
}

// Each day of play counts as signed in, and a daily activity starts afresh.
const Midnight newDay([](Player& player) {
	for (const Activity& activity : DaoManager::activityDao->listAll()) {
		if (activity.typeName == Activity::EQUIPMENT)
			signIntoActivity(player, activity, today() - dayOf(activity.startDateTime) + 1);
		if (!activity.isDailyType()) continue;
		sendWhatIsLeft(player, activity);
		player.setFact(progressOf(activity.id), 0);
		for (UserActivityDetails& step : DaoManager::userActivityDetailsDao->listAllByActivity(activity.id)) {
			step.finished = step.received = false;
			step.currentProgress = 0;
			player.update(step);
		}
	}
});

// Adds the steps that the player has no rows for yet.
void addSteps(Player& player, const Activity& activity) {
	const std::int64_t progress = player.fact(progressOf(activity.id));
	for (const ActivityDetails& details : BaseDao::queryCachObjectWithoutValidate<ActivityDetails>(
			 "select * from ActivityDetails where activityId = ? and id not in "
			 "(select activityDetailsId from UserActivityDetails) order by id",
			 activity.id)) {
		UserActivityDetails step;
		step.id = player.newId();
		step.activityId = activity.id;
		step.activityDetailsId = details.id;
		step.rewardId = details.rewardId;
		step.target = details.target;
		advance(step, progress);
		player.add(step);
	}
}

// The hub doesn't show activities that are over. Where such a page is still open, it works until the next login.
const SigningIn leftovers([](Player& player) {
	for (const Activity& activity : DaoManager::activityDao->rows())
		if (activity.endDateTime < DateTime::now()) sendWhatIsLeft(player, activity);
});

// An activity that never ends may have got more steps since the player opened it.
const SigningIn newSteps([](Player& player) {
	for (const Activity& activity : DaoManager::activityDao->listAll())
		if (DaoManager::userActivityRecordDao->hasActivityRecord(activity.id)) addSteps(player, activity);
});

} // namespace

void openActivity(Player& player, const Activity& activity) {
	if (activity.typeName == Activity::UPGRADE_TYPE) hasReached(player, Mark::TeamLevel, player.user.level);
	if (activity.typeName == Activity::RANK) hasReached(player, Mark::RankingGrade, standingOf(player).getGrade());
	UserActivityRecord record;
	record.activityId = activity.id;
	player.add(record);
	addSteps(player, activity);
	if (activity.isDailyType()) noteDay(player, activity, player.fact(progressOf(activity.id)));
	if (activity.typeName == Activity::EQUIPMENT) player.add(signedDays(player, activity));
}

void signIntoActivity(Player& player, const Activity& activity, std::int64_t day) {
	UserActivityDetails4Equipment row = signedDays(player, activity);
	demand(day >= 1 && day <= std::ssize(row.signInfo), "There is no such day.");
	row.signInfo[std::size_t(day - 1)] = '1';
	player.setNote(signsOf(activity.id), row.signInfo);
	if (DaoManager::userActivityDetails4EquipmentDao->getByActivityId(activity.id)) player.update(row);
	setProgress(player, activity, row.signMax());
}

void forgetActivity(Player& player, const Activity& activity) {
	sendWhatIsLeft(player, activity);
	const std::int64_t activityId = activity.id;
	player.setFact(progressOf(activityId), 0);
	player.setNote(signsOf(activityId), "");
	for (const char* table :
		{"UserActivityRecord", "UserActivityDetails", "UserActivityDetails4Daily", "UserActivityDetails4Equipment"})
		if (Database::current().execute("delete from " + std::string(table) + " where activityId = ?", {activityId}) >
			0)
			player.reload();
}

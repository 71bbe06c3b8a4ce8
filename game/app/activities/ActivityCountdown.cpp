#include "game/app/activities/ActivityCountdown.h"

#include "game/app/display/Amount.h"
#include "game/data/time/GameTime.h"

void ActivityCountdown::show(const std::optional<Activity>& activity) {
	start("countDown", countDown(activity));
}

Routine ActivityCountdown::countDown(std::optional<Activity> activity) {
	constexpr std::int64_t minute = 60, hour = 60 * minute, day = 24 * hour;
	while (activity && activity->endDateTime > GameTime::instance().currentTime()) {
		const auto left = std::int64_t(activity->endDateTime - GameTime::instance().currentTime());
		daysLabel->setText(std::to_string(left / day));
		dayWord->setText(countText("activity.days", left / day));
		hoursLabel->setText(std::to_string(left % day / hour));
		minutesLabel->setText(std::to_string(left % hour / minute));
		timeObject->setActive(true);
		overLabel->setActive(false);
		co_await seconds(0.5);
	}
	timeObject->setActive(false);
	overLabel->setActive(true);
}

#include "game/data/time/DateUtil.h"

#include "engine/core/Clock.h"
#include "game/data/time/GameTime.h"

using engine::DateTime;

double DateUtil::getTotalSeconds(DateTime date) {
	return date - DateTime(1970, 1, 1);
}

double DateUtil::currentTimeSeconds() {
	return getTotalSeconds(engine::Clock::utcTime());
}

double DateUtil::currentTimeMillis() {
	return currentTimeSeconds() * 1000;
}

bool DateUtil::beforeNow(std::int64_t seconds) {
	return static_cast<std::int64_t>(currentTimeSeconds()) >= seconds;
}

bool DateUtil::isToday(DateTime date) {
	return dayStart(date) == dayStart(GameTime::instance().currentTime());
}

DateTime DateUtil::getEndDayTimeAt4(DateTime date) {
	constexpr double fourHours = 4 * 3600;
	return dayStart(date).addDays(date.hour() < 4 ? 0 : 1) + fourHours;
}

bool DateUtil::isSameDayAt4(DateTime date1, DateTime date2) {
	return getEndDayTimeAt4(date1) == getEndDayTimeAt4(date2);
}

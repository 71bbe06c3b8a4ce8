#include "game/data/competition/AttackRecord.h"

#include "engine/core/Clock.h"

std::string AttackRecord::timeSince(const std::string& createTime) {
	constexpr double minute = 60;
	constexpr double hour = 60 * minute;
	constexpr double day = 24 * hour;
	const double seconds = engine::Clock::localTime() - engine::DateTime::parse(createTime);
	for (const auto& [limit, text] : {
			 std::pair{2 * day, TWO_DAYS},
			 {day, ONE_DAY},
			 {5 * hour, FIVE_HOURSS},
			 {hour, ONE_HOURS},
			 {30 * minute, THIRTY_MINUTES},
			 {5 * minute, FIVE_MINUTES},
		 })
		if (seconds > limit) return text.text() + PRE;
	return ONE_MINUTE.text() + PRE;
}

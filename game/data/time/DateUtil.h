#pragma once

#include "engine/core/DateTime.h"

#include <cstdint>
#include <string>

// Day boundaries, texts and arithmetic of dates.
class DateUtil {
public:
	using DateTime = engine::DateTime;

	// By the device's clock, since 1970.
	static double currentTimeMillis();
	static double currentTimeSeconds();
	static bool beforeNow(std::int64_t seconds);

	static double getTotalSeconds(DateTime date); // since 1970
	static double getBetweenSeconds(DateTime date1, DateTime date2) { return date1 - date2; }
	static DateTime dayStart(DateTime date) { return date.date(); }
	static bool isToday(DateTime date); // by the game's time
	// These count days from 04:00 to 04:00.
	static DateTime getEndDayTimeAt4(DateTime date);
	static bool isSameDayAt4(DateTime date1, DateTime date2);

	static std::string halfTimeFormate(DateTime date) { return date.toDateText(); }
	static std::string fullTimeFormate(DateTime date) { return date.toText(); }
	static std::string signFullTimeFormate(DateTime date) { return date.toSignText(); }
	static DateTime parse(const std::string& dateStr) { return DateTime::parse(dateStr); }
};

#pragma once

#include <compare>
#include <cstdint>
#include <string>
#include <string_view>

namespace engine {

// A calendar date and time of day, without a time zone, exact to the millisecond. The default, "none", is the earliest
// date there is; a text that isn't a date reads as none.
class DateTime {
public:
	constexpr DateTime() = default;
	// None if there is no such day or time.
	DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0, int millisecond = 0);

	// Takes "-" or "/" between the parts of a date, the year first or last ("MM/dd/yyyy"), a blank or "T" before the
	// time, and a time with or without seconds and fractions.
	static DateTime parse(std::string_view text);
	// The local date and time, as told by the Clock.
	static DateTime now();

	bool isNone() const { return milliseconds == 0; }
	explicit operator bool() const { return !isNone(); }

	int year() const;
	int month() const;     // 1 to 12
	int day() const;       // 1 to 31
	int dayOfWeek() const; // 0 (Sunday) to 6
	int hour() const;
	int minute() const;
	int second() const;
	int millisecond() const;
	DateTime date() const; // the same day at midnight

	DateTime addSeconds(double seconds) const;
	DateTime addDays(double days) const { return addSeconds(days * 86400); }
	// In seconds, negative if the left one is earlier.
	friend double operator-(DateTime left, DateTime right) {
		return static_cast<double>(left.milliseconds - right.milliseconds) / 1000;
	}
	friend DateTime operator+(DateTime date, double seconds) { return date.addSeconds(seconds); }
	friend DateTime operator-(DateTime date, double seconds) { return date.addSeconds(-seconds); }
	constexpr auto operator<=>(const DateTime&) const = default;

	std::string toText() const;     // yyyy-MM-dd HH:mm:ss
	std::string toDateText() const; // yyyy-MM-dd
	std::string toSignText() const; // MM/dd/yyyy HH:mm:ss

	// Since the earliest date.
	std::int64_t totalMilliseconds() const { return milliseconds; }
	static DateTime fromMilliseconds(std::int64_t milliseconds);

private:
	std::int64_t milliseconds = 0;
};

} // namespace engine

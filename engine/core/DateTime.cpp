#include "engine/core/DateTime.h"

#include "engine/core/Clock.h"
#include "engine/core/Numbers.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdio>

namespace engine {

namespace {

using std::chrono::days;
using std::chrono::sys_days;
using std::chrono::year_month_day;

constexpr std::int64_t DAY = 86'400'000;
constexpr sys_days FIRST_DAY{year_month_day{std::chrono::year{1}, std::chrono::month{1}, std::chrono::day{1}}};
constexpr sys_days LAST_DAY{year_month_day{std::chrono::year{9999}, std::chrono::month{12}, std::chrono::day{31}}};
constexpr std::int64_t LAST_MILLISECOND = ((LAST_DAY - FIRST_DAY).count() + 1) * DAY - 1;

year_month_day calendar(std::int64_t milliseconds) {
	return year_month_day{FIRST_DAY + days{milliseconds / DAY}};
}

// Reads a text from the left, one part after the other.
class Reader {
public:
	explicit Reader(std::string_view text) : rest(text) {}

	bool number(int& value, std::size_t* digits = nullptr) {
		std::size_t count = 0;
		value = 0;
		for (; count < rest.size() && count < 9 && rest[count] >= '0' && rest[count] <= '9'; ++count)
			value = value * 10 + (rest[count] - '0');
		rest.remove_prefix(count);
		if (digits) *digits = count;
		return count > 0;
	}
	bool one(std::string_view characters) {
		if (rest.empty() || characters.find(rest.front()) == std::string_view::npos) return false;
		rest.remove_prefix(1);
		return true;
	}
	void blanks() {
		while (one(" \t\r\n")) {
		}
	}
	bool atEnd() const { return rest.empty(); }

private:
	std::string_view rest;
};

int readFraction(Reader& reader) {
	int value = 0;
	std::size_t digits = 0;
	reader.number(value, &digits);
	for (; digits < 3; ++digits) value *= 10;
	for (; digits > 3; --digits) value /= 10;
	return value;
}

} // namespace

DateTime::DateTime(int year, int month, int day, int hour, int minute, int second, int millisecond) {
	const auto within = [](int value, int first, int end) { return value >= first && value < end; };
	if (!within(year, 1, 10000) || !within(month, 1, 13) || !within(day, 1, 32) || !within(hour, 0, 24) ||
		!within(minute, 0, 60) || !within(second, 0, 60) || !within(millisecond, 0, 1000))
		return;
	const year_month_day date{std::chrono::year{year}, std::chrono::month{static_cast<unsigned>(month)},
		std::chrono::day{static_cast<unsigned>(day)}};
	if (!date.ok()) return;
	milliseconds = (sys_days{date} - FIRST_DAY).count() * DAY +
		((std::int64_t{hour} * 60 + minute) * 60 + second) * 1000 + millisecond;
}

DateTime DateTime::parse(std::string_view text) {
	Reader reader(text);
	int first = 0, second = 0, third = 0;
	std::size_t digits = 0;
	reader.blanks();
	if (!reader.number(first, &digits) || !reader.one("-/") || !reader.number(second) || !reader.one("-/") ||
		!reader.number(third))
		return {};
	const bool yearFirst = digits > 2;

	int hour = 0, minute = 0, seconds = 0, fraction = 0;
	reader.one("T");
	reader.blanks();
	if (reader.number(hour)) {
		if (!reader.one(":") || !reader.number(minute)) return {};
		if (reader.one(":") && !reader.number(seconds)) return {};
		if (reader.one(".,")) fraction = readFraction(reader);
		reader.one("Z");
	}
	reader.blanks();
	if (!reader.atEnd()) return {};
	return yearFirst ? DateTime(first, second, third, hour, minute, seconds, fraction)
					 : DateTime(third, first, second, hour, minute, seconds, fraction);
}

DateTime DateTime::now() {
	return Clock::localTime();
}

DateTime DateTime::fromMilliseconds(std::int64_t milliseconds) {
	DateTime date;
	date.milliseconds = std::clamp<std::int64_t>(milliseconds, 0, LAST_MILLISECOND);
	return date;
}

int DateTime::year() const {
	return static_cast<int>(calendar(milliseconds).year());
}
int DateTime::month() const {
	return static_cast<int>(static_cast<unsigned>(calendar(milliseconds).month()));
}
int DateTime::day() const {
	return static_cast<int>(static_cast<unsigned>(calendar(milliseconds).day()));
}
int DateTime::dayOfWeek() const {
	return static_cast<int>((milliseconds / DAY + 1) % 7);
}
int DateTime::hour() const {
	return static_cast<int>(milliseconds % DAY / 3'600'000);
}
int DateTime::minute() const {
	return static_cast<int>(milliseconds / 60'000 % 60);
}
int DateTime::second() const {
	return static_cast<int>(milliseconds / 1000 % 60);
}
int DateTime::millisecond() const {
	return static_cast<int>(milliseconds % 1000);
}
DateTime DateTime::date() const {
	return fromMilliseconds(milliseconds - milliseconds % DAY);
}

DateTime DateTime::addSeconds(double seconds) const {
	// Results are clamped to the first and the last date.
	const double moved = std::clamp(std::nearbyint(seconds * 1000), -1e15, 1e15);
	return std::isnan(moved) ? *this : fromMilliseconds(milliseconds + static_cast<std::int64_t>(moved));
}

std::string DateTime::toText() const {
	return toDateText() + formatText(" {0:D2}:{1:D2}:{2:D2}", hour(), minute(), second());
}

std::string DateTime::toDateText() const {
	return formatText("{0:D4}-{1:D2}-{2:D2}", year(), month(), day());
}

std::string DateTime::toSignText() const {
	return formatText("{0:D2}/{1:D2}/{2:D4} {3:D2}:{4:D2}:{5:D2}", month(), day(), year(), hour(), minute(), second());
}

} // namespace engine

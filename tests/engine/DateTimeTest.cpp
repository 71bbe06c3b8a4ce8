#include "engine/core/DateTime.h"

#include <gtest/gtest.h>

namespace {

using engine::DateTime;

TEST(DateTimes, TextsAreReadTolerantlyAndABadDateIsNone) {
	const struct {
		const char* text;
		DateTime date;
	} cases[] = {
		{"2024-02-29 13:05:09", {2024, 2, 29, 13, 5, 9}},
		{"2024/2/29 13:05", {2024, 2, 29, 13, 5}},
		{"2024-02-29T13:05:09.25", {2024, 2, 29, 13, 5, 9, 250}},
		{"02/29/2024 13:05:09", {2024, 2, 29, 13, 5, 9}},
		{" 2024-02-29 ", {2024, 2, 29}},
		{"2023-02-29", {}},
		{"2024-258-01", {}},
		{"2024-02-29 25:00:00", {}},
		{"2024-02-29 soon", {}},
		{"99999999999999999-1-1", {}},
		{"null", {}},
		{"", {}},
	};
	for (const auto& [text, date] : cases) EXPECT_EQ(DateTime::parse(text), date) << text;
	EXPECT_TRUE(DateTime::parse("tomorrow").isNone());
}

TEST(DateTimes, PartsFormatsAndArithmeticKeepTheCalendar) {
	const DateTime date(2024, 2, 28, 23, 59, 58, 500);
	EXPECT_EQ(date.toText(), "2024-02-28 23:59:58");
	EXPECT_EQ((date + 2).toText(), "2024-02-29 00:00:00");
	EXPECT_EQ(date.addDays(2).toSignText(), "03/01/2024 23:59:58");
	EXPECT_EQ(date.date().toDateText(), "2024-02-28");
	EXPECT_DOUBLE_EQ(date.date() - date, -86398.5);
	EXPECT_EQ(DateTime(2026, 12, 31).dayOfWeek(), 4);
	EXPECT_LT(DateTime(), date);
	EXPECT_TRUE((date - 1e300).isNone());
	EXPECT_EQ((date + 1e300).toText(), "9999-12-31 23:59:59");
}

} // namespace

#include "engine/core/Numbers.h"

#include <gtest/gtest.h>

namespace {

using engine::formatText;

TEST(Numbers, EachRoundingGoesItsOwnWay) {
	const struct {
		double value;
		int nearest, toZero, up;
	} cases[] = {{2.5, 2, 2, 3}, {3.5, 4, 3, 4}, {-2.5, -2, -2, -2}, {2.51, 3, 2, 3}, {-0.2, 0, 0, 0},
		{1e12, 2147483647, 2147483647, 2147483647}, {-1e12, -2147483648, -2147483648, -2147483648}, {NAN, 0, 0, 0}};
	for (const auto& [value, nearest, toZero, up] : cases) {
		EXPECT_EQ(engine::roundNearest(value), nearest) << value;
		EXPECT_EQ(engine::roundToZero(value), toZero) << value;
		EXPECT_EQ(engine::roundUp(value), up) << value;
	}
	EXPECT_EQ(engine::roundToZero<std::int64_t>(3e9 + 0.5), 3'000'000'000);
}

TEST(Numbers, TextsOfNumbersHaveTheirThreeForms) {
	EXPECT_EQ(engine::generalText(0.1 + 0.2), "0.3");
	EXPECT_EQ(engine::shortestText(0.1 + 0.2), "0.30000000000000004");
	EXPECT_EQ(engine::shortestText(6.0), "6");
	EXPECT_EQ(engine::shortestText(0.99), "0.99");
	EXPECT_EQ(engine::shortestText(0.1F), "0.1");
	EXPECT_EQ(engine::generalText(1234567.891F), "1234568");
	EXPECT_EQ(engine::generalText(12345678.0F), "1.234568E+07");
	EXPECT_EQ(engine::generalText(-0.0), "0");
	EXPECT_EQ(engine::generalText(1e15), "1E+15");
	EXPECT_EQ(engine::shortestText(0.00001), "1E-05");
	EXPECT_EQ(engine::fixedText(-1e300, 2).size(), 305U);
}

TEST(Numbers, PlacesInATextAreFilledInTheirForms) {
	EXPECT_EQ(formatText("{0} of {1:D3}", "two", 7), "two of 007");
	EXPECT_EQ(formatText("{1:00}:{0:00}", 5, 125), "125:05");
	EXPECT_EQ(formatText("{0:0000}|{0:D3}", -42), "-0042|-042");
	EXPECT_EQ(formatText("{0:0.00}|{0:F1}|{0:0.##}|{0:00.}", 1.005), "1.01|1.0|1.01|01");
	EXPECT_EQ(formatText("{0:0.00}", 0.125), "0.13");
	EXPECT_EQ(formatText("{0:0.##}|{1:0.00}", 2.5, -0.001), "2.5|0.00");
	EXPECT_EQ(formatText("{{{0}}} {2} {x} {", 1, 2), "{1} {2} {x} {");
	EXPECT_EQ(formatText("{0} {1}", 0.1 + 0.2, 9007199254740993), "0.3 9007199254740993");
}

TEST(Numbers, ReadingGarbageGivesTheFallback) {
	EXPECT_EQ(engine::toInt32(" +12x"), 12);
	EXPECT_EQ(engine::toInt32("99999999999", -1), -1);
	EXPECT_EQ(engine::toInt64("9007199254740993"), 9007199254740993);
	EXPECT_DOUBLE_EQ(engine::toDouble("-1.5"), -1.5);
	EXPECT_EQ(engine::toDouble("none", 4), 4);
}

} // namespace

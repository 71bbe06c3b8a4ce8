#pragma once

#include <cmath>
#include <concepts>
#include <cstdint>
#include <initializer_list>
#include <limits>
#include <string>
#include <string_view>
#include <utility>

// Numbers and their texts: one helper for each rounding, one for each written form. The decimal point is always ".".

namespace engine {

// Converts a whole number. What doesn't fit becomes the nearest that does; "not a number" becomes 0.
template <std::integral Integer>
Integer toInteger(double whole) {
	if (std::isnan(whole)) return 0;
	if (whole <= static_cast<double>(std::numeric_limits<Integer>::min())) return std::numeric_limits<Integer>::min();
	if (whole >= static_cast<double>(std::numeric_limits<Integer>::max())) return std::numeric_limits<Integer>::max();
	return static_cast<Integer>(whole);
}

template <std::integral Integer = std::int32_t>
Integer roundNearest(double value) { // halves to the even neighbour: 2.5 is 2, 3.5 is 4
	return toInteger<Integer>(std::nearbyint(value));
}
template <std::integral Integer = std::int32_t>
Integer roundToZero(double value) {
	return toInteger<Integer>(std::trunc(value));
}
template <std::integral Integer = std::int32_t>
Integer roundUp(double value) {
	return toInteger<Integer>(std::ceil(value));
}

std::string toText(std::int64_t value);
std::string generalText(double value);  // at most 15 significant digits, without trailing zeros: 0.3 for 0.1 + 0.2
std::string generalText(float value);   // at most 7
std::string shortestText(double value); // the fewest digits that read back as the same number
std::string shortestText(float value);
std::string fixedText(double value, int decimals); // rounds halves away from zero, judged by the decimal digits

// The number at the start of a text, after any blanks; the fallback if there is none.
std::int64_t toInt64(std::string_view text, std::int64_t fallback = 0);
std::int32_t toInt32(std::string_view text, std::int32_t fallback = 0);
double toDouble(std::string_view text, double fallback = 0);

// A value to fill into a text.
class FormatValue {
public:
	template <std::integral Integer>
	FormatValue(Integer value) : kind(Kind::Integer), integer(static_cast<std::int64_t>(value)) {}
	FormatValue(float value) : kind(Kind::Float), real(value) {}
	FormatValue(double value) : kind(Kind::Double), real(value) {}
	FormatValue(bool value) : kind(Kind::Text), text(value ? "True" : "False") {}
	FormatValue(const char* value) : kind(Kind::Text), text(value) {}
	FormatValue(std::string_view value) : kind(Kind::Text), text(value) {}
	FormatValue(const std::string& value) : kind(Kind::Text), text(value) {}

	std::string write(std::string_view form) const;

private:
	enum class Kind : std::uint8_t { Integer, Float, Double, Text };
	Kind kind;
	std::int64_t integer = 0;
	double real = 0;
	std::string_view text;
};

std::string formatValues(std::string_view pattern, std::initializer_list<FormatValue> values);

// Fills {0}, {1} … with the values. A number's format may follow a colon: D3 or 000 (at least three digits), F2 or 0.00
// (two decimals), 0.## (up to two). "{{" is a brace. A placeholder without a value stays as it is.
template <class... Values>
std::string formatText(std::string_view pattern, const Values&... values) {
	return formatValues(pattern, {FormatValue(values)...});
}

} // namespace engine

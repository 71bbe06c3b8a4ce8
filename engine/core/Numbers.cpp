#include "engine/core/Numbers.h"

#include <algorithm>
#include <charconv>
#include <optional>

namespace engine {

namespace {

// Uses std::to_chars, which ignores the machine's locale.
template <class Number, class... Precision>
std::string write(Number value, std::chars_format form, Precision... precision) {
	char buffer[512];
	std::string text(buffer, std::to_chars(buffer, buffer + sizeof buffer, value, form, precision...).ptr);
	std::replace(text.begin(), text.end(), 'e', 'E'); // 1E+20
	return text;
}

// NaN and the infinities by name, and 0 without a sign.
std::optional<std::string> special(double value) {
	if (std::isnan(value)) return "NaN";
	if (std::isinf(value)) return value > 0 ? "Infinity" : "-Infinity";
	return value == 0 ? std::optional<std::string>("0") : std::nullopt;
}

std::string general(double value, int digits) {
	const auto name = special(value);
	return name ? *name : write(value, std::chars_format::general, digits);
}

template <class Number>
std::string shortest(Number value) {
	if (const auto name = special(value)) return *name;
	const double size = std::fabs(static_cast<double>(value));
	return write(value, size >= 1e-4 && size < 1e15 ? std::chars_format::fixed : std::chars_format::scientific);
}

std::string padded(std::int64_t value, std::size_t digits) {
	std::string text = toText(value);
	const std::size_t sign = value < 0;
	if (text.size() - sign < digits) text.insert(sign, digits - (text.size() - sign), '0');
	return text;
}

// "00.0#": "0" is a digit that always appears, "#" a decimal that appears only if it is needed.
std::string picture(double value, std::string_view form) {
	const std::size_t point = std::min(form.find('.'), form.size());
	const std::string_view decimals = form.substr(std::min(point + 1, form.size()));
	const auto whole = static_cast<std::size_t>(std::count(form.begin(), form.begin() + point, '0'));
	const auto fixed = static_cast<std::size_t>(std::count(decimals.begin(), decimals.end(), '0'));

	std::string text = fixedText(value, static_cast<int>(decimals.size()));
	const std::size_t sign = text.starts_with('-');
	if (!decimals.empty()) {
		const std::size_t least = text.size() - decimals.size() + fixed;
		while (text.size() > least && text.back() == '0') text.pop_back();
		if (text.back() == '.') text.pop_back();
	}
	std::size_t digits = std::min(text.find('.'), text.size()) - sign;
	if (whole == 0 && digits == 1 && text[sign] == '0') {
		text.erase(sign, 1);
		digits = 0;
	}
	if (digits < whole) text.insert(sign, whole - digits, '0');
	return text;
}

template <class Number>
Number read(std::string_view text, Number fallback) {
	const std::size_t start = text.find_first_not_of(" \t\r\n");
	if (start == std::string_view::npos) return fallback;
	text.remove_prefix(start);
	if (text.starts_with('+')) text.remove_prefix(1);
	Number value{};
	return std::from_chars(text.data(), text.data() + text.size(), value).ec == std::errc{} ? value : fallback;
}

} // namespace

std::string toText(std::int64_t value) {
	return std::to_string(value);
}
std::string generalText(double value) {
	return general(value, 15);
}
std::string generalText(float value) {
	return general(value, 7);
}
std::string shortestText(double value) {
	return shortest(value);
}
std::string shortestText(float value) {
	return shortest(value);
}

std::string fixedText(double value, int decimals) {
	if (!std::isfinite(value)) return *special(value);
	// Halves are judged by the fifteen digits that the number shows, not by the binary remainder behind them.
	const double scale = std::pow(10.0, decimals);
	const double scaled = std::fabs(value) * scale;
	if (scaled < 1e15) {
		const double rounded = std::floor(toDouble(general(scaled, 15)) + 0.5);
		value = rounded == 0 ? 0 : std::copysign(rounded / scale, value);
	}
	return write(value, std::chars_format::fixed, decimals);
}

std::int64_t toInt64(std::string_view text, std::int64_t fallback) {
	return read(text, fallback);
}
std::int32_t toInt32(std::string_view text, std::int32_t fallback) {
	return read(text, fallback);
}
double toDouble(std::string_view text, double fallback) {
	return read(text, fallback);
}

std::string FormatValue::write(std::string_view form) const {
	if (kind == Kind::Text) return std::string(text);
	if (form.empty()) {
		if (kind == Kind::Integer) return toText(integer);
		return kind == Kind::Float ? generalText(static_cast<float>(real)) : generalText(real);
	}
	const int digits = std::min(toInt32(form.substr(1)), 99);
	const double value = kind == Kind::Integer ? static_cast<double>(integer) : real;
	if (form.front() == 'D' || form.front() == 'd')
		return padded(
			kind == Kind::Integer ? integer : roundNearest<std::int64_t>(real), static_cast<std::size_t>(digits));
	if (form.front() == 'F' || form.front() == 'f') return fixedText(value, form.size() > 1 ? digits : 2);
	if (kind == Kind::Integer && form.find('.') == std::string_view::npos)
		return padded(integer, static_cast<std::size_t>(std::count(form.begin(), form.end(), '0')));
	return picture(value, form);
}

std::string formatValues(std::string_view pattern, std::initializer_list<FormatValue> values) {
	std::string result;
	result.reserve(pattern.size() + 16);
	for (std::size_t at = 0; at < pattern.size(); ++at) {
		const char character = pattern[at];
		if ((character == '{' || character == '}') && at + 1 < pattern.size() && pattern[at + 1] == character) {
			result += character;
			++at;
			continue;
		}
		const std::size_t end = character == '{' ? pattern.find('}', at) : std::string_view::npos;
		if (end != std::string_view::npos) {
			const std::string_view place = pattern.substr(at + 1, end - at - 1);
			const std::size_t colon = std::min(place.find(':'), place.size());
			const int index = toInt32(place.substr(0, colon), -1);
			if (index >= 0 && static_cast<std::size_t>(index) < values.size()) {
				result += values.begin()[index].write(place.substr(std::min(colon + 1, place.size())));
				at = end;
				continue;
			}
		}
		result += character;
	}
	return result;
}

} // namespace engine

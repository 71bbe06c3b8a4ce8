#pragma once

#include <concepts>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

class DateTime;
struct ValueType;

// What is bound to a "?" of a statement: a number, a text (dates are texts) or nothing.
struct Value {
	enum class Kind : std::uint8_t { Null, Integer, Real, Text };

	Value() = default;
	template <std::integral T>
	Value(T number) : kind(Kind::Integer), integer(static_cast<std::int64_t>(number)) {}
	Value(double number) : kind(Kind::Real), real(number) {}
	Value(std::string words) : kind(Kind::Text), text(std::move(words)) {}
	Value(std::string_view words) : kind(Kind::Text), text(words) {}
	Value(const char* words) : kind(Kind::Text), text(words) {}
	Value(const DateTime& time);
	template <class T>
	Value(const std::optional<T>& value) : Value(value ? Value(*value) : Value()) {}

	// The value of a record's member.
	static Value of(const ValueType& type, const void* member);

	Kind kind = Kind::Null;
	std::int64_t integer = 0;
	double real = 0;
	std::string text;
};

} // namespace engine

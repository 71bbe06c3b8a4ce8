#pragma once

#include "engine/reflect/Fields.h"

#include <stdexcept>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

// Converts records described by FIELDS to and from JSON.
//
// Names must match exactly. Unknown keys are ignored; an absent key or null leaves the member as it is, so a missing
// list differs from an empty one if the member is a std::optional. Numbers, texts and flags convert into one another,
// 64-bit integers exactly; a text that isn't a date reads as none. Anything else that doesn't fit is a JsonError.

namespace engine {

// A text that isn't JSON or doesn't fit the record. The message names the place, never the content.
struct JsonError : std::runtime_error {
	using std::runtime_error::runtime_error;
};

class JsonValue;

void readJson(std::string_view text, void* value, const ValueType& type);
void readJson(const JsonValue& json, void* value, const ValueType& type);
std::string writeJson(const void* value, const ValueType& type);
JsonValue makeJson(const void* value, const ValueType& type);

template <class T>
T fromJson(std::string_view text) {
	T value{};
	readJson(text, &value, *valueType<T>());
	return value;
}

template <class T>
std::string toJson(const T& value) {
	return writeJson(&value, *valueType<T>());
}

// JSON of any shape, for the few places that have no record for it: files of other programs, and answers put together
// from parts. What isn't there reads as null, and null as the fallback.
class JsonValue {
public:
	struct Member;
	using List = std::vector<JsonValue>;
	using Members = std::vector<Member>; // in the order they were written

	JsonValue() = default; // null
	JsonValue(bool value);
	JsonValue(int value);
	JsonValue(std::int64_t value);
	JsonValue(double value);
	JsonValue(const char* value);
	JsonValue(std::string value);
	JsonValue(List value);
	JsonValue(Members value);

	static JsonValue parse(std::string_view text); // throws JsonError
	static JsonValue object();
	static JsonValue list();
	template <class T>
	static JsonValue of(const T& record) {
		return makeJson(&record, *valueType<T>());
	}
	template <class T>
	T to() const {
		T value{};
		readJson(*this, &value, *valueType<T>());
		return value;
	}
	std::string toText() const;

	bool isNull() const { return std::holds_alternative<std::monostate>(content); }
	bool isList() const { return std::holds_alternative<List>(content); }
	bool isObject() const { return std::holds_alternative<Members>(content); }
	bool isText() const { return std::holds_alternative<std::string>(content); }

	bool flag(bool fallback = false) const;
	std::int64_t integer(std::int64_t fallback = 0) const;
	double number(double fallback = 0) const;
	std::string text(std::string_view fallback = {}) const;
	const List& items() const;      // empty unless it is a list
	const Members& members() const; // empty unless it is an object

	bool has(std::string_view key) const;
	const JsonValue& operator[](std::string_view key) const;
	const JsonValue& operator[](std::size_t index) const;
	// Replaces the member of that key, or adds it at the end; a null becomes an object first.
	JsonValue& set(std::string_view key, JsonValue value);
	JsonValue& add(JsonValue value); // to a list; a null becomes one first

private:
	friend bool sendJson(const JsonValue& json, class JsonSink& sink);
	std::variant<std::monostate, bool, std::int64_t, double, std::string, List, Members> content;
};

struct JsonValue::Member {
	std::string key;
	JsonValue value;
};

// Defined here because they need the complete Member.
inline JsonValue::JsonValue(bool value) : content(value) {}
inline JsonValue::JsonValue(int value) : content(std::int64_t{value}) {}
inline JsonValue::JsonValue(std::int64_t value) : content(value) {}
inline JsonValue::JsonValue(double value) : content(value) {}
inline JsonValue::JsonValue(const char* value) : content(std::string(value)) {}
inline JsonValue::JsonValue(std::string value) : content(std::move(value)) {}
inline JsonValue::JsonValue(List value) : content(std::move(value)) {}
inline JsonValue::JsonValue(Members value) : content(std::move(value)) {}
inline JsonValue JsonValue::object() {
	return JsonValue(Members());
}
inline JsonValue JsonValue::list() {
	return JsonValue(List());
}

} // namespace engine

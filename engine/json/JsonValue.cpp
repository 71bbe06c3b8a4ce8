#include "engine/json/JsonSink.h"

#include "engine/core/Numbers.h"

#include <algorithm>

namespace engine {

JsonValue JsonValue::parse(std::string_view text) {
	JsonValueSink sink;
	parseJson(text, sink);
	return std::move(sink.result);
}

std::string JsonValue::toText() const {
	JsonTextSink sink;
	sendJson(*this, sink);
	return std::move(sink.text);
}

bool JsonValue::flag(bool fallback) const {
	return isNull() ? fallback : to<bool>();
}
std::int64_t JsonValue::integer(std::int64_t fallback) const {
	return isNull() ? fallback : to<std::int64_t>();
}
double JsonValue::number(double fallback) const {
	return isNull() ? fallback : to<double>();
}
std::string JsonValue::text(std::string_view fallback) const {
	return isNull() ? std::string(fallback) : to<std::string>();
}

const JsonValue::List& JsonValue::items() const {
	static const List none;
	const List* const items = std::get_if<List>(&content);
	return items ? *items : none;
}

const JsonValue::Members& JsonValue::members() const {
	static const Members none;
	const Members* const members = std::get_if<Members>(&content);
	return members ? *members : none;
}

bool JsonValue::has(std::string_view key) const {
	return std::ranges::any_of(members(), [&](const Member& member) { return member.key == key; });
}

const JsonValue& JsonValue::operator[](std::string_view key) const {
	static const JsonValue nothing;
	const Members& all = members();
	// If a key appears twice, the last one counts, as it does for a record.
	const auto found = std::find_if(all.rbegin(), all.rend(), [&](const Member& member) { return member.key == key; });
	return found == all.rend() ? nothing : found->value;
}

const JsonValue& JsonValue::operator[](std::size_t index) const {
	static const JsonValue nothing;
	return index < items().size() ? items()[index] : nothing;
}

JsonValue& JsonValue::set(std::string_view key, JsonValue value) {
	if (isNull()) content = Members();
	auto& members = std::get<Members>(content);
	const auto found = std::ranges::find(members, key, &Member::key);
	if (found != members.end())
		found->value = std::move(value);
	else
		members.push_back({std::string(key), std::move(value)});
	return *this;
}

JsonValue& JsonValue::add(JsonValue value) {
	if (isNull()) content = List();
	std::get<List>(content).push_back(std::move(value));
	return *this;
}

bool sendJson(const JsonValue& json, JsonSink& sink) {
	if (json.isNull()) return sink.null();
	if (json.isList()) {
		return sink.startArray() &&
			std::ranges::all_of(json.items(), [&](const JsonValue& item) { return sendJson(item, sink); }) &&
			sink.end();
	}
	if (json.isObject()) {
		return sink.startObject() &&
			std::ranges::all_of(json.members(),
				[&](const JsonValue::Member& member) {
					return sink.key(member.key) && sendJson(member.value, sink);
				}) &&
			sink.end();
	}
	if (const auto* const flag = std::get_if<bool>(&json.content)) return sink.boolean(*flag);
	if (const auto* const integer = std::get_if<std::int64_t>(&json.content)) return sink.integer(*integer);
	if (const auto* const real = std::get_if<double>(&json.content))
		return std::isfinite(*real) ? sink.real(*real, shortestText(*real)) : sink.null();
	return sink.string(std::get<std::string>(json.content));
}

bool JsonValueSink::key(const std::string& name) {
	levels.back().key = name;
	return true;
}

bool JsonValueSink::end() {
	Level level = std::move(levels.back());
	levels.pop_back();
	return put(level.isList ? JsonValue(std::move(level.items)) : JsonValue(std::move(level.members)));
}

bool JsonValueSink::open(bool isList) {
	if (levels.size() >= DEEPEST) {
		problem = "it is nested too deeply";
		return false;
	}
	levels.push_back({.isList = isList});
	return true;
}

bool JsonValueSink::put(JsonValue value) {
	if (levels.empty())
		result = std::move(value);
	else if (levels.back().isList)
		levels.back().items.push_back(std::move(value));
	else
		levels.back().members.push_back({std::move(levels.back().key), std::move(value)});
	return true;
}

} // namespace engine

#pragma once

#include "engine/json/Json.h"

#include <cstddef>
#include <string>
#include <string_view>
#include <vector>

// How JSON is passed around in this folder: a text, a record or a JsonValue sends an event for each thing in it, and a
// sink turns the events into a text, a record or a JsonValue.

namespace engine {

// An event returns false to end the reading; `problem` then says why.
class JsonSink {
public:
	// Deeper than any answer or file of the game; nesting beyond it would only exhaust the stack.
	static constexpr std::size_t DEEPEST = 200;

	virtual ~JsonSink() = default;
	virtual bool null() = 0;
	virtual bool boolean(bool value) = 0;
	virtual bool integer(std::int64_t value) = 0;
	virtual bool real(double value, std::string_view written) = 0;
	virtual bool string(std::string_view value) = 0;
	virtual bool startObject() = 0;
	virtual bool key(const std::string& name) = 0;
	virtual bool startArray() = 0;
	virtual bool end() = 0; // of the object or array begun last

	std::string problem;
};

class JsonValueSink : public JsonSink {
public:
	JsonValue result;

	bool null() override { return put({}); }
	bool boolean(bool value) override { return put(value); }
	bool integer(std::int64_t value) override { return put(value); }
	bool real(double value, std::string_view) override { return put(value); }
	bool string(std::string_view value) override { return put(std::string(value)); }
	bool startObject() override { return open(false); }
	bool key(const std::string& name) override;
	bool startArray() override { return open(true); }
	bool end() override;

private:
	struct Level {
		bool isList;
		JsonValue::List items;
		JsonValue::Members members;
		std::string key;
	};
	bool open(bool isList);
	bool put(JsonValue value);
	std::vector<Level> levels;
};

class JsonTextSink : public JsonSink {
public:
	std::string text;

	bool null() override { return put("null"); }
	bool boolean(bool value) override { return put(value ? "true" : "false"); }
	bool integer(std::int64_t value) override;
	bool real(double value, std::string_view written) override;
	bool string(std::string_view value) override;
	bool startObject() override { return open('{', '}'); }
	bool key(const std::string& name) override;
	bool startArray() override { return open('[', ']'); }
	bool end() override;

private:
	bool put(std::string_view written);
	bool open(char start, char end);
	void separate();
	std::string ends;        // the closing brackets still to come
	bool isFollower = false; // something precedes it on the same level
};

// Throws JsonError if the text isn't JSON or the sink refuses it.
void parseJson(std::string_view text, JsonSink& sink);
bool sendJson(const JsonValue& json, JsonSink& sink);

} // namespace engine

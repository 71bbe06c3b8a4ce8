#include "engine/json/JsonSink.h"

#include "engine/core/Numbers.h"

#include <nlohmann/json.hpp>

#include <limits>

namespace engine {

namespace {

// Passes on the events of the library's parser.
class ParserEvents : public nlohmann::json_sax<nlohmann::json> {
public:
	explicit ParserEvents(JsonSink& sink) : sink(sink) {}

	bool null() override { return sink.null(); }
	bool boolean(bool value) override { return sink.boolean(value); }
	bool number_integer(std::int64_t value) override { return sink.integer(value); }
	bool number_unsigned(std::uint64_t value) override {
		if (value <= static_cast<std::uint64_t>(std::numeric_limits<std::int64_t>::max()))
			return sink.integer(static_cast<std::int64_t>(value));
		return sink.real(static_cast<double>(value), std::to_string(value));
	}
	bool number_float(double value, const std::string& written) override { return sink.real(value, written); }
	bool string(std::string& value) override { return sink.string(value); }
	bool binary(nlohmann::json::binary_t&) override { return false; }
	bool start_object(std::size_t) override { return sink.startObject(); }
	bool key(std::string& name) override { return sink.key(name); }
	bool end_object() override { return sink.end(); }
	bool start_array(std::size_t) override { return sink.startArray(); }
	bool end_array() override { return sink.end(); }
	bool parse_error(std::size_t place, const std::string&, const nlohmann::detail::exception&) override {
		sink.problem = "it breaks off or goes wrong at byte " + std::to_string(place);
		return false;
	}

private:
	JsonSink& sink;
};

} // namespace

void parseJson(std::string_view text, JsonSink& sink) {
	ParserEvents events(sink);
	if (!nlohmann::json::sax_parse(text, &events)) throw JsonError("This JSON cannot be read: " + sink.problem + ".");
}

bool JsonTextSink::integer(std::int64_t value) {
	return put(toText(value));
}

bool JsonTextSink::real(double value, std::string_view written) {
	return written.empty() ? put(shortestText(value)) : put(written);
}

bool JsonTextSink::string(std::string_view value) {
	using nlohmann::json;
	return put(json(value).dump(-1, ' ', false, json::error_handler_t::replace));
}

bool JsonTextSink::key(const std::string& name) {
	string(name);
	text += ':';
	isFollower = false;
	return true;
}

bool JsonTextSink::end() {
	text += ends.back();
	ends.pop_back();
	isFollower = true;
	return true;
}

bool JsonTextSink::put(std::string_view written) {
	separate();
	text += written;
	return true;
}

bool JsonTextSink::open(char start, char end) {
	separate();
	text += start;
	ends += end;
	isFollower = false;
	return true;
}

void JsonTextSink::separate() {
	if (isFollower) text += ',';
	isFollower = true;
}

} // namespace engine

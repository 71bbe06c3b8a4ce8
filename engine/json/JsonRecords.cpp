#include "engine/json/JsonSink.h"

#include "engine/core/DateTime.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <charconv>
#include <limits>
#include <optional>
#include <unordered_map>

namespace engine {

namespace {

// A number, text or flag as it stood in the JSON.
struct Scalar {
	enum class Form : std::uint8_t { Boolean, Integer, Real, Text } form;
	std::int64_t integer = 0; // 0 or 1 for a flag
	double real = 0;
	std::string_view text = {}; // as written, for a real number too

	template <class Number>
	std::optional<Number> whole() const {
		if (form == Form::Text || form == Form::Real) {
			const std::string trimmed = trim(text);
			std::int64_t exact = 0;
			const auto [end, error] = std::from_chars(trimmed.data(), trimmed.data() + trimmed.size(), exact);
			if (error == std::errc{} && end == trimmed.data() + trimmed.size()) return fitting<Number>(exact);
			const auto value = number();
			if (!value || !(std::fabs(*value) < 9.2e18)) return std::nullopt;
			return fitting<Number>(roundNearest<std::int64_t>(*value));
		}
		return fitting<Number>(integer);
	}

	std::optional<double> number() const {
		if (form == Form::Real) return real;
		if (form != Form::Text) return static_cast<double>(integer);
		const std::string trimmed = trim(text);
		double value = 0;
		const auto [end, error] = std::from_chars(trimmed.data(), trimmed.data() + trimmed.size(), value);
		if (error != std::errc{} || end != trimmed.data() + trimmed.size()) return std::nullopt;
		return value;
	}

	std::optional<bool> flag() const {
		if (form == Form::Text) {
			const std::string word = toLower(trim(text));
			if (word == "true") return true;
			if (word == "false") return false;
		}
		const auto value = number();
		return value ? std::optional(*value != 0) : std::nullopt;
	}

	std::string written() const {
		if (form == Form::Boolean) return integer ? "true" : "false";
		return form == Form::Integer ? toText(integer) : std::string(text);
	}

private:
	template <class Number>
	static std::optional<Number> fitting(std::int64_t value) {
		if (value < std::numeric_limits<Number>::min() || value > std::numeric_limits<Number>::max())
			return std::nullopt;
		return static_cast<Number>(value);
	}
};

template <class Member, class Value>
bool store(void* member, const std::optional<Value>& value) {
	if (value) *static_cast<Member*>(member) = static_cast<Member>(*value);
	return value.has_value();
}

bool storeScalar(const Scalar& scalar, void* member, Kind kind) {
	// An empty text counts as null.
	const bool blank = scalar.form == Scalar::Form::Text && scalar.text.empty();
	if (blank && kind != Kind::Text && kind != Kind::DateTime) return kind < Kind::Text;
	switch (kind) {
	case Kind::Boolean:
		return store<bool>(member, scalar.flag());
	case Kind::Int16:
		return store<std::int16_t>(member, scalar.whole<std::int16_t>());
	case Kind::Int32:
		return store<std::int32_t>(member, scalar.whole<std::int32_t>());
	case Kind::Int64:
		return store<std::int64_t>(member, scalar.whole<std::int64_t>());
	case Kind::Float:
		return store<float>(member, scalar.number());
	case Kind::Double:
		return store<double>(member, scalar.number());
	case Kind::Text:
		*static_cast<std::string*>(member) = scalar.written();
		return true;
	case Kind::DateTime:
		*static_cast<DateTime*>(member) = DateTime::parse(scalar.text);
		return scalar.form == Scalar::Form::Text;
	default:
		return false;
	}
}

// Fills a value while the JSON is parsed, without a tree in between.
class RecordSink : public JsonSink {
public:
	RecordSink(void* value, const ValueType& type) : next{value, &type} {}

	bool null() override {
		if (skipped == 0 && next.type && !levels.empty() && levels.back().type->kind == Kind::List &&
			next.type->kind == Kind::Optional)
			levels.back().type->append(levels.back().value);
		return done();
	}
	bool boolean(bool value) override { return scalar({.form = Scalar::Form::Boolean, .integer = value}); }
	bool integer(std::int64_t value) override { return scalar({.form = Scalar::Form::Integer, .integer = value}); }
	bool real(double value, std::string_view written) override {
		return scalar({.form = Scalar::Form::Real, .real = value, .text = written});
	}
	bool string(std::string_view value) override { return scalar({.form = Scalar::Form::Text, .text = value}); }

	bool key(const std::string& name) override {
		if (skipped > 0) return true;
		Level& level = levels.back();
		level.key = name;
		if (level.type->kind == Kind::Map)
			next = {nullptr, level.type->element()};
		else
			next = member(level, name);
		return true;
	}
	bool startObject() override { return open(Kind::Record, Kind::Map); }
	bool startArray() override { return open(Kind::List, Kind::List); }
	bool end() override {
		if (skipped > 0) {
			--skipped;
		} else {
			levels.pop_back();
		}
		return done();
	}

private:
	struct Place {
		void* value = nullptr;           // null for an element that is not made yet
		const ValueType* type = nullptr; // null for what the record doesn't have
	};
	struct Level {
		void* value;
		const ValueType* type;
		std::string key;
	};
	struct Step {
		std::ptrdiff_t offset;
		const ValueType* type;
	};
	using Steps = std::unordered_map<std::string_view, Step>;

	// Makes the element that the next value goes into, and steps through std::optional.
	Place arrive() {
		Place place = next;
		if (!place.value && place.type) {
			const Level& level = levels.back();
			place.value = level.type->kind == Kind::Map ? level.type->insert(level.value, level.key)
														: level.type->append(level.value);
		}
		while (place.type && place.type->kind == Kind::Optional) {
			const bool full = place.type->size(place.value) > 0;
			place = {full ? place.type->at(place.value, 0) : place.type->append(place.value), place.type->element()};
		}
		return place;
	}

	bool scalar(const Scalar& value) {
		if (skipped > 0 || !next.type) return done();
		const Place place = arrive();
		return storeScalar(value, place.value, place.type->kind) ? done() : refuse();
	}

	bool open(Kind one, Kind other) {
		if (levels.size() + skipped >= JsonSink::DEEPEST) {
			problem = "it is nested too deeply";
			return false;
		}
		if (skipped > 0 || !next.type) {
			++skipped;
			return true;
		}
		const Place place = arrive();
		if (place.type->kind != one && place.type->kind != other) return refuse();
		levels.push_back({place.value, place.type, {}});
		if (place.type->kind == Kind::List) {
			place.type->clear(place.value);
			next = {nullptr, place.type->element()};
		} else if (place.type->kind == Kind::Map) {
			place.type->clear(place.value);
		}
		return true;
	}

	// After a value, the next one in a list is another element; in an object its key comes first.
	bool done() {
		if (skipped > 0 || levels.empty()) return true;
		const Level& level = levels.back();
		next = level.type->kind == Kind::List ? Place{nullptr, level.type->element()} : Place{};
		return true;
	}

	bool refuse() {
		for (const Level& level : levels)
			if (level.type->kind != Kind::List) problem += (problem.empty() ? "" : ".") + level.key;
		problem = "\"" + problem + "\" holds something of another kind";
		return false;
	}

	Place member(const Level& level, const std::string& name) {
		const RecordType* const record = level.type->record();
		Steps& steps = known[record];
		if (steps.empty())
			record->each(level.value, [&](const Field& field, void* member) {
				steps[field.name] = {static_cast<char*>(member) - static_cast<char*>(level.value), field.type};
			});
		const auto step = steps.find(name);
		if (step == steps.end()) return {};
		return {static_cast<char*>(level.value) + step->second.offset, step->second.type};
	}

	Place next;
	std::vector<Level> levels;
	std::size_t skipped = 0; // levels of what the record doesn't have
	std::unordered_map<const RecordType*, Steps> known;
};

// Sends what a record holds to a sink.
void send(const void* value, const ValueType& type, JsonSink& sink) {
	const auto number = [&](const std::string& written) {
		// Goes by the written digits, so that a float of 0.1 doesn't become 0.10000000149.
		const double real = toDouble(written, NAN);
		std::isfinite(real) ? sink.real(real, written) : sink.null();
	};
	switch (type.kind) {
	case Kind::Boolean:
		sink.boolean(*static_cast<const bool*>(value));
		break;
	case Kind::Int16:
		sink.integer(*static_cast<const std::int16_t*>(value));
		break;
	case Kind::Int32:
		sink.integer(*static_cast<const std::int32_t*>(value));
		break;
	case Kind::Int64:
		sink.integer(*static_cast<const std::int64_t*>(value));
		break;
	case Kind::Float:
		number(shortestText(*static_cast<const float*>(value)));
		break;
	case Kind::Double:
		number(shortestText(*static_cast<const double*>(value)));
		break;
	case Kind::Text:
		sink.string(*static_cast<const std::string*>(value));
		break;
	case Kind::DateTime: {
		const DateTime date = *static_cast<const DateTime*>(value);
		date ? sink.string(date.toText()) : sink.null();
		break;
	}
	case Kind::Record:
		sink.startObject();
		type.record()->each(value, [&](const Field& field, const void* member) {
			sink.key(field.name);
			send(member, *field.type, sink);
		});
		sink.end();
		break;
	case Kind::Optional:
		type.size(value) > 0 ? send(type.at(const_cast<void*>(value), 0), *type.element(), sink) : void(sink.null());
		break;
	case Kind::List:
		sink.startArray();
		for (std::size_t i = 0; i < type.size(value); ++i)
			send(type.at(const_cast<void*>(value), i), *type.element(), sink);
		sink.end();
		break;
	case Kind::Map: {
		struct Context {
			const ValueType& element;
			JsonSink& sink;
		} context{*type.element(), sink};
		sink.startObject();
		type.visit(value, &context, [](void* context, const std::string& key, const void* element) {
			auto& [type, sink] = *static_cast<Context*>(context);
			sink.key(key);
			send(element, type, sink);
		});
		sink.end();
		break;
	}
	}
}

} // namespace

void readJson(std::string_view text, void* value, const ValueType& type) {
	RecordSink sink(value, type);
	parseJson(text, sink);
}

void readJson(const JsonValue& json, void* value, const ValueType& type) {
	RecordSink sink(value, type);
	if (!sendJson(json, sink)) throw JsonError("This JSON cannot be read: " + sink.problem + ".");
}

std::string writeJson(const void* value, const ValueType& type) {
	JsonTextSink sink;
	send(value, type, sink);
	return std::move(sink.text);
}

JsonValue makeJson(const void* value, const ValueType& type) {
	JsonValueSink sink;
	send(value, type, sink);
	return std::move(sink.result);
}

} // namespace engine

#include "engine/layout/Binding.h"

#include <algorithm>
#include <charconv>
#include <map>

namespace engine {

const ClassLine* ClassLine::first = nullptr;

ClassLine::ClassLine(const char* name, decltype(make) make, decltype(cast) cast, decltype(members) members,
	decltype(operations) operations)
	: name(name), make(make), cast(cast), members(members), operations(operations), next(first) {
	first = this;
}

namespace {

ClassInfo describe(const char* name, std::unique_ptr<Component> (*make)(), Component& sample) {
	ClassInfo info{name, make, {}, {}};
	for (const ClassLine* line = ClassLine::first; line; line = line->next) {
		if (!line->cast(sample)) continue;
		for (const Member& member : line->members()) info.members.push_back({member, line->cast, line->name});
		for (const Operation& operation : line->operations())
			info.operations.push_back({operation, line->cast, line->name});
	}
	return info;
}

template <class Entries>
auto* findEntry(const Entries& entries, const std::string& name) {
	const auto found = std::ranges::find(entries, name, [](const auto& entry) { return entry.name; });
	return found == entries.end() ? nullptr : &*found;
}

} // namespace

const ClassInfo* ClassInfo::find(const std::string& name) {
	static std::map<std::string, ClassInfo> known;
	if (const auto found = known.find(name); found != known.end()) return &found->second;
	for (const ClassLine* line = ClassLine::first; line; line = line->next)
		if (name == line->name)
			if (const auto sample = line->make())
				return &known.emplace(name, describe(line->name, line->make, *sample)).first->second;
	return nullptr;
}

const ClassInfo::Bound<Member>* ClassInfo::member(const std::string& name) const {
	return findEntry(members, name);
}
const ClassInfo::Bound<Operation>* ClassInfo::operation(const std::string& name) const {
	return findEntry(operations, name);
}

namespace {

template <class T>
bool parseNumber(const std::string& text, T& value) {
	const char* end = text.data() + text.size();
	T parsed{};
	const auto [stop, error] = std::from_chars(text.data(), end, parsed);
	if (error != std::errc() || stop != end) return false;
	value = parsed;
	return true;
}

// Numbers with spaces between them; returns how many, or 0 for anything else.
int parseNumbers(const std::string& text, float (&values)[3]) {
	const char* at = text.data();
	const char* const end = at + text.size();
	for (int count = 0;; ++count) {
		while (at != end && *at == ' ') ++at;
		if (at == end) return count;
		if (count == 3) return 0;
		const auto [stop, error] = std::from_chars(at, end, values[count]);
		if (error != std::errc() || (stop != end && *stop != ' ')) return 0;
		at = stop;
	}
}

} // namespace

bool parseValue(const std::string& text, bool& value) {
	if (text != "true" && text != "false") return false;
	value = text == "true";
	return true;
}
bool parseValue(const std::string& text, int& value) {
	return parseNumber(text, value);
}
bool parseValue(const std::string& text, std::int64_t& value) {
	return parseNumber(text, value);
}
bool parseValue(const std::string& text, float& value) {
	return parseNumber(text, value);
}
bool parseValue(const std::string& text, double& value) {
	return parseNumber(text, value);
}
bool parseValue(const std::string& text, std::string& value) {
	value = text;
	return true;
}

bool parseValue(const std::string& text, Vec2& value) {
	float parts[3];
	if (parseNumbers(text, parts) != 2) return false;
	value = {parts[0], parts[1]};
	return true;
}

bool parseValue(const std::string& text, Vec3& value) {
	float parts[3] = {};
	if (parseNumbers(text, parts) < 2) return false;
	value = {parts[0], parts[1], parts[2]};
	return true;
}

bool parseValue(const std::string& text, Color& value) {
	if ((text.size() != 7 && text.size() != 9) || text[0] != '#') return false;
	std::uint32_t bits = 0;
	const auto [stop, error] = std::from_chars(text.data() + 1, text.data() + text.size(), bits, 16);
	if (error != std::errc() || stop != text.data() + text.size()) return false;
	const float alpha = text.size() == 9 ? float(bits & 255) / 255 : 1;
	value = Color::hex(text.size() == 9 ? bits >> 8 : bits);
	value.a = alpha;
	return true;
}

} // namespace engine

#include "engine/layout/Binding.h"

#include <charconv>
#include <cstdint>
#include <sstream>

namespace engine {

const ClassLine* ClassLine::first = nullptr;

ClassLine::ClassLine(const char* name, decltype(make) make, decltype(cast) cast, decltype(members) members,
	decltype(operations) operations)
	: name(name), make(make), cast(cast), members(members), operations(operations), next(first) {
	first = this;
}

namespace {

template <class T>
bool parseNumber(const std::string& text, T& value) {
	const char* end = text.data() + text.size();
	T parsed;
	const auto [stop, error] = std::from_chars(text.data(), end, parsed);
	if (error != std::errc() || stop != end) return false;
	value = parsed;
	return true;
}

// Numbers with spaces between them; answers how many.
int parseNumbers(const std::string& text, float (&values)[3]) {
	std::istringstream words(text);
	std::string word;
	int count = 0;
	while (words >> word)
		if (count == 3 || !parseNumber(word, values[count++])) return 0;
	return count;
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

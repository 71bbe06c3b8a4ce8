#include "engine/core/Text.h"

#include <algorithm>

namespace engine {

namespace {

bool isContinuation(char byte) {
	return (static_cast<unsigned char>(byte) & 0xC0) == 0x80;
}

std::size_t bytesOf(std::string_view text, std::size_t characters) {
	std::size_t bytes = 0;
	for (; characters > 0 && bytes < text.size(); --characters) bytes += characterSize(text.substr(bytes));
	return bytes;
}

} // namespace

std::size_t characterSize(std::string_view text) {
	if (text.empty()) return 0;
	const auto first = static_cast<unsigned char>(text.front());
	const std::size_t size = first >= 0xF0 && first < 0xF5 ? 4
		: first >= 0xE0 && first < 0xF0                    ? 3
		: first >= 0xC2 && first < 0xE0                    ? 2
														   : 1;
	if (size > text.size()) return 1;
	return std::all_of(text.begin() + 1, text.begin() + static_cast<std::ptrdiff_t>(size), isContinuation) ? size : 1;
}

std::size_t length(std::string_view text) {
	std::size_t count = 0;
	for (; !text.empty(); ++count) text.remove_prefix(characterSize(text));
	return count;
}

std::string substring(std::string_view text, std::size_t start, std::size_t count) {
	text.remove_prefix(bytesOf(text, start));
	return std::string(text.substr(0, bytesOf(text, count)));
}

std::vector<std::string> characters(std::string_view text) {
	std::vector<std::string> result;
	while (!text.empty()) {
		const std::size_t size = characterSize(text);
		result.emplace_back(text.substr(0, size));
		text.remove_prefix(size);
	}
	return result;
}

std::string validText(std::string_view text) {
	std::string result;
	result.reserve(text.size());
	while (!text.empty()) {
		const std::size_t size = characterSize(text);
		if (size == 1 && static_cast<unsigned char>(text.front()) >= 0x80)
			result += '?';
		else
			result += text.substr(0, size);
		text.remove_prefix(size);
	}
	return result;
}

std::vector<std::string> split(std::string_view text, std::string_view separator) {
	std::vector<std::string> parts;
	if (!separator.empty())
		for (std::size_t end; (end = text.find(separator)) != std::string_view::npos;) {
			parts.emplace_back(text.substr(0, end));
			text.remove_prefix(end + separator.size());
		}
	parts.emplace_back(text);
	return parts;
}

std::string join(const std::vector<std::string>& parts, std::string_view separator) {
	std::string result;
	for (std::size_t i = 0; i < parts.size(); ++i) {
		if (i > 0) result += separator;
		result += parts[i];
	}
	return result;
}

std::string trim(std::string_view text) {
	constexpr std::string_view blanks = " \t\r\n\f\v";
	const std::size_t start = text.find_first_not_of(blanks);
	if (start == std::string_view::npos) return {};
	return std::string(text.substr(start, text.find_last_not_of(blanks) - start + 1));
}

std::string replace(std::string_view text, std::string_view part, std::string_view by) {
	return part.empty() ? std::string(text) : join(split(text, part), by);
}

std::string toLower(std::string_view text) {
	std::string result(text);
	for (char& character : result)
		if (character >= 'A' && character <= 'Z') character += 'a' - 'A';
	return result;
}

std::string toUpper(std::string_view text) {
	std::string result(text);
	for (char& character : result)
		if (character >= 'a' && character <= 'z') character -= 'a' - 'A';
	return result;
}

bool contains(std::string_view text, std::string_view part) {
	return text.find(part) != std::string_view::npos;
}

} // namespace engine

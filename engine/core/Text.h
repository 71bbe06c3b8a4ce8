#pragma once

#include <cstddef>
#include <string>
#include <string_view>
#include <vector>

// Helpers for UTF-8 text. Lengths and positions count characters, not bytes; an invalid byte counts as one character.

namespace engine {

std::size_t length(std::string_view text);
std::string substring(std::string_view text, std::size_t start, std::size_t count = std::string_view::npos);
std::vector<std::string> characters(std::string_view text);
// How many bytes the character at the front takes; 0 for an empty text.
std::size_t characterSize(std::string_view text);
// The text with every invalid byte replaced by "?".
std::string validText(std::string_view text);

// The parts between the separators, empty ones included; an empty text is one empty part.
std::vector<std::string> split(std::string_view text, std::string_view separator);
std::string join(const std::vector<std::string>& parts, std::string_view separator);
std::string trim(std::string_view text); // without blanks, tabs and line ends on both sides
std::string replace(std::string_view text, std::string_view part, std::string_view by);
std::string toLower(std::string_view text); // A to Z only
std::string toUpper(std::string_view text);
bool contains(std::string_view text, std::string_view part);

} // namespace engine

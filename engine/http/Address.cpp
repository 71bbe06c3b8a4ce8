#include "engine/http/Address.h"

#include "engine/core/Text.h"

#include <algorithm>
#include <charconv>

namespace engine {

namespace {

struct Parts {
	std::string_view scheme;
	std::string_view authority;
	std::string_view path;
};

Parts partsOf(std::string_view address) {
	Parts parts;
	address = address.substr(0, address.find_first_of("?#"));
	const std::size_t end = address.find("://");
	if (end == std::string_view::npos) return {{}, {}, address};
	parts.scheme = address.substr(0, end);
	address.remove_prefix(end + 3);
	const std::size_t slash = std::min(address.find('/'), address.size());
	parts.authority = address.substr(0, slash);
	parts.path = address.substr(slash);
	if (const std::size_t user = parts.authority.rfind('@'); user != std::string_view::npos)
		parts.authority.remove_prefix(user + 1);
	return parts;
}

bool isPlain(unsigned char character) {
	return (character >= 'a' && character <= 'z') || (character >= 'A' && character <= 'Z') ||
		(character >= '0' && character <= '9') ||
		std::string_view("-._~").find(static_cast<char>(character)) != std::string_view::npos;
}

} // namespace

std::string percentEncoded(std::string_view text) {
	std::string result;
	result.reserve(text.size());
	for (const unsigned char character : text) {
		if (isPlain(character))
			result += static_cast<char>(character);
		else
			result.append({'%', "0123456789ABCDEF"[character >> 4], "0123456789ABCDEF"[character & 15]});
	}
	return result;
}

std::string percentDecoded(std::string_view text) {
	std::string result;
	for (std::size_t at = 0; at < text.size(); ++at) {
		unsigned byte = 0;
		const char* const digits = text.data() + at + 1;
		const bool isEncoded =
			text[at] == '%' && at + 2 < text.size() && std::from_chars(digits, digits + 2, byte, 16).ptr == digits + 2;
		result += isEncoded ? static_cast<char>(byte) : text[at];
		if (isEncoded) at += 2;
	}
	return result;
}

std::string formText(const FormFields& fields) {
	std::string text;
	for (const auto& [key, value] : fields) {
		if (!text.empty()) text += '&';
		text += percentEncoded(key) + '=' + percentEncoded(value);
	}
	return text;
}

FormFields formFields(std::string_view text) {
	FormFields fields;
	for (const std::string& field : split(replace(text, "+", " "), "&")) {
		const std::size_t sign = std::min(field.find('='), field.size());
		if (!field.empty())
			fields.emplace_back(
				percentDecoded(field.substr(0, sign)), percentDecoded(field.substr(std::min(sign + 1, field.size()))));
	}
	return fields;
}

std::string loggedAddress(std::string_view address) {
	const Parts parts = partsOf(address);
	if (parts.scheme.empty()) return std::string(parts.path);
	return std::string(parts.scheme) + "://" + std::string(parts.authority) + std::string(parts.path);
}

std::string hostOf(std::string_view address) {
	const std::string_view authority = partsOf(address).authority;
	if (authority.starts_with('[')) return toLower(authority.substr(0, authority.find(']') + 1));
	return toLower(authority.substr(0, authority.find(':')));
}

bool isWebAddress(std::string_view address) {
	const std::string scheme = toLower(partsOf(address).scheme);
	const bool isClean =
		std::ranges::none_of(address, [](unsigned char character) { return character <= ' ' || character == 127; });
	return (scheme == "http" || scheme == "https") && !hostOf(address).empty() && isClean;
}

} // namespace engine

#include "host/Form.h"

#include "game/net/ListField.h"
#include "host/Refusal.h"

#include <charconv>

namespace {

std::int64_t toNumber(std::string_view text) {
	std::int64_t value = 0;
	const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
	demand(error == std::errc() && end == text.data() + text.size(), "That request makes no sense.");
	return value;
}

} // namespace

std::string Form::text(const std::string& name) const {
	const auto field = fields.find(name);
	return field == fields.end() ? "" : field->second;
}

std::int64_t Form::number(const std::string& name) const {
	return toNumber(text(name));
}

std::int64_t Form::number(const std::string& name, std::int64_t fallback) const {
	return has(name) ? number(name) : fallback;
}

bool Form::flag(const std::string& name) const {
	const std::string value = text(name);
	return value == "True" || value == "true" || value == "1";
}

std::vector<std::int64_t> Form::numbers(const std::string& name) const {
	std::vector<std::int64_t> values;
	const std::string all = text(name);
	for (std::size_t start = 0; start < all.size();) {
		const std::size_t end = std::min(all.find(',', start), all.size());
		if (end > start) values.push_back(toNumber(std::string_view(all).substr(start, end - start)));
		start = end + 1;
	}
	return values;
}

std::vector<std::int64_t> Form::list(const std::string& name, const std::string& member) const {
	std::vector<std::int64_t> values;
	for (;;) {
		const std::string key = listField(name, values.size(), member);
		if (!has(key)) return values;
		values.push_back(number(key));
	}
}

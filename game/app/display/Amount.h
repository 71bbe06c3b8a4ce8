#pragma once

#include "engine/core/InterfaceText.h"
#include "engine/core/Numbers.h"

#include <cstdint>
#include <string>

// A text with a count in it. If that is 1, the text is the one whose key ends in ".one".
inline std::string countText(const std::string& key, std::int64_t count) {
	return engine::interfaceText(count == 1 ? key + ".one" : key, count);
}

// An amount for places that have room for eight digits: "99999999", then "100.0M". It is never rounded up.
inline std::string shortAmount(std::int64_t amount) {
	constexpr std::int64_t million = 1'000'000;
	if (amount < 100 * million) return engine::toText(amount);
	const bool billions = amount >= 100'000 * million;
	const std::int64_t tenths = amount / (billions ? 100 * million : million / 10);
	return engine::formatText(engine::interfaceText(billions ? "common.billions" : "common.millions"),
		engine::toText(tenths / 10) + "." + engine::toText(tenths % 10));
}

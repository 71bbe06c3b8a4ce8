#pragma once

#include <cstdint>

// What the value of exchanged fragments brings: a common fragment for each full measure. The rest counts towards the
// next one.
struct FragmentExchange {
	std::int64_t gained;
	std::int64_t rest;

	FragmentExchange(std::int64_t value, std::int32_t measure)
		: gained(measure > 0 ? value / measure : 0), rest(measure > 0 ? value % measure : value) {}
};

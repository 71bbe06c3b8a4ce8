#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// A line of the league's news.
struct LeagueReportRecord {
	std::int64_t id = 0;
	std::string des; // with colours in the text
	FIELDS(LeagueReportRecord, id, des)
};

#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// One line of the league report feed: id (64-bit integer) and des (text: the report line, which may hold the UI
// toolkit's six-digit colour tags in square brackets).
struct LeagueReportRecord {
	std::int64_t id = 0;
	std::string des; // the report line
	FIELDS(LeagueReportRecord, id, des)
};

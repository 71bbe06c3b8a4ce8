#pragma once

#include "game/data/club/ConsortiumTask.h"

#include <cstdint>

// Leads to where a sponsor's task is done. `tollgateId` is the match that it names, if it names one.
void goToTask(const ConsortiumTask& task, std::int64_t tollgateId);

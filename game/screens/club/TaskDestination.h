#pragma once

#include "game/data/club/ConsortiumTask.h"

#include <cstdint>

// Opens the screen where a sponsor's task is done. `tollgateId` is the match that the task names, if any.
void goToTask(const ConsortiumTask& task, std::int64_t tollgateId);

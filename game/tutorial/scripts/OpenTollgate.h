#pragma once

#include <cstdint>
#include <optional>
#include <string>

// Opens a tollgate over the screen that it belongs to, unless the player has one open. False where he may not, or where
// there is none.
bool openTollgate(const std::string& viewName, std::optional<std::int64_t> tollgateId);

#pragma once

#include <cstdint>
#include <optional>
#include <string>

// Opens a tollgate over the screen it belongs to, unless the player has one open. False if it is locked or missing.
bool openTollgate(const std::string& viewName, std::optional<std::int64_t> tollgateId);

#pragma once

#include <optional>

struct DataChangeResponseData;

// Tells of the event that a match or a sweep has triggered, if there is one among the changes.
void showTriggeredEvent(const std::optional<DataChangeResponseData>& change);

#pragma once

#include <cstdint>

// Puts the local host on the driver's virtual time and makes its random draws repeatable.
void driveHost(std::uint64_t seed);

#pragma once

#include <cstdint>

// Puts the local host into the driver's virtual time and lets its draws repeat.
void driveHost(std::uint64_t seed);

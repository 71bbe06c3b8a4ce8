#pragma once

#include "Voice.h"

#include <map>
#include <string>

// Reads how clips are made (assets/audio/README.md) and makes them. A mistake throws an error with its file and line.
std::map<std::string, Clip> makeEffects(const std::string& file);

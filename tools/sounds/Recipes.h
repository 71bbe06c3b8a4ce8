#pragma once

#include "Voice.h"

#include <map>
#include <string>

// Reads how clips are made (assets/audio/README.md) and makes them. Throws with file and line at a mistake.
std::map<std::string, Clip> makeEffects(const std::string& file);

#pragma once

#include <string>

// What becomes of databases that a failing disk has damaged.

bool isWhole(const std::string& file); // there, and not damaged

// Answers the file. One that is damaged is kept beside it as FILE.damaged, and how it was at the last start takes its
// place.
std::string mended(const std::string& file);

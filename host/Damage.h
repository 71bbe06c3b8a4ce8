#pragma once

#include "engine/storage/Database.h"

#include <string>

// What becomes of databases that a failing disk has damaged.

bool isWhole(const std::string& file); // there, and not damaged

// Answers the file. One that is damaged is kept beside it as FILE.damaged, and its last copy takes its place.
std::string mended(const std::string& file);
void keepCopy(engine::Database& database, const std::string& file);

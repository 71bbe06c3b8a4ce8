#pragma once

#include "engine/storage/Database.h"

#include <string>

// What becomes of databases that a failing disk or a power cut has damaged, or that a backup has locked.

constexpr double lockPatience = 2; // seconds

bool isKept(const std::string& file); // there is the file, or its copy
// Makes a file usable: where it is damaged, empty or gone, its last copy takes its place, and what was there is kept as
// FILE.damaged. False where it was there and is lost.
bool mend(const std::string& file);
void keepCopy(engine::Database& database, const std::string& file);

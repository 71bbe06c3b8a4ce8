#pragma once

#include "engine/storage/Database.h"

#include <string>

// Deals with databases that a failing disk or a power cut has damaged, or that a backup has locked.

constexpr double lockPatience = 2; // seconds

bool isKept(const std::string& file); // the file or its copy exists
// Makes a file usable: if it is damaged, empty or gone, its last copy takes its place, and what was there is kept as
// FILE.damaged. False if there was a file and it is lost.
bool mend(const std::string& file);
void keepCopy(engine::Database& database, const std::string& file);

#pragma once

#include <chrono>
#include <optional>
#include <string>

namespace engine {

// The file's content; nothing if it is missing or cannot be read.
std::optional<std::string> readFile(const std::string& path);
// Returns once the content is on disk. Whatever happens meanwhile, the file holds either the old content or the new.
// Throws if it cannot be written.
void writeFile(const std::string& path, const std::string& content);
// The same without waiting for a slow disk. If the power fails soon afterwards, the content may be lost.
void writeFileSoon(const std::string& path, const std::string& content);
// Moves a finished file to its final name, as safely as `writeFile`.
void putInPlace(const std::string& fresh, const std::string& path);

// Where the player's own files are kept: database, preferences. Created on first use, in the user's data folder unless
// another one has been set.
const std::string& dataFolder();
void setDataFolder(const std::string& path);

// Claims the folder for this program until it ends, and returns whether that worked. `patience` is how long it waits
// for another program that is just ending.
bool claimFolder(const std::string& path, std::chrono::milliseconds patience);

} // namespace engine

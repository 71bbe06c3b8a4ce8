#pragma once

#include <chrono>
#include <optional>
#include <string>

namespace engine {

// The file's content; nothing where it is missing or cannot be read.
std::optional<std::string> readFile(const std::string& path);
// Puts the content on disk before it returns. Whatever happens meanwhile, the file holds the old content or the new.
// Throws where it cannot be written.
void writeFile(const std::string& path, const std::string& content);
// The same without waiting for a slow disk. If the power fails soon after it, the content may be lost.
void writeFileSoon(const std::string& path, const std::string& content);
// Gives a finished file its name, with the same promise.
void putInPlace(const std::string& fresh, const std::string& path);

// Where this player's own files lie: database, preferences. Made when it is first asked for, in the user's data folder
// unless another one has been named.
const std::string& dataFolder();
void setDataFolder(const std::string& path);

// Whether this program has the folder to itself from now on, until it ends. So long it waits for one that is just ending.
bool claimFolder(const std::string& path, std::chrono::milliseconds patience);

} // namespace engine

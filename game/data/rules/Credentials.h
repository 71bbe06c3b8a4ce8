#pragma once

#include <cstddef>
#include <string>

constexpr std::size_t longestPassword = 16; // in characters

// What the game's own accounts take. Each check answers the key of the text that tells the first thing that is wrong, or
// nothing.

std::string wrongAccount(const std::string& address, const std::string& password, const std::string& confirmation);
std::string wrongPasswordChange(const std::string& address, const std::string& oldPassword,
	const std::string& newPassword, const std::string& confirmation);

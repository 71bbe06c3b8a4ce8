#pragma once

#include <cstddef>
#include <string>

constexpr std::size_t longestPassword = 16; // in characters

// However its capital letters and the blanks around it are typed. The host asks its database the same (Accounts.cpp).
bool isSameAddress(const std::string& one, const std::string& other);

// What the game's own accounts accept. Each check returns the key of the message about the first thing that is wrong,
// or an empty text.

std::string wrongAccount(const std::string& address, const std::string& password, const std::string& confirmation);
std::string wrongPasswordChange(const std::string& address, const std::string& oldPassword,
	const std::string& newPassword, const std::string& confirmation);

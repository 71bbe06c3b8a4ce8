#pragma once

#include <cstddef>
#include <string>

// How a form names what belongs to the n-th entry of a list: "ids[2]", or "details[2].teamIndex" if an entry has
// several fields.
inline std::string listField(const std::string& list, std::size_t index, const std::string& field = "") {
	return list + "[" + std::to_string(index) + "]" + (field.empty() ? "" : "." + field);
}

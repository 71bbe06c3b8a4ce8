#pragma once

#include <cstdint>
#include <string>

// The pictures of a footballer's card.
class KapaiUtil {
public:
	static std::string loadSmallKapai(std::int64_t cardId); // the head
	static std::string loadBigKapai(std::int64_t cardId);   // from head to foot
};

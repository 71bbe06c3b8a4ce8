#pragma once

#include <cstdint>
#include <string>

namespace zuqiu {

// What the team levels after `before`, up to `now`, have opened, in the player's words: "the scouts and equipment".
std::string openedBy(std::int32_t before, std::int32_t now);

} // namespace zuqiu

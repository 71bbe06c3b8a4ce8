#pragma once

#include "game/app/Toolkit.h"
#include "game/app/display/Amount.h"
#include "game/app/display/TextColors.h"

#include <cstdint>
#include <string>

// What something takes: green once the player has it, red until then.
inline void showNeed(Label& label, const std::string& text, bool isMet) {
	label.setText(text);
	label.color = isMet ? TextColors::gain : TextColors::loss;
}

// "3/5": what the player has, and what it takes.
inline void showNeed(Label& label, std::int64_t owned, std::int64_t needed) {
	showNeed(label, shortAmount(owned) + "/" + shortAmount(needed), owned >= needed);
}

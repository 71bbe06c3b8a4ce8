#pragma once

#include "engine/core/Vector.h"

#include <functional>

union SDL_Event;

namespace engine {

// Passes what the player does in the window to Touch, Keys, TextInput and Device. `toUnits` turns a position in the
// window, 0..1 from its upper left corner, into one on the screen. Returns false after "quit".
bool handleWindowEvent(const SDL_Event& event, Vec2 windowSize, const std::function<Vec2(Vec2 part)>& toUnits);

// Opens and closes a phone's keyboard, and tells input methods where to show their suggestions. `toWindow` turns a
// position on the screen into one in the window.
void followTextInput(const std::function<Vec2(Vec2 units)>& toWindow);

} // namespace engine

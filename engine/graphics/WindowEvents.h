#pragma once

#include "engine/core/Vector.h"

#include <functional>

union SDL_Event;

namespace engine {

// Hands what the player does with the window to Touch, Keys, TextInput and Device. Places are told as parts of the
// window, 0..1 from its upper left corner; `toUnits` makes places on the screen of them. False after "quit".
bool handleWindowEvent(const SDL_Event& event, Vec2 windowSize, const std::function<Vec2(Vec2 part)>& toUnits);

// Opens and closes the keyboard of a phone, and tells an input method where its offers belong. `toWindow` makes places in
// the window of those on the screen.
void followTextInput(const std::function<Vec2(Vec2 units)>& toWindow);

} // namespace engine

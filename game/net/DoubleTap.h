#pragma once

#include "engine/core/Routine.h"

// Ends a routine that has paid while its button stays under the finger: nothing reacts until a double tap is over, which
// shall pay once.
engine::Routine doubleTapOver();

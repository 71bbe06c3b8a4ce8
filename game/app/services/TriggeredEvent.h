#pragma once

// Matches and sweeps trigger random events. The player is told once, of the first one if several are new: by a screen
// that knows a good moment, or else on the next screen that has room for it, even after a restart of the game.

bool isEventUntold();
void showTriggeredEvent(); // if there is one
void showTriggeredEventSoon();
void noteEventsSeen(); // the player is looking at the list of them

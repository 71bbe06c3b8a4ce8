#pragma once

// Matches and sweeps bring random events. The player is told once, of the first where several are new: by whoever knows a
// good moment, or else on the next screen that leaves room for it, also after the game was closed meanwhile.

bool isEventUntold();
void showTriggeredEvent(); // if there is one
void showTriggeredEventSoon();
void noteEventsSeen(); // he has the list of them in front of him

#pragma once

// Whoever drives the game knows it already: no tutorial begins, however he logs in, until the command `guide`.
void sendGuideAway();

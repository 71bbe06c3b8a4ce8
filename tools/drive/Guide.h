#pragma once

// Whoever drives the game knows it already: however he logs in, he skips the opening story until the command `opening`, and
// no tutorial begins until the command `guide`.
void knowTheGame();

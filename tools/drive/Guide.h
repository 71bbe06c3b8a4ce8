#pragma once

// Whoever drives the game knows it already: the opening story is skipped at every login until the command `opening`,
// and no tutorial begins until the command `guide`.
void knowTheGame();

#pragma once

#include "engine/core/DateTime.h"

namespace engine {

// The game's four clocks: how long this frame lasts, how long the game has played, the real time that runs on while the
// game is in the background, and the device's date and time. Tests and the driver take them in hand with `stop`; from
// then on only frames and `advance` move them. Any thread may read them.
class Clock {
public:
	static constexpr int framesPerSecond = 30;
	static constexpr double FRAME = 1.0 / framesPerSecond;

	static double frameTime(); // seconds of this frame; FRAME in the running game
	static double gameTime();  // seconds of all frames so far
	static double realTime();  // seconds since the program's start, those in the background included
	static DateTime localTime();
	static DateTime utcTime();

	// A frame begins: the first two clocks move on, and all four while they are stopped.
	static void beginFrame();

	// Lets go of the device's clocks: real time begins at 0, the date at the given one (local and UTC alike).
	static void stop(DateTime local);
	static void follow();                // the device again
	static void advance(double seconds); // moves real time and date, as a while in the background does
	static void setFrameTime(double seconds);
	static void setGameTime(double seconds);
	static void setRealTime(double seconds);
	static void setLocalTime(DateTime local);
};

} // namespace engine

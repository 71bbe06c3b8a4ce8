#pragma once

#include "engine/core/DateTime.h"

namespace engine {

// The game's four clocks: the length of this frame, game time, real time, which runs on while the game is in the
// background, and the device's date and time. Tests and the driver take control with `stop`; from then on only frames
// and `advance` move them. Any thread may read them.
class Clock {
public:
	static constexpr int framesPerSecond = 30;
	static constexpr double FRAME = 1.0 / framesPerSecond;

	static double frameTime(); // length of this frame in seconds; FRAME in the running game
	static double gameTime();  // seconds of all frames so far
	static double realTime();  // seconds since the program started, including those in the background
	static DateTime localTime();
	static DateTime utcTime();

	// Begins a frame: moves the first two clocks on, and all four while they are stopped.
	static void beginFrame();

	// Detaches from the device's clocks: real time starts at 0, the date at the given one (local and UTC alike).
	static void stop(DateTime local);
	static void follow();                // goes back to the device's clocks
	static void advance(double seconds); // moves real time and the date on, as time in the background does
	static void setFrameTime(double seconds);
	static void setGameTime(double seconds);
	static void setRealTime(double seconds);
	static void setLocalTime(DateTime local);
};

} // namespace engine

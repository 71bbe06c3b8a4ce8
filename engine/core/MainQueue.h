#pragma once

#include <functional>

namespace engine {

// Work that other threads hand to the main thread, which does it at the start of a frame, in the order it came.
class MainQueue {
public:
	static void post(std::function<void()> work); // from any thread
	// Does the work posted so far; what is posted meanwhile waits for the next call. An error ends only its own piece.
	static void run();
	static void clear();
};

} // namespace engine

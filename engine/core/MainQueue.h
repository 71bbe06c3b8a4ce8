#pragma once

#include <functional>

namespace engine {

// Work that other threads hand to the main thread. The frame does it in its first step, in the order it came.
class MainQueue {
public:
	static void post(std::function<void()> work); // from any thread
	// Does what was there at the call; what is posted meanwhile waits for the next one. An error ends its own step only.
	static void run();
	static void clear();
};

} // namespace engine

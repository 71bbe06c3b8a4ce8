#pragma once

#include <exception>

namespace engine {

void logFailure(const char* where, const char* message);

// An error ends this step and is logged; the game goes on. Returns whether the step went through.
template <class Work>
bool guarded(const char* where, Work&& work) {
	try {
		work();
		return true;
	} catch (const std::exception& error) {
		logFailure(where, error.what());
	} catch (...) {
		logFailure(where, "an unknown error");
	}
	return false;
}

} // namespace engine

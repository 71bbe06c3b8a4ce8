#pragma once

#include <exception>
#include <typeinfo>

namespace engine {

void logFailure(const char* where, const std::type_info* owner, const char* message);

// An error ends this step and is logged; the game goes on. Returns whether the step went through. With the class whose
// step it is, the log tells where to look: "bad optional access" could come from any.
template <class Work>
bool guarded(const char* where, const std::type_info* owner, Work&& work) {
	try {
		work();
		return true;
	} catch (const std::exception& error) {
		logFailure(where, owner, error.what());
	} catch (...) {
		logFailure(where, owner, "an unknown error");
	}
	return false;
}
template <class Work>
bool guarded(const char* where, Work&& work) {
	return guarded(where, nullptr, work);
}

} // namespace engine

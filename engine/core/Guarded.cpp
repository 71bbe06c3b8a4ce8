#include "engine/core/Guarded.h"

#include <cstdio>

namespace engine {

void logFailure(const char* where, const char* message) {
	std::fprintf(stderr, "error: %s: %s\n", where, message);
}

} // namespace engine

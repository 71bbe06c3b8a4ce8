#include "engine/core/Guarded.h"

#include "engine/core/Log.h"

#include <string>

namespace engine {

void logFailure(const char* where, const char* message) {
	logError(std::string(where) + ": " + message);
}

} // namespace engine

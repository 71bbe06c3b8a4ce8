#include "engine/core/Guarded.h"

#include "engine/core/Log.h"

#include <cstdlib>
#include <memory>
#include <string>

#include <cxxabi.h>

namespace engine {

void logFailure(const char* where, const std::type_info* owner, const char* message) {
	std::string step = where;
	if (owner) {
		const std::unique_ptr<char, decltype(&std::free)> name(
			abi::__cxa_demangle(owner->name(), nullptr, nullptr, nullptr), std::free);
		step += std::string(" of ") + (name ? name.get() : owner->name());
	}
	logError(step + ": " + message);
}

} // namespace engine

#include "game/net/RequestController.h"

#include <stdexcept>

namespace {

RequestController* present = nullptr;

} // namespace

RequestController::RequestController() {
	present = this;
}
RequestController::~RequestController() {
	if (present == this) present = nullptr;
}

bool RequestController::exists() {
	return present;
}
RequestController& RequestController::current() {
	if (!present) throw std::logic_error("A request needs the main controller.");
	return *present;
}

#include "game/net/Veil.h"

#include "game/net/RequestController.h"

Veil::Veil(Look look) : shown(look == none ? 0 : RequestController::current().showVeil(look)) {}

void Veil::lift() {
	const int number = std::exchange(shown, 0);
	if (number && RequestController::exists()) RequestController::current().hideVeil(number);
}

#include "game/net/DoubleTap.h"

#include "game/net/Veil.h"

engine::Routine doubleTapOver() {
	const Veil veil;
	co_await engine::seconds(0.3);
}

#include "game/opening/ManhuaActor.h"

void ManhuaActor::onStart() {
	start(act());
}

Routine ManhuaActor::act() {
	if (after > 0) co_await seconds(after);
	auto& figure = *get<engine::Figure>();
	const std::string before = figure.playing();
	figure.set(0, acts, keeps);
	if (!keeps) figure.queue(0, before, true);
}

#include "game/opening/ManhuaCue.h"

#include "game/app/services/MusicManager.h"

void ManhuaCue::onStart() {
	start(play());
}

Routine ManhuaCue::play() {
	const auto show = [this](bool shown) {
		for (Node* part : node().children()) part->setActive(shown);
	};
	if (after > 0) {
		show(false);
		co_await seconds(after);
		show(true);
	}
	if (growsFrom != 1) {
		const Vec3 full = node().scale();
		node().setScale(full * growsFrom);
		engine::ScaleTween::begin(node(), 0.2f, full).ease = engine::Tween::Ease::Back;
	}
	if (!sound.empty()) MusicManager::Instance().playQiuchangEffect(sound, false);
	if (!ambience.empty()) MusicManager::Instance().playMusicEffectLoop(ambience);
	if (until == 0) co_return;
	co_await seconds(until - after);
	show(false);
}

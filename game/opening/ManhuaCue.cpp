#include "game/opening/ManhuaCue.h"

#include "game/app/services/MusicManager.h"

void ManhuaCue::onStart() {
	start(join());
}

Routine ManhuaCue::join() {
	if (after > 0) {
		for (Node* part : node().children()) part->setActive(false);
		co_await seconds(after);
		for (Node* part : node().children()) part->setActive(true);
	}
	if (growsFrom != 1) {
		const Vec3 full = node().scale();
		node().setScale(full * growsFrom);
		engine::ScaleTween::begin(node(), 0.2f, full).ease = engine::Tween::Ease::Back;
	}
	if (!sound.empty()) MusicManager::Instance().playQiuchangEffect(sound, false);
	if (!ambience.empty()) MusicManager::Instance().playMusicEffectLoop(ambience);
}

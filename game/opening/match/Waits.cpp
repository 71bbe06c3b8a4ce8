#include "game/opening/match/Script.h"

#include "engine/skeleton/Figure.h"
#include "game/opening/match/TQiuchang.h"
#include "game/opening/match/TQiuyuan.h"

namespace zuqiu {

const Words<bool> Script::waits = {
	{"play", [](Scene& scene) { return !scene.match.stop; }},
	{"move", [](Scene& scene) { return scene.match.doMove(); }},
	{"sprint",
		[](Scene& scene) {
			const bool isThere = scene.match.doMove();
			if (!scene.match.stop) scene.player(TQiuchang::striker).dangqiannengliang -= 0.005;
			return isThere;
		}},
	{"after",
		[](Scene& scene, float seconds) {
			constexpr float tolerance = MatchObject::deltaTime / 2;
			return scene.waited > seconds - tolerance;
		}},
	{"said", [](Scene& scene) { return scene.hasSpoken; }},
	{"tap", [](Scene& scene, std::string control) { return scene.tapped == control; }},
	{"end", [](Scene& scene, Animated who, int track) { return scene.figures(who).front()->playing(track).empty(); }},
	{"dark",
		[](Scene& scene) {
			engine::Sprite& night = *scene.match.blackPanel;
			if (night.alpha() > 0.95f) return true;
			night.setAlpha(night.alpha() + 0.01f);
			return false;
		}},
};

} // namespace zuqiu

#include "game/match/skill/Shout.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Yundongyuan.h"
#include "game/match/player/YundongyuanModel.h"

namespace zuqiu {

void Shout::begin(Yundongyuan& yundongyuan, const FootballerSkillView& skill) {
	player = &yundongyuan;
	time = 0;
	shouts = halts = true;
	player->qiuchang->stop.hold();
	player->qiuchang->setZhedang(true);
	player->texiaoState = true;
	player->picture().showShout(skill.localizedName(), skill.id);
}

bool Shout::advance() {
	time += MatchObject::deltaTime;
	if (!shouts || time <= Config::TIME_SHOUT) return false;
	fallSilent();
	return true;
}

bool Shout::isStuck() const {
	return halts && time > Config::TIME_HALT;
}

void Shout::fallSilent() {
	if (!std::exchange(shouts, false)) return;
	player->picture().hideShout();
	player->qiuchang->setZhedang(false);
	player->texiaoState = false;
}

void Shout::goon() {
	if (std::exchange(halts, false)) player->qiuchang->stop.letGo();
}

void Shout::end() {
	fallSilent();
	goon();
}

} // namespace zuqiu

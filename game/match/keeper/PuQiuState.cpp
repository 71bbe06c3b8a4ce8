#include "game/match/keeper/PuQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/DingQiuState.h"
#include "game/match/keeper/KaiQiuState.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace zuqiu {

static constexpr float pi = std::numbers::pi_v<float>;

void ShotState::enter() {
	ShoumenyuanState::enter();
	qiumen = shoumenyuan->qiudui->fangshouQiumen;
	hasPuQiu = hasDoPuQiu = false;
}

void ShotState::exit() {
	shoumenyuan->shoumenyuanModel->resetFangxiang();
}

void ShotState::dingQiu() {
	const Qiu& qiu = *shoumenyuan->qiu;
	shoumenyuan->stepTowards(qiu.status.sheMenStatus ? qiu.targetPosition() : qiumen->centre);
}

bool ShotState::reachesQiu() {
	const Qiu& qiu = *shoumenyuan->qiu;
	const Vec3 toBall = qiu.position() - shoumenyuan->position();
	const float distance = toBall.length();
	if (hasPuQiu && !hasDoPuQiu) {
		const float rise = distance > 0 ? std::clamp(toBall.y / distance, -1.f, 1.f) : 0;
		shoumenyuan->shoumenyuanModel->puQiu(std::asin(rise) * 90 / pi);
		hasDoPuQiu = true;
	}
	hasPuQiu = hasPuQiu || distance < DIST_PUQIU_ANIMATION;
	if (distance >= Config::DIST_PUQIU || qiu.status.menqianPanding) return false;
	shoumenyuan->pandingQiu();
	return true;
}

void ShotState::puQiu() {
	const float ability = shoumenyuan->currentLiliang() + shoumenyuan->currentFangshou() +
		shoumenyuan->currentMinjie() + shoumenyuan->currentTili() + shoumenyuan->currentJiqiao();
	const float holdChance = ability / 10000 / Config::K_PUQIU_2 + Config::K_PUQIU_1;
	if (randomBetween(0, 1) < holdChance)
		hold();
	else
		parry();
}

void ShotState::hold() {
	shoumenyuan->qiuchang->playSound("sound_save");
	shoumenyuan->qiuchang->reset();
	shoumenyuan->qiu->tingzhi();
	shoumenyuan->changeState(generateState<KaiQiuState>(*shoumenyuan));
}

void ShotState::parry() {
	shoumenyuan->qiuchang->playSound("sound_save");
	shoumenyuan->tanQiu();
	shoumenyuan->changeState(generateState<DingQiuState>(*shoumenyuan));
}

void PuQiuState::excute() {
	if (shoumenyuan->buff.jingzhi) return;
	dingQiu();
	if (shoumenyuan->buff.jifeiShoumenyuan) return;
	if (reachesQiu() && !shoumenyuan->qiu->status.sheMenSuccess) puQiu();
}

void DangQiuState::excute() {
	dingQiu();
	if (reachesQiu()) puQiu();
}

void LanjieQiuState::excute() {
	dingQiu();
	if (reachesQiu()) hold();
}

void LanjieQiuState::exit() {
	ShotState::exit();
	shoumenyuan->qiudui->yuanfenBuff.resetLanjieJinengShemen();
}

} // namespace zuqiu

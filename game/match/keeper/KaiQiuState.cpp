#include "game/match/keeper/KaiQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/DingQiuState.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

void KaiQiuState::enter() {
	ShoumenyuanState::enter();
	constexpr float acrossPitch = Config::HALF_QIUCHANG_HEIGHT * 1.8f;
	const float along = randomBetween(0, Config::JINQU_WIDTH) - Config::JINQU_WIDTH / 2;
	const float across = randomBetween(0, acrossPitch) - acrossPitch / 2;
	mudi = {along, across};
	time = 0;
}

void KaiQiuState::excute() {
	time += deltaTime;
	if (time <= TIME_WAIT) return;
	Qiu& qiu = *shoumenyuan->qiu;
	if (shoumenyuan->qiuDist > Config::BANJIN_KONGQIU) return shoumenyuan->stepTowards(qiu.position(), 0.5f);

	shoumenyuan->shoumenyuanModel->tiQiu();
	shoumenyuan->qiuchang->goon();
	qiu.group = shoumenyuan->group;
	qiu.kaiQiu(Qiu::lobSudu(qiu.position(), mudi), mudi);
	shoumenyuan->changeState(generateState<DingQiuState>(*shoumenyuan));
}

void KaiQiuState::exit() {
	if (shoumenyuan->qiuchang->wait) shoumenyuan->qiuchang->goon();
}

void ShoumenyuanQiuState::enter() {
	ShoumenyuanState::enter();
	constexpr float x = Config::HALF_QIUCHANG_WIDTH - Config::HALF_XIAOJINQU_WIDTH;
	constexpr float y = Config::HALF_XIAOJINQU_HEIGHT;
	mudi = {shoumenyuan->group == Qiuchang::GROUP_RIGHT ? -x : x, shoumenyuan->qiu->position().y > 0 ? y : -y};
}

void ShoumenyuanQiuState::excute() {
	Qiu& qiu = *shoumenyuan->qiu;
	if (shoumenyuan->qiuDist >= DIST_SHOUMENYUAN_QIU) {
		shoumenyuan->stepTowards(qiu.position());
	} else {
		shoumenyuan->stepTowards(mudi);
		qiu.setPosition(shoumenyuan->position());
	}
	if (engine::distance(shoumenyuan->position(), mudi) < DIST_SHOUMENYUAN_QIU)
		shoumenyuan->changeState(generateState<KaiQiuState>(*shoumenyuan));
}

} // namespace zuqiu

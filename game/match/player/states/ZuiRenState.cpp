#include "game/match/player/states/ZuiRenState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/MatchLessons.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/player/states/ShuaidaoState.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

static constexpr double lessonTime = 15; // seconds of play after which the tutorial speaks about tackles
static constexpr double tackleTime = 0.5;

void ZuiRenState::enter() {
	IdleQiuyuanState::enter();
	cdTime = 0;
}

void ZuiRenState::excute() {
	IdleQiuyuanState::excute();
	const Qiuyuan* carrier = qiuyuan->qiu->owner;
	if (!carrier || carrier->group == qiuyuan->group) return qiuyuan->changeState(generateState<ManPaoState>(*qiuyuan));
	if (qiuyuan->buff.jingzhi) return;

	cdTime += deltaTime;
	const Vec3 toCarrier = carrier->position() - qiuyuan->position();
	const bool looksAtHim = toCarrier.x * qiuyuan->fangxiang.x > 0;
	if (looksAtHim && toCarrier.length() < Config::BANJIN_QIANGQIU && cdTime > Config::TIME_QIANGQIU)
		qiangQiu();
	else if (looksAtHim)
		approach(toCarrier);
	qiuyuan->fangxiang = toCarrier;
}

void ZuiRenState::approach(const Vec3& toCarrier) {
	const float distance = calculateDistance({}, toCarrier);
	const Vec3 besideHim = qiuyuan->position() + toCarrier / distance * (distance - Config::DIST_ZUIREN_MIN);
	qiuyuan->stepTowards(besideHim, 1 + qiuyuan->qiudui->yuanfenBuff.currentZuirenSudu());
}

void ZuiRenState::qiangQiu() {
	MatchLessons::current().updateDuikangState(qiuyuan->qiuchang->getPassSeconds() > lessonTime);
	cdTime = 0;
	Qiuyuan& carrier = *qiuyuan->qiu->owner;
	Qiudui& own = *qiuyuan->qiudui;
	Qiudui& other = *carrier.qiudui;
	own.yuanfenExcute(MainType::WhenDaren);
	own.yuanfenExcute(MainType::WhenDaiqiuOrDaren, {.footballerId = qiuyuan->footballerId, .time = tackleTime});
	other.yuanfenExcute(MainType::WhenBeida, {.qiuyuan = &carrier});
	other.yuanfenBuff.flag_134_duikang = true;
	if (other.yuanfenBuff.isFantangShanghai())
		challengeReflected(carrier);
	else
		challenge(carrier);
}

void ZuiRenState::challenge(Qiuyuan& carrier) {
	const bool lost = carrier.shentiDuikang(*qiuyuan);
	qiuyuan->buff.duikang = true;
	carrier.buff.darenId = qiuyuan->id;
	if (lost && !carrier.qiudui->yuanfenBuff.currentDikang()) {
		carrier.changeState(generateState<ShuaidaoState>(carrier));
		qiuyuan->huodeQiu();
		qiuyuan->qiuyuanModel->chanQiu();
		qiuyuan->qiuchang->playSound("sound_tackle");
	} else {
		qiuyuan->qiuyuanModel->qiangQiu();
	}
}

// The tackler pays what the carrier would have, and can only lose.
void ZuiRenState::challengeReflected(Qiuyuan& carrier) {
	qiuyuan->qiuyuanModel->qiangQiu();
	if (qiuyuan->shentiDuikang(carrier.beidaXiaohao(*qiuyuan), carrier))
		qiuyuan->changeState(generateState<ShuaidaoState>(*qiuyuan));
}

void ZuiRenState::exit() {
	qiuyuan->buff.duikang = false;
	IdleQiuyuanState::exit();
}

} // namespace zuqiu

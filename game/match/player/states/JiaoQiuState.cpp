#include "game/match/player/states/JiaoQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void JiaoQiuState::enter() {
	BusyQiuyuanState::enter();
	time = 0;
	const bool isUpper = qiuyuan->qiu->position().y > 0;
	mudi = {qiuyuan->qiudui->jingongQiumen->centre.x,
		isUpper ? Config::HALF_QIUCHANG_HEIGHT : -Config::HALF_QIUCHANG_HEIGHT};
	qiuyuan->face(mudi);
}

void JiaoQiuState::excute() {
	BusyQiuyuanState::excute();
	if (engine::distance(qiuyuan->position(), mudi) >= DIST_JIAOQIU_CHUFA) return qiuyuan->stepTowards(mudi);
	time += deltaTime;
	if (time <= TIME_WAIT) return;

	const Vec3 target{qiuyuan->group == Qiuchang::GROUP_RIGHT ? kickTo : -kickTo, 0};
	qiuyuan->qiu->chuanGaoQiu(Qiu::lobSudu(qiuyuan->position(), target), target);
	qiuyuan->qiuchang->goon();
	qiuyuan->qiuyuanModel->tiQiu();
}

void JiaoQiuState::exit() {
	BusyQiuyuanState::exit();
	if (qiuyuan->qiuchang->wait) qiuyuan->qiuchang->goon();
}

// Both teams run to the end where the corner is taken, always to the same side of the goal.
void JiaoQiuPaoweiState::enter() {
	BusyQiuyuanState::enter();
	const float y = randomBetween(0, Config::HALF_JIAOQIU_PAOWEI_HEIGHT);
	const float x = qiuyuan->qiu->group == Qiuchang::GROUP_LEFT
		? Config::HALF_QIUCHANG_WIDTH + randomBetween(-Config::HALF_JIAOQIU_PAOWEI_WIDTH, 0)
		: -Config::HALF_QIUCHANG_WIDTH + randomBetween(0, Config::HALF_JIAOQIU_PAOWEI_WIDTH);
	mudi = {x, y};
	qiuyuan->face(mudi);
}

void JiaoQiuPaoweiState::excute() {
	BusyQiuyuanState::excute();
	if (engine::distance(qiuyuan->position(), mudi) < DIST_JIAOQIU_PAOWEI_MIN)
		qiuyuan->changeState(generateState<ManPaoState>(*qiuyuan));
	else
		qiuyuan->stepTowards(mudi);
}

} // namespace zuqiu

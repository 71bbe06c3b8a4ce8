#include "game/match/player/states/ManPaoState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void ManPaoState::enter() {
	IdleQiuyuanState::enter();
	qiumen = qiuyuan->qiudui->jingongQiumen;
	mudi = nextMudi();
	time = 0;
}

Vec3 ManPaoState::nextMudi() const {
	const float side = randomBetween(0, 1);
	const float along = randomBetween(0.5f, 1) * Config::DIST_MANPAO_STEP;
	const float across = randomBetween(0, 0.5f) * Config::DIST_MANPAO_STEP;
	const bool attacks = qiuyuan->qiu->group == qiuyuan->group;
	const bool toTheRight = (qiumen->centre.x > 0) == attacks;
	return qiuyuan->position() + Vec3{toTheRight ? along : -along, side < 0.5f ? across : -across};
}

void ManPaoState::excute() {
	IdleQiuyuanState::excute();
	manPao();
	time += deltaTime;
	if (time > TIME_DELAY) qiuyuan->face(mudi);
}

void ManPaoState::manPao() {
	const Vec3 next =
		engine::moveTowards(qiuyuan->position(), mudi, qiuyuan->speed() * Config::K_SPEED_MANPAO * deltaTime);
	const bool leavesArea = next.x < qiuyuan->bianjieXmin || next.x > qiuyuan->bianjieXmax ||
		next.y < qiuyuan->bianjieYmin || next.y > qiuyuan->bianjieYmax;
	if (leavesArea) return qiuyuan->changeState(generateState<GobackState>(*qiuyuan));
	qiuyuan->setPosition(next);
	if (engine::distance(next, mudi) < DIST_MANPAO_MIN) mudi = nextMudi();
}

void GobackState::enter() {
	IdleQiuyuanState::enter();
	mudi = qiuyuan->resetPosition;
	time = 0;
}

void GobackState::excute() {
	IdleQiuyuanState::excute();
	goback();
	time += deltaTime;
	if (time > TIME_DELAY) qiuyuan->face(mudi);
}

void GobackState::goback() {
	if (engine::distance(qiuyuan->position(), mudi) < DIST_GOBACK_MIN)
		qiuyuan->changeState(generateState<ManPaoState>(*qiuyuan));
	else
		qiuyuan->stepTowards(mudi, Config::K_SPEED_GOBACK);
}

} // namespace zuqiu

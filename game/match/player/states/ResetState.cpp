#include "game/match/player/states/ResetState.h"

#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/ManPaoState.h"

namespace zuqiu {

void ResetState::enter() {
	BusyQiuyuanState::enter();
	mudi = qiuyuan->resetPosition;
	time = 0;
}

void ResetState::excute() {
	BusyQiuyuanState::excute();
	if (engine::distance(qiuyuan->position(), mudi) < DIST_REST_MIN)
		qiuyuan->changeState(generateState<ManPaoState>(*qiuyuan));
	else
		qiuyuan->stepTowards(mudi);
	time += deltaTime;
	if (time > TIME_DELAY) qiuyuan->face(mudi);
}

} // namespace zuqiu

#include "game/match/player/states/PaoweiState.h"

#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void PaoweiState::enter() {
	IdleQiuyuanState::enter();
	qiuyuan->qiudui->addPaoweiQiuyuan(qiuyuan);
	time = 0;
}

void PaoweiState::excute() {
	IdleQiuyuanState::excute();
	if (engine::distance(qiuyuan->position(), mudi) < DIST_PAOWEI_MIN)
		qiuyuan->changeState(generateState<ManPaoState>(*qiuyuan));
	else
		qiuyuan->stepTowards(mudi);
	time += deltaTime;
	if (time > TIME_DELAY) qiuyuan->face(mudi);
}

void PaoweiState::exit() {
	IdleQiuyuanState::exit();
	qiuyuan->qiudui->removePaoweiQiuyuan(qiuyuan);
}

} // namespace zuqiu

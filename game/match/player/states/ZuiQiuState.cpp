#include "game/match/player/states/ZuiQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/player/Qiuyuan.h"

namespace zuqiu {

void ZuiQiuState::excute() {
	IdleQiuyuanState::excute();
	const Qiu& qiu = *qiuyuan->qiu;
	Vec3 aim = qiu.targetPosition();
	if (qiu.status.sheMenStatus) aim.x += aim.x > 0 ? -beforeShot : beforeShot;
	if (engine::distance(qiuyuan->position(), aim) < Config::BANJIN_KONGQIU) return qiuyuan->huodeQiu();
	qiuyuan->face(aim);
	qiuyuan->stepTowards(aim);
}

} // namespace zuqiu

#include "game/match/player/states/JiewaiQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>

namespace zuqiu {

void JiewaiQiuState::enter() {
	BusyQiuyuanState::enter();
	Qiu& qiu = *qiuyuan->qiu;
	const Vec3& outside = qiu.position();
	qiu.setPosition({std::clamp(outside.x, -Config::HALF_QIUCHANG_WIDTH, Config::HALF_QIUCHANG_WIDTH),
		std::clamp(outside.y, -Config::HALF_QIUCHANG_HEIGHT, Config::HALF_QIUCHANG_HEIGHT), outside.z});
	qiuyuan->face(qiu.position());
}

void JiewaiQiuState::excute() {
	BusyQiuyuanState::excute();
	if (qiuyuan->qiuDist >= DIST_JIEWAI_QIU)
		qiuyuan->stepTowards(qiuyuan->qiu->position());
	else
		qiuyuan->changeState(generateState<FaQiuState>(*qiuyuan));
}

void FaQiuState::enter() {
	BusyQiuyuanState::enter();
	time = 0;
	qiuyuan->face(qiuyuan->qiudui->jingongQiumen->centre);
}

const Qiuyuan* FaQiuState::receiver() const {
	const Qiuyuan* nearest = nullptr;
	for (const Qiuyuan* mate : qiuyuan->qiudui->qiuyuan)
		if (mate != qiuyuan && (!nearest || mate->qiuDist < nearest->qiuDist)) nearest = mate;
	return nearest;
}

void FaQiuState::excute() {
	BusyQiuyuanState::excute();
	time += deltaTime;
	if (time <= TIME_WAIT) return;

	Qiuyuan& taker = *qiuyuan; // this state may serve another player before the throw is done
	Qiu& qiu = *taker.qiu;
	const Qiuyuan* mate = receiver();
	const Vec3 target = mate ? mate->position() : Vec3{}; // alone on the pitch, he throws towards its middle
	qiu.kaiQiu(Qiu::lobSudu(qiu.position(), target), target);
	taker.changeState(generateState<ManPaoState>(taker));
	taker.qiuchang->goon();
	taker.qiuyuanModel->tiQiu();
}

void FaQiuState::exit() {
	BusyQiuyuanState::exit();
	if (qiuyuan->qiuchang->wait) qiuyuan->qiuchang->goon();
}

} // namespace zuqiu

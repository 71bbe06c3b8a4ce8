#include "game/match/player/QiuyuanState.h"

#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void QiuyuanState::enter() {
	// One that begins in the frame of a goal doesn't end his joy.
	if (!qiuyuan->buff.jingzhi && !qiuyuan->qiuchang->cheers) qiuyuan->qiuyuanModel->pao();
}

void QiuyuanState::excute() {
	if (qiuyuan->qiu->owner != qiuyuan && !qiuyuan->buff.kongzhiJiasu) qiuyuan->huifuNengliang();
}

float QiuyuanState::calculateDistance(const Vec3& from, const Vec3& to) {
	const float distance = engine::distance(from, to);
	return distance < 0.01f ? 1 : distance;
}

void IdleQiuyuanState::enter() {
	QiuyuanState::enter();
	qiuyuan->qiudui->addKongxianQiuyuan(qiuyuan);
}

void IdleQiuyuanState::exit() {
	qiuyuan->qiudui->removeKongxianQiuyuan(qiuyuan);
}

void BusyQiuyuanState::enter() {
	QiuyuanState::enter();
	qiuyuan->qiudui->removeKongxianQiuyuan(qiuyuan);
}

void BusyQiuyuanState::exit() {
	qiuyuan->qiudui->addKongxianQiuyuan(qiuyuan);
}

void QiuyuanGlobalState::excute() {
	qiuyuan->calculateDist();
}

} // namespace zuqiu

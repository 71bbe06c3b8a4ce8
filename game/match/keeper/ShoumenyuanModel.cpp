#include "game/match/keeper/ShoumenyuanModel.h"

#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void ShoumenyuanModel::onStart() {
	showPlayer(*shoumenyuan, shoumenyuan->qiudui->isMyTeam);
}

// He faces the ball or, while a shot is on its way, out of his goal.
void ShoumenyuanModel::follow() {
	const Vec3& place = shoumenyuan->position();
	const Qiu& qiu = *shoumenyuan->qiu;
	const bool looksRight = qiu.status.sheMenStatus ? place.x <= 0 : place.x < qiu.position().x;
	stand(*shoumenyuan->qiuchang, place, looksRight, shoumenyuan->texiaoState);
}

void ShoumenyuanModel::dingQiu() {
	skeletonAnimation->set(0, "run", true);
}

void ShoumenyuanModel::tiQiu() {
	skeletonAnimation->queue(1, "Shooting", false);
}

void ShoumenyuanModel::puQiu(float degree) {
	const Vec3& rotation = model->rotation();
	model->setRotation({rotation.x, rotation.y, degree});
	skeletonAnimation->set(1, "Fighting", false);
	skeletonAnimation->queue(1, "Standing", false);
}

void ShoumenyuanModel::resetFangxiang() {
	const Vec3& rotation = model->rotation();
	model->setRotation({rotation.x, rotation.y, 0});
}

} // namespace zuqiu

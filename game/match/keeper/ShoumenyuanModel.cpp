#include "game/match/keeper/ShoumenyuanModel.h"

#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void ShoumenyuanModel::onStart() {
	showPlayer(*shoumenyuan, shoumenyuan->qiudui->isMyTeam);
}

// He faces the ball or, while a shot is on its way, out of his goal. In the air he can't turn round.
void ShoumenyuanModel::follow() {
	const Vec3& place = shoumenyuan->position();
	const Qiu& qiu = *shoumenyuan->qiu;
	if (skeletonAnimation->playing(1) != "Fighting")
		looksRight = qiu.status.sheMenStatus ? place.x <= 0 : place.x < qiu.position().x;
	stand(*shoumenyuan->qiuchang, place, looksRight, shoumenyuan->texiaoState);
}

void ShoumenyuanModel::dingQiu() {
	skeletonAnimation->set(0, "run", true);
}

void ShoumenyuanModel::tiQiu() {
	skeletonAnimation->set(1, "Shooting", false); // he may still be getting up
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

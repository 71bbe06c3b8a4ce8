#include "game/match/player/QiuyuanModel.h"

#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/ShuaidaoState.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

BOUND_MEMBERS(QiuyuanModel, infoObject, thinInfo, nengliangBg1, thinNengliang, currentSprite, secondWindSprite)
BOUND_HANDLERS(QiuyuanModel)

void QiuyuanModel::onStart() {
	showPlayer(*qiuyuan, qiuyuan->qiudui->isMyTeam);
}

void QiuyuanModel::follow() {
	stand(*qiuyuan->qiuchang, qiuyuan->position(), qiuyuan->fangxiang.x > 0, qiuyuan->texiaoState);
	showNengliang();
	secondWindSprite->setActive(qiuyuan->qiudui->secondWindLeft > 0);
}

void QiuyuanModel::showNengliang() {
	const bool hasBall = qiuyuan->hasBall();
	const bool isPlaying = !qiuyuan->qiuchang->stop;
	const bool isOver = qiuyuan->qiuchang->gameStatus == Qiuchang::GAME_STATUS_OVER;
	infoObject->setActive(isAtBall && hasBall && !isOver);
	thinInfo->setActive(isAtBall && !hasBall && isPlaying);
	fill(*nengliangBg1, qiuyuan->dangqiannengliang);
	fill(*thinNengliang, qiuyuan->dangqiannengliang);
}

void QiuyuanModel::showInfo(bool show, bool current) {
	if (!infoObject) return;
	isAtBall = show;
	if (show) hideHanhua();
	currentSprite->setActive(current);
}

void QiuyuanModel::hideMarker() {
	if (currentSprite) currentSprite->setActive(false);
}

void QiuyuanModel::pao() {
	if (!qiuyuan->isIn<ShuaidaoState>()) skeletonAnimation->set(0, "run", true);
}

void QiuyuanModel::shuaidao() {
	skeletonAnimation->set(0, "fall", false);
}

void QiuyuanModel::tingzhi() {
	skeletonAnimation->set(0, "Standing", true);
}

void QiuyuanModel::jiasu() {
	skeletonAnimation->set(0, "rapidly", true);
}

void QiuyuanModel::qiangQiu() {
	skeletonAnimation->queue(1, "Collision", false);
}

void QiuyuanModel::tiQiu() {
	skeletonAnimation->queue(1, "Shooting", false);
}

void QiuyuanModel::chanQiu() {
	skeletonAnimation->queue(1, "Sliding tackle", false);
}

} // namespace zuqiu

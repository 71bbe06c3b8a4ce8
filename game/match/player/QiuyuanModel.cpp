#include "game/match/player/QiuyuanModel.h"

#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/ShuaidaoState.h"
#include "game/match/team/Qiudui.h"

#include <utility>

namespace zuqiu {

BOUND_MEMBERS(QiuyuanModel, infoObject, thinInfo, nengliangBg1, thinNengliang, currentSprite, secondWindSprite)
BOUND_HANDLERS(QiuyuanModel)

void QiuyuanModel::onStart() {
	showPlayer(*qiuyuan, qiuyuan->qiudui->isMyTeam);
}

void QiuyuanModel::follow() {
	sprint();
	stand(*qiuyuan->qiuchang, qiuyuan->position(), qiuyuan->fangxiang.x > 0, qiuyuan->texiaoState);
	showNengliang();
	secondWindSprite->setActive(qiuyuan->qiudui->secondWindLeft > 0);
}

// The user may order a sprint at any time, but only a player who runs looks like it: whoever lies there stays down.
void QiuyuanModel::sprint() {
	const std::string leaning = "ren_jiasu_1_1_1";
	if (!skeletonAnimation->end.empty()) return;
	const bool sprints = qiuyuan->buff.kongzhiJiasu && !stands();
	const std::string& former = sprints ? gait : leaning;
	if (skeletonAnimation->playing() == former) skeletonAnimation->set(0, sprints ? leaning : gait, true);
}

void QiuyuanModel::showNengliang() {
	const bool hasBall = qiuyuan->hasBall();
	const bool isPlaying = !qiuyuan->qiuchang->stop;
	const bool isOver = qiuyuan->qiuchang->gameStatus == Qiuchang::GAME_STATUS_OVER;
	fill(*nengliangBg1, qiuyuan->dangqiannengliang);
	fill(*thinNengliang, qiuyuan->dangqiannengliang);
	const Info info{isAtBall && hasBall && !isOver, isAtBall && !hasBall && isPlaying};
	const Info last = std::exchange(lastInfo, info);
	// What changes for a single frame, as at a kick-off, would only flash up.
	if (info.isCarrier == last.isCarrier) infoObject->setActive(info.isCarrier);
	if (info.isChaser == last.isChaser) thinInfo->setActive(info.isChaser);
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
	if (!qiuyuan->isIn<ShuaidaoState>()) skeletonAnimation->set(0, gait, true);
}

void QiuyuanModel::shuaidao() {
	skeletonAnimation->clear(1);
	skeletonAnimation->set(0, "fall", false);
}

// Unless a skill has more to do with him.
void QiuyuanModel::getUp() {
	if (!skeletonAnimation->playing().empty()) return;
	const bool isOnBack = skeletonAnimation->bone("neck").x < 0;
	skeletonAnimation->set(0, isOnBack ? "get_up_from_back" : "get_up", false);
}

void QiuyuanModel::tingzhi() {
	skeletonAnimation->set(0, "Standing", true);
}

void QiuyuanModel::jiasu() {
	skeletonAnimation->set(0, "rapidly", true);
}

void QiuyuanModel::qiangQiu() {
	if (skeletonAnimation->playing(1) != "Collision") skeletonAnimation->queue(1, "Collision", false);
}

void QiuyuanModel::tiQiu() {
	skeletonAnimation->set(1, "Shooting", false); // the ball leaves now
}

void QiuyuanModel::chanQiu() {
	skeletonAnimation->set(1, "Sliding tackle", false);
}

} // namespace zuqiu

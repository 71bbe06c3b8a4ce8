#include "game/match/player/QiuyuanModel.h"

#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/ShuaidaoState.h"

namespace zuqiu {

void QiuyuanModel::onStart() {
	showPlayer(*qiuyuan);
}

void QiuyuanModel::follow() {
	stand(*qiuyuan, qiuyuan->fangxiang.x > 0);
	setNengliangValue(static_cast<float>(qiuyuan->dangqiannengliang));
}

// The fill shrinks towards its left end.
void QiuyuanModel::setNengliangValue(float value) {
	if (!nengliangBg1) return;
	engine::Node& fill = nengliangBg1->node();
	fill.setScale({value, fill.scale().y, fill.scale().z});
	fill.setPosition({(1 - value) * -55.5f + 4.3f, fill.position().y, fill.position().z});
}

void QiuyuanModel::showInfo(bool show, bool current) {
	if (!infoObject) return;
	infoObject->setActive(show);
	currentSprite->setActive(current);
}

void QiuyuanModel::hideMarker() {
	if (currentSprite) currentSprite->setActive(false);
}

void QiuyuanModel::raiseInfo(float height) {
	constexpr float aboveHead = 98, perFrame = 6;
	const Vec3& place = infoObject->position();
	infoObject->setPosition({place.x, engine::moveTowards(place.y, aboveHead + height, perFrame), place.z});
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

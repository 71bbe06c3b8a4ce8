#include "game/match/player/QiuyuanModel.h"

#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/ShuaidaoState.h"
#include "game/match/skill/SkillModel.h"

namespace zuqiu {

void QiuyuanModel::onStart() {
	showPlayer(*qiuyuan);
}

void QiuyuanModel::follow() {
	// A half turn also turns the depth of what stands in front of him or behind him.
	const bool looksRight = qiuyuan->fangxiang.x > 0;
	model->setRotation({0, looksRight ? 0.f : 180.f, 0});
	for (const auto& effect : skillModels) {
		const Vec3& place = effect->node().position();
		effect->node().setPosition({place.x, place.y, looksRight ? -effect->zIndex : effect->zIndex});
	}

	setNengliangValue(static_cast<float>(qiuyuan->dangqiannengliang));
	constexpr float inFront = -501;
	const Vec3& place = qiuyuan->position();
	const Vec2 onScreen = qiuyuan->qiuchang->toScreen(place);
	node().setPosition({onScreen.x, onScreen.y, qiuyuan->texiaoState ? inFront : place.y});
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

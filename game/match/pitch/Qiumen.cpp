#include "game/match/pitch/Qiumen.h"

#include "game/match/Config.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"

#include <cmath>
#include <numbers>

namespace zuqiu {

void Qiumen::init() {
	qiumenModel = &qiuchang->createPicture<QiumenModel>("Prefabs/qiuchang/qiumen_model");
	if (group == Qiuchang::GROUP_RIGHT) qiumenModel->mirror();
}

Vec3 Qiumen::randomShemenPosition() const {
	return {centre.x, (randomBetween(0, 100) - 50) * 0.8f};
}

// The nearer he is, the more often into the goal mouth; else straight ahead.
Vec3 Qiumen::randomDaiqiuPosition(const Qiuyuan& qiuyuan) const {
	if (randomBetween(0, 1) < qiuyuan.progress()) return randomShemenPosition();
	return {centre.x, qiuyuan.position().y};
}

// The picture leans as the goal line does on the screen.
void Qiumen::onLateUpdate() {
	if (!qiuchang->isSeen()) return;
	constexpr float besideLine = 75;
	const Vec2 line = qiuchang->toScreen(position() + Vec3{0, Config::HALF_QIUMEN_HEIGHT}) -
		qiuchang->toScreen(position() - Vec3{0, Config::HALF_QIUMEN_HEIGHT});
	const float lean = std::asin(line.x / line.length()) * 360 / std::numbers::pi_v<float>;
	const Vec2 place = qiuchang->toScreen(position());
	engine::Node& picture = qiumenModel->node();
	picture.setPosition({place.x + (group == Qiuchang::GROUP_RIGHT ? besideLine : -besideLine), place.y});
	picture.setRotation({lean, 30, 0});
}

void QiumenModel::mirror() {
	if (!qiumenSprite) return;
	constexpr float postOfRightGoal = -59.1f;
	for (engine::Sprite* sprite : {qiumenSprite.get(), menzhuSprite.get()}) sprite->node().setRotation({0, 180, 0});
	const Vec3 post = menzhuSprite->node().position();
	menzhuSprite->node().setPosition({postOfRightGoal, post.y, post.z});
	engine::Node& net = skeletonAnimation->node();
	net.setPosition({-net.position().x, net.position().y, net.position().z});
	net.setRotation({});
}

void QiumenModel::powang(float offsetY) {
	if (!skeletonAnimation) return;
	engine::Node& net = skeletonAnimation->node();
	net.setPosition({net.position().x, offsetY + 30, net.position().z});
	skeletonAnimation->queue(0, "texiao_powang_1_1_1", false);
}

} // namespace zuqiu

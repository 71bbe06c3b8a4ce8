#include "game/match/ball/QiuModel.h"

#include "engine/layout/Layout.h"
#include "game/match/Config.h"
#include "game/match/pitch/Pitch.h"

#include <utility>

namespace zuqiu {

QiuSkillModel& QiuSkillModel::generateModel(bool autoScroll) {
	auto& effect = engine::Layout::create<QiuSkillModel>("Prefabs/qiuchang/qiu_skill_model");
	effect.autoScroll = autoScroll;
	return effect;
}

void QiuModel::onCreate() {
	if (!model) model = qiuModel = &node();
}

// The ball's direction on the screen: a half turn if it goes left, and the slope of its pictures.
struct Course {
	float yaw;
	float slope;
};

static Course courseOf(const Vec3& velocity) {
	const bool goesLeft = velocity.x < 0;
	const float angle = engine::angleBetween({velocity.x, velocity.y}, {goesLeft ? -1.f : 1.f, 0});
	return {goesLeft ? 180.f : 0.f, velocity.y < 0 ? -angle : angle};
}

void QiuModel::follow(const Pitch& pitch, const BallView& ball) {
	constexpr float inFront = -500;
	const Vec2 onScreen = pitch.toScreen(ball.place);
	node().setPosition({onScreen.x, onScreen.y, ball.isInFront ? inFront : ball.place.y});

	if (ball.isShot && !ball.isCharging) {
		qiuModel->setScale({1.15f, 1.15f, 1});
		qiuModel->setRotation({45, 0, courseOf(ball.velocity).slope});
	} else {
		qiuModel->setScale(1 - ball.place.z / Config::TOP_HIGHT);
		qiuModel->setRotation({});
	}
	constexpr float rolling = 4; // degrees for each unit of the way
	const Vec3 way = ball.place - std::exchange(lastPlace, ball.place);
	if (ball.isSpinning)
		spin(ball.velocity);
	else
		turn(way, rolling * way.length());
}

void QiuModel::turn(const Vec3& way, float degrees) {
	engine::Node& ball = modelSprite->node();
	ball.setRotation({0, 0, ball.rotation().z + (way.x > 0 ? -degrees : degrees)});
}

void QiuModel::spin(const Vec3& velocity) {
	turn(velocity, MatchObject::deltaTime * (velocity.length() + 720));
	const auto [yaw, slope] = courseOf(velocity);
	for (const auto& effect : qiuSkillModels)
		if (effect->autoScroll) effect->node().setRotation(velocity == Vec3{} ? Vec3{} : Vec3{0, yaw, slope});
}

void QiuModel::addQiuSkillModel(QiuSkillModel& effect, int zIndex) {
	engine::Node& added = effect.node();
	added.setParent(*model);
	added.setPosition({0, 0, float(-zIndex)});
	added.setScale(1);
	added.setRotation({});
	effect.skeletonAnimation->order = -5;
	qiuSkillModels.emplace_back(&effect);
}

void QiuModel::removeQiuSkillModel(QiuSkillModel* effect) {
	if (!effect) return;
	std::erase(qiuSkillModels, Ref<QiuSkillModel>(effect));
	effect->destroy();
}

void QiuModel::clearQiuSkillModels() {
	for (const auto& effect : std::exchange(qiuSkillModels, {})) effect->destroy();
}

void QiuModel::showBall(bool shown) {
	if (modelSprite) modelSprite->setActive(shown);
}

// The shadow stays on the ground below the ball.
void QiuYingModel::follow(const Pitch& pitch, const BallView& ball) {
	const Vec2 onScreen = pitch.toScreen({ball.place.x, ball.place.y});
	const bool isLowShot = ball.isShot && ball.place.z == 0;
	constexpr float behindAll = 500;
	node().setPosition({onScreen.x, onScreen.y - (isLowShot ? Config::HEIGHT_QIUYING : 0), behindAll});
}

} // namespace zuqiu

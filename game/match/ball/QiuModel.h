#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Sprite.h"
#include "game/match/MatchObject.h"

#include <vector>

namespace zuqiu {

class Pitch;

// An effect around the flying ball.
class QiuSkillModel : public engine::Component {
public:
	Ref<engine::Figure> skeletonAnimation;
	bool autoScroll = false; // turns with the ball's direction

	static QiuSkillModel& generateModel(bool autoScroll);

private:
	BIND(QiuSkillModel, skeletonAnimation)
};

// What the ball's pictures show of it in a frame.
struct BallView {
	Vec3 place, velocity;
	bool isInFront = false; // of all players
	bool isShot = false;
	bool isCharging = false; // the shot isn't kicked yet
	bool isSpinning = false;
};

// The picture of the ball on the screen.
class QiuModel : public engine::Component {
public:
	void follow(const Pitch& pitch, const BallView& ball);
	void addQiuSkillModel(QiuSkillModel& effect, int zIndex);
	void removeQiuSkillModel(QiuSkillModel* effect); // null is harmless
	void clearQiuSkillModels();
	void showBall(bool shown); // the ball itself, not the effects around it

	Ref<engine::Node> model;    // the parent of all effects
	Ref<engine::Node> qiuModel; // grows with the height, tilts in a shot
	Ref<engine::Sprite> modelSprite;
	std::vector<Ref<QiuSkillModel>> qiuSkillModels;

protected:
	void onCreate() override;

private:
	void turn(const Vec3& way, float degrees);
	void spin(const Vec3& velocity);

	Vec3 lastPlace;

	BIND(QiuModel, model, qiuModel, modelSprite)
};

// The ball's shadow.
class QiuYingModel : public engine::Component {
public:
	void follow(const Pitch& pitch, const BallView& ball);

private:
	COMPONENT(QiuYingModel)
};

} // namespace zuqiu

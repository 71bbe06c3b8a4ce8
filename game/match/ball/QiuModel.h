#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Sprite.h"
#include "game/match/MatchObject.h"

#include <vector>

namespace zuqiu {

class Qiu;

// An effect around the flying ball.
class QiuSkillModel : public engine::Component {
public:
	Ref<engine::Figure> skeletonAnimation;
	bool autoScroll = false; // turns with the ball's way

	static QiuSkillModel& generateModel(bool autoScroll);

private:
	BIND(QiuSkillModel, skeletonAnimation)
};

// The picture of the ball on the screen.
class QiuModel : public engine::Component {
public:
	void follow(); // to where the ball is
	void addQiuSkillModel(QiuSkillModel& effect, int zIndex);
	void removeQiuSkillModel(QiuSkillModel* effect); // none is harmless
	void showBall(bool shown);                       // the ball itself, not the effects around it

	Qiu* qiu = nullptr;
	Ref<engine::Node> model;    // effects stand below it
	Ref<engine::Node> qiuModel; // grows with the height, tilts in a shot
	Ref<engine::Sprite> modelSprite;
	std::vector<Ref<QiuSkillModel>> qiuSkillModels;

protected:
	void onCreate() override;

private:
	void spin();

	BIND(QiuModel, model, qiuModel, modelSprite)
};

// The ball's shadow.
class QiuYingModel : public engine::Component {
public:
	void follow(const Qiu& qiu);

private:
	COMPONENT(QiuYingModel)
};

} // namespace zuqiu

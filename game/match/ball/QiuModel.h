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
	void init(Qiu& qiu);
	void addQiuSkillModel(QiuSkillModel& model, int zIndex);
	void removeQiuSkillModel(QiuSkillModel* model);

	Qiu* qiu = nullptr;
	Ref<engine::Node> model;    // effects stand below it
	Ref<engine::Node> qiuModel; // grows with the height, tilts in a shot
	Ref<engine::Sprite> modelSprite;
	std::vector<Ref<QiuSkillModel>> qiuSkillModels;
	std::int64_t skillId = 0; // 0: a plain kick

protected:
	void onStart() override;

private:
	BIND(QiuModel, model, qiuModel, modelSprite)
};

// The ball's shadow.
class QiuYingModel : public engine::Component {
protected:
	void onStart() override;

private:
	Ref<engine::Sprite> modelSprite;
	BIND(QiuYingModel, modelSprite)
};

} // namespace zuqiu

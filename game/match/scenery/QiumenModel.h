#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Widget.h"

#include <optional>

namespace zuqiu {

class Qiumen;

// Part of a goal's bars and net, drawn as the camera sees them.
class GoalFrame : public engine::Widget {
public:
	const Qiumen* qiumen = nullptr;
	std::optional<float> hole; // in the back of the net: how far from the middle of the goal
	bool isNear = false;       // the post and the side that hide players; else everything behind them

	void draw(engine::Canvas& canvas, engine::Color faded) override;
	bool staysInside() const override { return false; }

private:
	BIND(GoalFrame, isNear)
};

// The picture of a goal.
class QiumenModel : public engine::Component {
public:
	void show(const Qiumen& qiumen);
	void follow(const Qiumen& qiumen);
	void powang(float height); // tears the net, this far from the middle of the goal, until it is mended
	void mend();

private:
	engine::Ref<GoalFrame> frame;
	engine::Ref<GoalFrame> menzhu;                 // the near post with its side
	engine::Ref<engine::Figure> skeletonAnimation; // the breaking net

	BIND(QiumenModel, frame, menzhu, skeletonAnimation)
};

} // namespace zuqiu

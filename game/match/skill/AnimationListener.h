#pragma once

#include "engine/skeleton/Figure.h"

#include <vector>

namespace zuqiu {

// Is told when the animations of the figures it listens to end.
class AnimationListener : public engine::Object {
public:
	void stopListening() {
		for (const auto& figure : std::exchange(figures, {}))
			if (figure) figure->end.remove({this, &AnimationListener::animationStep});
	}

protected:
	void listenTo(engine::Figure& figure) {
		figure.end.add({this, &AnimationListener::animationStep});
		figures.emplace_back(&figure);
	}
	virtual void animationStep(engine::Figure&, int /*trackIndex*/) {}

private:
	std::vector<engine::Ref<engine::Figure>> figures;
};

} // namespace zuqiu

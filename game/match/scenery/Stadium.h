#pragma once

#include "engine/layout/Binding.h"
#include "engine/widgets/Widget.h"
#include "game/match/pitch/Pitch.h"
#include "game/match/scenery/Perspective.h"

namespace zuqiu {

// The grass with its markings, and the boards and stands around it, drawn as the camera sees them.
class Stadium : public engine::Widget {
public:
	void draw(engine::Canvas& canvas, engine::Color faded) override;
	bool staysInside() const override { return false; }

private:
	void drawGround(Surfaces& surfaces) const;
	void drawMarkings(Surfaces& surfaces) const;
	void drawBoards(Surfaces& surfaces) const;

	engine::Ref<engine::Camera> camera;
	engine::Ref<Pitch> pitch; // all of this is in its units

	BIND(Stadium, camera, pitch)
};

} // namespace zuqiu

#pragma once

#include "engine/graphics/Camera.h"
#include "game/match/pitch/Pitch.h"

namespace zuqiu {

// The camera above the near touchline. It follows the ball: almost fully along the pitch, less across it, and smoothly.
class VHSmoothFollow : public engine::Camera {
public:
	VHSmoothFollow() { viewAngle = 36; }

protected:
	void onCreate() override;
	void onUpdate() override;

private:
	void follow();

	Ref<Pitch> pitch;
	Ref<engine::Node> target;
	Vec3 initPosition;
	Vec3 lastPosition; // of the target
	Vec3 mudi;         // where the camera is heading

	BIND(VHSmoothFollow, pitch)
};

} // namespace zuqiu

#pragma once

#include "engine/graphics/Camera.h"
#include "engine/layout/Binding.h"

namespace zuqiu {

using engine::Ref;
using engine::Vec3;

// A camera above the near touchline that follows something on the pitch: fully along it, less across it, and softly.
class SmoothFollow : public engine::Camera {
public:
	SmoothFollow() { viewAngle = 36; }
	void forgetTarget() { target = nullptr; } // goes back to its place until there is a new one

protected:
	void onCreate() override;
	void onUpdate() override;
	virtual engine::Node* findTarget() const = 0;

private:
	void follow();

	Ref<engine::Node> target;
	Vec3 initPosition;
	Vec3 lastPosition; // of the target
	Vec3 mudi;         // where the camera is heading
};

} // namespace zuqiu

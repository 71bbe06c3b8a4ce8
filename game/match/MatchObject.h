#pragma once

#include "engine/core/Component.h"
#include "engine/core/Random.h"
#include "engine/core/Stage.h"

namespace zuqiu {

using engine::Ref;
using engine::Vec2;
using engine::Vec3;

// Something that stands on the pitch: its node's local position is its place in pitch units.
class MatchObject : public engine::Component {
public:
	const Vec3& position() const { return node().position(); }
	void setPosition(const Vec3& position) { node().setPosition(position); }

	static constexpr float deltaTime = engine::Stage::frameTime;
};

// A draw between the two, both included.
inline float randomBetween(float low, float high) {
	return static_cast<float>(engine::Random::current().real(low, high));
}

} // namespace zuqiu

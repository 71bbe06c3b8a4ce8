#pragma once

#include "engine/core/Component.h"
#include "engine/core/Random.h"
#include "engine/core/Stage.h"

namespace zuqiu {

using engine::Ref;
using engine::Vec2;
using engine::Vec3;

// Something on the pitch. Its node's local position is its place, in pitch units.
class MatchObject : public engine::Component {
public:
	const Vec3& position() const { return node().position(); }
	void setPosition(const Vec3& position) { node().setPosition(position); }

	static constexpr float deltaTime = engine::Stage::frameTime;
};

// A random number between the two, both included.
inline float randomBetween(float low, float high) {
	return static_cast<float>(engine::Random::current().real(low, high));
}

} // namespace zuqiu

#pragma once

#include "game/match/MatchObject.h"

namespace zuqiu {

class TQiuchang;

// Whatever the keyframes move across the pitch.
class TActor : public MatchObject {
public:
	Ref<TQiuchang> qiuchang;
	Vec3 velocity;   // from the last keyframe to the next
	float speed = 0; // on the way there, in units per second

	// Stays put without a duration.
	void headFor(const Vec3& target, float duration) {
		velocity = duration > 0 ? target - position() : Vec3{};
		speed = duration > 0 ? velocity.length() / duration : 0;
	}
	void approach(const Vec3& target) { setPosition(engine::moveTowards(position(), target, speed * deltaTime)); }
};

} // namespace zuqiu

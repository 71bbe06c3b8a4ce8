#pragma once

#include "game/match/MatchObject.h"

namespace zuqiu {

class TQiuchang;

// Whom the keyframes lead over the pitch.
class TActor : public MatchObject {
public:
	Ref<TQiuchang> qiuchang;
	Vec3 velocity;   // from the last keyframe to the next
	float speed = 0; // on this way, in units a second

	// Without a duration he stays.
	void headFor(const Vec3& target, float duration) {
		velocity = duration > 0 ? target - position() : Vec3{};
		speed = duration > 0 ? velocity.length() / duration : 0;
	}
	void approach(const Vec3& target) { setPosition(engine::moveTowards(position(), target, speed * deltaTime)); }
};

} // namespace zuqiu

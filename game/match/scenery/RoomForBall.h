#pragma once

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

// Keeps the view on the ball, and on whoever has it, free of what is said and written around the others.
class RoomForBall : public engine::Component {
protected:
	void onLateUpdate() override;

private:
	Ref<Qiuchang> qiuchang;

	BIND(RoomForBall, qiuchang)
};

} // namespace zuqiu

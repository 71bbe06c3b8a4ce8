#pragma once

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

// Keeps the texts around the other players from covering the ball, its carrier and the buttons.
class RoomForBall : public engine::Component {
protected:
	void onLateUpdate() override;

private:
	Ref<Qiuchang> qiuchang;
	std::vector<engine::Rect> taken; // by scores and buttons, which hardly move: updated twice a second
	unsigned frames = 0;

	BIND(RoomForBall, qiuchang)
};

} // namespace zuqiu

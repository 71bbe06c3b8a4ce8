#pragma once

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

// Keeps the view on the ball, on whoever has it and on the buttons free of what is said and written around the others.
class RoomForBall : public engine::Component {
protected:
	void onLateUpdate() override;

private:
	Ref<Qiuchang> qiuchang;
	std::vector<engine::Rect> taken; // by scores and buttons, which hardly move: looked at twice a second
	unsigned frames = 0;

	BIND(RoomForBall, qiuchang)
};

} // namespace zuqiu

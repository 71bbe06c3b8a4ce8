#pragma once

#include "game/match/ball/QiuState.h"

namespace zuqiu {

// A lob: the ball is in the air until it comes down.
class GaoQiuState : public PooledState<GaoQiuState, QiuState> {
public:
	Vec3 velocity; // its z is positive upwards
	Vec3 mudi;

	void enter() override;
	void excute() override;
	void exit() override;
};

} // namespace zuqiu

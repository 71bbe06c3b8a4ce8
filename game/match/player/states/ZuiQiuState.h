#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Runs to the ball that nobody has, and takes it.
class ZuiQiuState : public PooledState<ZuiQiuState, IdleQiuyuanState> {
public:
	void excute() override;

private:
	static constexpr float beforeShot = 30; // keeps so far in front of a shot's target
};

} // namespace zuqiu

#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Runs to a loose ball and takes it.
class ZuiQiuState : public PooledState<ZuiQiuState, IdleQiuyuanState> {
public:
	void excute() override;

private:
	static constexpr float beforeShot = 30; // how far he stays in front of a shot's target
};

} // namespace zuqiu

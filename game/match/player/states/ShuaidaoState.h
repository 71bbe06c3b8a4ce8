#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Lies on the ground after a lost contest.
class ShuaidaoState : public PooledState<ShuaidaoState, QiuyuanState> {
public:
	void enter() override;
	void excute() override;
	void exit() override;

private:
	double cdTime = 0;
};

// Stands still for a moment, then jogs on.
class TingzhiState : public PooledState<TingzhiState, BusyQiuyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	double time = 0;
};

} // namespace zuqiu

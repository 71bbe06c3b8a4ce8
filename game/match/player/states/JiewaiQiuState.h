#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Fetches the ball for a throw-in.
class JiewaiQiuState : public PooledState<JiewaiQiuState, BusyQiuyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_JIEWAI_QIU = 1;
};

// Stands at the ball and throws it in.
class FaQiuState : public PooledState<FaQiuState, BusyQiuyuanState> {
public:
	void enter() override;
	void excute() override;
	void exit() override;

private:
	static constexpr double TIME_WAIT = 1;

	const Qiuyuan* receiver() const;

	double time = 0;
};

} // namespace zuqiu

#pragma once

#include "game/match/keeper/ShoumenyuanState.h"

namespace zuqiu {

// Kicks the ball he holds far up the pitch.
class KaiQiuState : public PooledState<KaiQiuState, ShoumenyuanState> {
public:
	void enter() override;
	void excute() override;
	void exit() override;

private:
	static constexpr double TIME_WAIT = 1;

	Vec3 mudi; // where it comes down
	double time = 0;
};

// Fetches the ball for a goal kick and carries it to the corner of his goal area.
class ShoumenyuanQiuState : public PooledState<ShoumenyuanQiuState, ShoumenyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_SHOUMENYUAN_QIU = 1;

	Vec3 mudi;
};

} // namespace zuqiu

#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Runs into an open space that his team has found.
class PaoweiState : public PooledState<PaoweiState, IdleQiuyuanState> {
public:
	Vec3 mudi; // the space

	void enter() override;
	void excute() override;
	void exit() override;

private:
	static constexpr float DIST_PAOWEI_MIN = 1;

	double time = 0;
};

} // namespace zuqiu

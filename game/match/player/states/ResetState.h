#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Returns to his place while a restart is being set up.
class ResetState : public PooledState<ResetState, BusyQiuyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_REST_MIN = 5;

	Vec3 mudi;
	double time = 0;
};

} // namespace zuqiu

#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Closes down the opponent who has the ball, and tackles him.
class ZuiRenState : public PooledState<ZuiRenState, IdleQiuyuanState> {
public:
	void enter() override;
	void excute() override;
	void exit() override;

private:
	void approach(const Vec3& toCarrier);
	void qiangQiu();
	void challenge(Qiuyuan& carrier);
	void challengeReflected(Qiuyuan& carrier);

	double cdTime = 0; // since the last tackle
};

} // namespace zuqiu

#pragma once

#include "game/match/ball/QiuState.h"

namespace zuqiu {

// A plain shot: the ball flies to the goal mouth and waits there until the goalkeeper has judged it. If it scores, it
// goes on into the net.
class SheMenState : public PooledState<SheMenState, QiuState> {
public:
	Vec3 velocity;
	Vec3 mudi;
	bool isShemenSuccess = false;

	void enter() override;
	void excute() override;
	void exit() override;

private:
	Vec3 inNet() const;

	Vec3 zhongdian; // where it ends in the net
};

} // namespace zuqiu

#pragma once

#include "game/match/keeper/ShoumenyuanState.h"

namespace zuqiu {

class Qiumen;

// Guards his goal, and moves to where a shot of the other side is going.
class DingQiuState : public PooledState<DingQiuState, ShoumenyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	Qiumen* qiumen = nullptr;
};

} // namespace zuqiu

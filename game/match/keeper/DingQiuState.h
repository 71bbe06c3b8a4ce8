#pragma once

#include "game/match/keeper/ShoumenyuanState.h"

namespace zuqiu {

class Qiumen;

// Guards his goal; a shot of the other side draws him to where it will come.
class DingQiuState : public PooledState<DingQiuState, ShoumenyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	Qiumen* qiumen = nullptr;
};

} // namespace zuqiu

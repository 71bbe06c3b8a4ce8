#include "game/match/keeper/ShoumenyuanState.h"

#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"

namespace zuqiu {

void ShoumenyuanState::enter() {
	shoumenyuan->shoumenyuanModel->dingQiu();
}

void ShoumenyuanGlobalState::excute() {
	shoumenyuan->calculateDist();
}

} // namespace zuqiu

#include "game/match/keeper/DingQiuState.h"

#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void DingQiuState::enter() {
	ShoumenyuanState::enter();
	qiumen = shoumenyuan->qiudui->fangshouQiumen;
}

void DingQiuState::excute() {
	if (shoumenyuan->buff.jingzhi) return;
	const Qiu& qiu = *shoumenyuan->qiu;
	const bool isShotAt = qiu.status.sheMenStatus && qiu.group != shoumenyuan->group;
	shoumenyuan->stepTowards(isShotAt ? qiu.targetPosition() : qiumen->centre);
}

} // namespace zuqiu

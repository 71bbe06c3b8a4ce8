#include "game/match/scenery/RoomForBall.h"

#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void RoomForBall::onLateUpdate() {
	if (!qiuchang->qiu) return;
	const Qiuyuan* const owner = qiuchang->qiu->owner;
	const Vec2 ball = qiuchang->toScreen(owner && owner->hasBall() ? owner->position() : qiuchang->qiu->position());
	for (const auto* team : {&qiuchang->leftQiudui, &qiuchang->rightQiudui}) {
		if (!*team) continue;
		for (const Qiuyuan* player : (*team)->qiuyuan)
			if (player->qiuyuanModel) player->qiuyuanModel->makeRoom(ball);
		const Shoumenyuan* const keeper = (*team)->shoumenyuan;
		if (keeper && keeper->shoumenyuanModel) keeper->shoumenyuanModel->makeRoom(ball);
	}
}

} // namespace zuqiu

#include "game/match/scenery/RoomForBall.h"

#include "engine/core/Stage.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

// The scores and all buttons.
static std::vector<engine::Rect> takenBy(const MatchPanel& panel) {
	std::vector<engine::Rect> taken{onScreen(*panel.scoreboard, contentBounds(*panel.scoreboard))};
	for (const engine::TouchArea* button : panel.saichangView->getAllBelow<engine::TouchArea>())
		if (button->node().isShown()) taken.push_back(onScreen(button->node(), button->area()));
	return taken;
}

void RoomForBall::onLateUpdate() {
	if (!qiuchang->qiu) return;
	if (frames++ % (engine::Stage::framesPerSecond / 2) == 0) taken = takenBy(*qiuchang->panel);
	const Qiuyuan* const owner = qiuchang->qiu->owner;
	const Vec2 ball = qiuchang->toScreen(owner && owner->hasBall() ? owner->position() : qiuchang->qiu->position());
	for (const auto* team : {&qiuchang->leftQiudui, &qiuchang->rightQiudui}) {
		if (!*team) continue;
		for (const Qiuyuan* player : (*team)->qiuyuan)
			if (player->qiuyuanModel) player->qiuyuanModel->makeRoom(ball, taken);
		const Shoumenyuan* const keeper = (*team)->shoumenyuan;
		if (keeper && keeper->shoumenyuanModel) keeper->shoumenyuanModel->makeRoom(ball, taken);
	}
}

} // namespace zuqiu

#include "game/match/screens/GameReadyView.h"

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

void GameReadyView::onStart() {
	start("prepare", prepare());
}

Routine GameReadyView::prepare() {
	co_await qiuchang->initDataAndView();
	co_await seconds(0.5);
	clickClose();
}

} // namespace zuqiu

#include "game/match/screens/GameHalfView.h"

namespace zuqiu {

void GameHalfView::onStart() {
	tipSprite->useNaturalSize();
	start("close", close());
}

Routine GameHalfView::close() {
	co_await seconds(1);
	clickClose();
}

} // namespace zuqiu

#include "game/app/rewards/NormalRewardPreView.h"

void NormalRewardPreView::show(int count, const std::string& cellName, Fill fill) {
	start("build", build(count, cellName, std::move(fill)));
}

Routine NormalRewardPreView::build(int count, std::string cellName, Fill fill) {
	co_await nextFrame();
	for (int index = 0; index < count; ++index) fill(Layout::create("Prefabs/" + cellName, &grid->node()), index);
	grid->arrange();
}

#include "game/screens/arena/ArenaRankView.h"

#include "engine/core/Log.h"

#include <algorithm>
#include <cmath>

void ArenaRankView::init(const std::vector<PvpUserWithArena>& teams) {
	pvpUserWithArenas = teams;
	engine::logInfo("pvpUserWithArenas>>>size:" + std::to_string(teams.size()));
	const std::size_t shown = std::min(teams.size(), tops.size());
	for (std::size_t place = 0; place < shown; ++place) {
		tops[place]->setActive(true);
		tops[place]->init(teams[place]);
	}
	allWidth = tops.front()->width() * float(shown);
}

// Cards shrink in proportion to their distance.
Routine ArenaRankView::layOutRow() {
	if (allWidth <= 0) co_return;
	float x = 0;
	for (const auto& card : tops) {
		if (!card->isActive()) break;
		const float scale = 1 - x / allWidth;
		card->node().setPosition({x, -slope * x});
		card->node().setScale({scale, scale, 1});
		x += scale * card->width();
	}
	co_await nextFrame();
	constexpr float margin = 20;
	const float view = scrollView->clipArea().width;
	const float content = std::floor((view - allWidth) / (1 - allWidth / (x + margin)));
	touchArea->setSize({std::max(content, view), touchArea->size().y});
}

void ArenaRankView::onUpdate() {
	closeOnBackKey();
	if (allWidth <= 0) return;
	// The scroll view itself moves the row to the left.
	const float scrolled = scrollView->clipOffset.x, scale = 1 + scrolled / allWidth;
	container->setPosition({container->position().x, top + slope * scrolled});
	container->setScale({scale, scale, 1});
}

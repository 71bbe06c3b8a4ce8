#include "game/screens/campaign/EliteTollgateView.h"

#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/screens/campaign/ElitePageCell.h"

#include <algorithm>
#include <cmath>
#include <utility>

void EliteTollgateView::onStart() {
	MusicManager::Instance().changeToPVEBGM();
	preButton->setUsable(false);
	nextButton->setUsable(false);
	start("pages", fillPages());
}

// Adds a page a frame, up to that of the newest open team.
Routine EliteTollgateView::fillPages() {
	co_await nextFrame();
	const std::vector<LegendTollgate> tollgates = DaoManager::legendTollgateDao->listEliteTollgate();
	// Used once, so that the next visit shows all open teams.
	const std::int64_t named = std::exchange(SceneParameters::PVE_ELITE_TOLLGATE_ID, 0);
	const int newest = DaoManager::userLegendTollgateDao->getLatestEnabledEliteTollgateIndex(named);
	co_await nextFrame();
	if (newest > pageSize) positionTo((newest - 1) / pageSize);

	const int count = int(tollgates.size());
	for (int next = 0; next < std::min(count, newest); next += pageSize) {
		const auto first = tollgates.begin() + next;
		auto& page = Layout::create<ElitePageCell>("Prefabs/elitePageCell", &grid->node());
		page.list.assign(first, first + std::min(pageSize, count - next));
		++pages;
		grid->arrange();
		co_await nextFrame();
	}
	empty->setActive(pages == 0);
	refreshPageButtons();
}

void EliteTollgateView::positionTo(int page) {
	const float place = grid->cellWidth * float(page);
	scrollView->clipOffset.x = place;
	scrollView->node().setPosition({-place, scrollView->node().position().y});
}

int EliteTollgateView::pageInView() const {
	return int(std::lround(-scrollView->node().position().x / grid->cellWidth));
}

void EliteTollgateView::scrollBy(int delta) {
	const int page = pageInView() + delta;
	if (page < 0 || page >= pages) return;
	scrollView->springTo({-grid->cellWidth * float(page), scrollView->node().position().y}, 8,
		{this, &EliteTollgateView::refreshPageButtons});
}

void EliteTollgateView::refreshPageButtons() {
	const int page = pageInView();
	preButton->setUsable(page > 0);
	nextButton->setUsable(pages > 0 && (page <= 0 || page < pages - 1));
}

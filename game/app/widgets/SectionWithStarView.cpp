#include "game/app/widgets/SectionWithStarView.h"

#include "game/data/competition/RankGradeDao.h"
#include "game/data/competition/UserRank.h"

#include <cmath>

BOUND_MEMBERS(SectionWithStarView, grid, grade, isScaled)
BOUND_HANDLERS(SectionWithStarView)

void SectionWithStarView::onCreate() {
	grid->arranged.add({this, &SectionWithStarView::bend});
}

void SectionWithStarView::init(std::int32_t shownGrade) {
	grade = shownGrade;
	grid->setActive(grade > 0);
	if (grade <= 0) return;
	get<Sprite>()->setSprite(UserRank::getSectionImageName(grade));
	// The king of the ranking stands above all stars.
	showStars(grade > UserRank::MAX_GRADE ? 0 : std::size_t(UserRank::getSectionLevel(grade)));
}

std::string SectionWithStarView::nameOf(std::int32_t grade) {
	const auto row = DaoManager::rankGradeDao->getByRankLevel(grade);
	return row ? row->localizedRankName() : "";
}

void SectionWithStarView::showStars(std::size_t starCount) {
	if (grid->node().childCount() == starCount) return;
	const float scale = node().scale().x;
	if (!isScaled && std::abs(scale - 1) > 0.02f) {
		isScaled = true;
		grid->cellWidth *= scale + 0.1f;
	}
	grid->node().destroyChildren();
	for (std::size_t i = 0; i < starCount; ++i) Layout::create("Prefabs/common/gradeBadge#star", &grid->node());
}

void SectionWithStarView::bend() {
	for (Node* star : grid->node().children())
		star->setPosition(star->position() + Vec3{0, inc * std::abs(star->position().x), 0});
}

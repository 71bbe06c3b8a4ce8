#include "Shell.h"

#include "game/app/widgets/BaseAnimationView.h"
#include "game/app/widgets/SectionWithStarView.h"

#include <cmath>

namespace {

using GradeBadge = ShellTest;

TEST_F(GradeBadge, ShowsTheSectionAndAStarForEachLevelOfIt) {
	auto& badge = Layout::create<SectionWithStarView>("Prefabs/common/gradeBadge");
	Node& stars = *badge.node().findBelow("grid");
	constexpr struct {
		std::int32_t grade;
		const char* emblem;
		std::size_t stars;
	} cases[] = {{5, "section_1", 5}, {6, "section_2", 1}, {50, "section_10", 5}, {51, "section_11", 0}};
	for (const auto& expected : cases) {
		badge.init(expected.grade);
		frames(1);
		EXPECT_EQ(badge.get<Sprite>()->sprite(), expected.emblem);
		EXPECT_EQ(stars.childCount(), expected.stars);
	}
	badge.init(3);
	frames(1);
	EXPECT_GT(stars.child(0)->position().y, stars.child(1)->position().y);
	badge.init(0);
	EXPECT_FALSE(stars.isActive());
	EXPECT_EQ(badge.get<Sprite>()->sprite(), "section_1");
}

TEST(ResultPopup, CountsUpAndFadesToTheEndAndNoFurther) {
	EXPECT_EQ(BaseAnimationView::increaseLabel(0.5f, 7, 100), 104);
	EXPECT_EQ(BaseAnimationView::increaseLabel(0.5f, 5, 0), 2);
	EXPECT_EQ(BaseAnimationView::increaseLabel(1.2f, 10, 0), 10);
	EXPECT_FLOAT_EQ(BaseAnimationView::disappearWiget(0.25f, 0.8f), 0.6f);
	EXPECT_FLOAT_EQ(BaseAnimationView::disappearWiget(1.5f, 0.8f), 0);
}

} // namespace

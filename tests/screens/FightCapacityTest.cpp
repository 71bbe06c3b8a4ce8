#include "Shell.h"

#include "game/screens/growth/FightCapacityChangeAnimationView.h"

namespace {

class FightCapacity : public ShellTest {
protected:
	std::string digits(const Node& animation) {
		std::string all;
		for (const Label* label : animation.getBelow<Grid>()->node().getAllBelow<Label>()) all += label->text();
		return all;
	}
};

TEST_F(FightCapacity, RollsFromTheOldNumberToTheNewAndGoes) {
	const struct {
		int before, after;
		const char *first, *last;
	} changes[] = {{12345, 12399, "12345", "12399"}, {999, 1000, "0999", "1000"}, {1000, 999, "1000", "999"},
		{100000, 1000, "100000", "1000"}, {7, 7, "7", "7"}};
	for (const auto& [before, after, first, last] : changes) {
		main.showFightCapacityChangeAnimation(before, after);
		const Ref<Node> animation = &stage.root().getBelow<FightCapacityChangeAnimationView>()->node();
		EXPECT_EQ(digits(*animation), first);
		std::string shown;
		for (int frame = 0; frame < 60 && animation; ++frame) {
			shown = digits(*animation);
			frames(1);
		}
		EXPECT_EQ(shown, last);
		EXPECT_FALSE(animation);
	}
}

} // namespace

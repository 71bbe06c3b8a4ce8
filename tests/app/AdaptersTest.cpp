#include "Fingers.h"

#include "game/app/widgets/Adapters.h"
#include "game/app/widgets/FirstGrid.h"
#include "game/app/widgets/VHAnimation.h"

#include "engine/graphics/Screen.h"

#include <gtest/gtest.h>

using namespace fingers;

namespace {

struct Adapters : testing::Test {
	engine::Stage stage;
	engine::Screen screen{stage, {.width = 1280, .height = 768}};

	static Node& make(const std::string& layout) {
		Layout::add("Prefabs/adapted", layout);
		return Layout::create("Prefabs/adapted");
	}
};

TEST_F(Adapters, ALayoutForANarrowScreenSpreadsOverAWideOne) {
	Node& row = make("<node class='PercentWide' currentWidth='1024'>"
					 "<sprite name='bar' tag='PercentWide' at='-400 10' size='200 40'/>"
					 "<sprite name='icon' at='400 10' size='200 40'/></node>");
	frames(2);
	EXPECT_EQ(row.find("bar")->position(), Vec3(-500, 10));
	EXPECT_EQ(row.find("bar")->get<Widget>()->width(), 250);
	EXPECT_EQ(row.find("icon")->position(), Vec3(500, 10));
	EXPECT_EQ(row.find("icon")->get<Widget>()->width(), 200);
}

TEST_F(Adapters, ALongTextShowsItsBeginning) {
	const auto shown = [](const std::string& text) {
		Node& label = make("<label class='LabelWarp' size='300 30' font='24' fit='wrap' text='" + text + "'/>");
		frames(2);
		return label.get<Label>()->text();
	};
	EXPECT_EQ(shown("Short enough"), "Short enough");
	const std::string cut = shown("A text that needs more than the one line that it is given here");
	EXPECT_TRUE(cut.starts_with("A text that") && cut.ends_with("...")) << cut;
}

TEST_F(Adapters, AShortListSpringsBackToItsStart) {
	Node& view = make("<scroll size='300 400'><grid class='FirstGrid' cell='300 100' perLine='1'>"
					  "<touch size='300 100'/><touch size='300 100'/></grid></scroll>");
	frames(2);
	drag({{0, 0}, {0, 60}, {0, 120}});
	frames(60);
	EXPECT_EQ(view.position(), Vec3());
}

TEST_F(Adapters, AnAnimationReportsItsEndOnceARunAlsoWhenItIsDestroyed) {
	struct Fireworks : VHAnimation {
		using VHAnimation::notifyAnimationFinished;
	};
	int ends = 0;
	auto& fireworks = Node::create("fireworks").add<Fireworks>();
	fireworks.finishedCallback = {&stage.root().add<Component>(), "count", [&] { ++ends; }};
	fireworks.notifyAnimationFinished();
	fireworks.notifyAnimationFinished();
	EXPECT_EQ(ends, 1);
	fireworks.runAnimation();
	fireworks.destroy();
	frames(1);
	EXPECT_EQ(ends, 2);
}

} // namespace

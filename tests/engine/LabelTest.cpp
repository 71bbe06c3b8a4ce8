#include "engine/widgets/Label.h"
#include "engine/core/Log.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Lettering.h"
#include "engine/graphics/Pixels.h"
#include "engine/graphics/Screen.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace engine;

namespace {

struct LabelTest : testing::Test {
	Stage stage;
	Screen screen{stage, {.width = 1024, .height = 768}};
	Label& label = Node::create("label").add<Label>();

	// The columns and rows that the text covers, in units from the middle.
	Rect covered() const {
		const Pixels picture = screen.picture();
		Vec2 low{1e6f, 1e6f}, high{-1e6f, -1e6f};
		for (int y = 0; y < picture.height; ++y)
			for (int x = 0; x < picture.width; ++x) {
				if (picture.at(x, y) == picture.at(0, 0)) continue;
				low = {std::min(low.x, float(x - 512)), std::min(low.y, float(383 - y))};
				high = {std::max(high.x, float(x - 511)), std::max(high.y, float(384 - y))};
			}
		return {low.x, low.y, high.x - low.x, high.y - low.y};
	}
	bool hasColor(std::uint32_t color) const {
		const Pixels picture = screen.picture();
		const std::uint32_t pixel = 0xFF000000 | (color & 255) << 16 | (color & 0xFF00) | color >> 16;
		return std::ranges::find(picture.data, pixel) != picture.data.end();
	}
};

TEST_F(LabelTest, ItsSizeIsKnownAtOnceAndHoldsWhatIsDrawn) {
	label.setText("Hamburg 3:2");
	const Vec2 size = label.size();
	EXPECT_GT(size.x, 100);
	const Rect drawn = covered();
	EXPECT_NEAR(drawn.width, size.x, 4);
	EXPECT_NEAR(drawn.centre().x, 0, 2);
	EXPECT_NEAR(drawn.centre().y, 0, 3);
	label.setFontSize(48);
	EXPECT_NEAR(label.size().x, 2 * size.x, 3);
	label.setText("");
	EXPECT_EQ(label.size(), Vec2{});
}

TEST_F(LabelTest, ItStandsLeftRightOrInTheMiddleOfTheWidthGiven) {
	label.setText("goal");
	label.setSize({300, 40});
	EXPECT_EQ(label.size(), (Vec2{300, 40}));
	EXPECT_NEAR(covered().centre().x, 0, 2);
	label.setAlign(Label::Align::Left);
	EXPECT_NEAR(covered().left, -150, 3);
	label.setAlign(Label::Align::Right);
	EXPECT_NEAR(covered().right(), 150, 3);
}

TEST_F(LabelTest, MarkupColoursAPartAndTakesNoRoom) {
	label.setText("one two [x] [12]");
	const float width = label.size().x;
	label.color = Color::hex(0x00FF00);
	label.setText("one [FF0000]two[-] [x] [12]");
	EXPECT_NEAR(label.size().x, width, 0.5f);
	EXPECT_EQ(label.shownText(), "one two [x] [12]");
	EXPECT_TRUE(hasColor(0xFF0000));
	EXPECT_TRUE(hasColor(0x00FF00));

	// The letters of a long line are drawn a little larger or smaller than they are measured.
	for (const float size : {20.5f, 20.62f, 20.88f}) {
		label.setFontSize(size);
		label.setText("They are the best of the qualifier, well ahead of Hamburg");
		const float plain = covered().right();
		label.setText("They are the best of the qualifier, well ahead of [FF0000]Hamburg[-]");
		EXPECT_EQ(covered().right(), plain) << size;
	}
}

TEST_F(LabelTest, WhatPeopleWroteStaysInItsPlaceAsTheyWroteIt) {
	label.setPlain(true);
	label.setText("[FF0000]two\nlines[-]");
	EXPECT_EQ(label.shownText(), "[FF0000]two lines[-]");
	EXPECT_FALSE(hasColor(0xFF0000));
	label.setFit(Label::Fit::Wrap);
	EXPECT_EQ(label.shownText(), "[FF0000]two\nlines[-]");
}

TEST_F(LabelTest, SomeScriptsAreReadFromTheRight) {
	const auto inkFrom = [&](int left, int right) {
		const Pixels picture = screen.picture();
		int ink = 0;
		for (int y = 0; y < picture.height; ++y)
			for (int x = left; x < right; ++x) ink += picture.at(x, y) != picture.at(0, 0);
		return ink;
	};
	label.setFontSize(60);
	label.setText("\u05E9\u05E9\u05E9\u05D9\u05D9\u05D9"); // three broad letters, then three narrow ones
	EXPECT_GT(inkFrom(512, 1024), inkFrom(0, 512));
}

TEST_F(LabelTest, GradientAndOutlineAreDrawn) {
	label.setFontSize(60);
	label.setText("III");
	const float width = covered().width;
	label.color = Color::hex(0xFF0000);
	label.lower = Color::hex(0x0000FF);
	const Pixels picture = screen.picture();
	const auto redOf = [&](int row) {
		std::uint32_t most = 0;
		for (int x = 0; x < picture.width; ++x) most = std::max(most, picture.at(x, row) & 255);
		return most;
	};
	EXPECT_GT(redOf(384 - 18), redOf(384 + 18) + 60);
	label.outline = Color::hex(0x00FF00);
	EXPECT_TRUE(hasColor(0x00FF00));
	EXPECT_GT(covered().width, width + 4);
}

TEST_F(LabelTest, WhatDoesNotFitIsShrunkWrappedOrCut) {
	const std::string text = "The goalkeeper of the visitors";
	label.setText(text);
	const Vec2 whole = label.size();

	label.setSize({whole.x * 0.8f, 0});
	EXPECT_EQ(label.shownText(), text) << "free text keeps its size";
	label.setFit(Label::Fit::Shrink);
	EXPECT_EQ(label.shownText(), text);
	EXPECT_LE(label.textSize().x, whole.x * 0.8f + 1);
	label.setSize({whole.x * 0.4f, 0});
	EXPECT_TRUE(label.shownText().ends_with("…")) << "never smaller than 18";
	EXPECT_LE(label.textSize().x, whole.x * 0.4f + 1);

	label.setFit(Label::Fit::Cut);
	EXPECT_TRUE(label.shownText().ends_with("…"));
	EXPECT_NEAR(label.textSize().y, whole.y, 0.5f);

	label.setFit(Label::Fit::Wrap);
	EXPECT_EQ(label.shownText(), "The\ngoalkeeper\nof the\nvisitors");
	EXPECT_NEAR(label.size().y, whole.y * 4, 1);
	label.setSize({whole.x * 0.4f, whole.y * 2});
	EXPECT_EQ(label.shownText(), "The goalkeeper\nof the visitors") << "smaller letters, since they have room then";
	label.setSize({whole.x * 0.4f, whole.y});
	EXPECT_EQ(label.shownText(), "The…");
	EXPECT_NEAR(label.textSize().y, whole.y, 1);
}

TEST_F(LabelTest, CentredLinesAreAboutEquallyLong) {
	label.setFit(Label::Fit::Wrap);
	label.setText("Nobody has found the ball yet");
	label.setSize({label.textSize().x - 4, 0});
	EXPECT_EQ(label.shownText(), "Nobody has\nfound the ball yet");
	label.setAlign(Label::Align::Left);
	EXPECT_EQ(label.shownText(), "Nobody has found the ball\nyet");
}

TEST_F(LabelTest, NoWordIsBroken) {
	label.setFit(Label::Fit::Wrap);
	const struct {
		const char *text, *shown;
		float letters; // the label's width, in letters
	} cases[] = {
		{"Seven-League Boots", "Seven-\nLeague\nBoots", 7},
		{"Wolverhampton Wings", "Wolverhampton\nWings", 10},                                     // in smaller letters
		{"a 4-4-2 or 3-5-2", "a 4-4-2\nor 3-5-2", 7}, {"狼队足球俱乐部", "狼队足球\n俱乐部", 8}, // a new line anywhere
		{"wwwwwwwww", "www\nwww\nwww", 5}, // as nothing else helps
	};
	for (const auto& [text, shown, letters] : cases) {
		label.setSize({letters * Lettering::width("n", 24) + 1, 0});
		label.setText(text);
		EXPECT_EQ(label.shownText(), shown);
	}
}

TEST_F(LabelTest, WrapAnswersThePartThatFits) {
	label.setFontSize(20);
	label.setSize({120, 50});
	std::string part;
	EXPECT_TRUE(label.wrap("short", part));
	EXPECT_EQ(part, "short");
	EXPECT_FALSE(label.wrap("[FF0000]first line[-] second line third", part));
	EXPECT_EQ(part, "[FF0000]first line[-]\nsecond line");
	// Without spaces a line may end after any character, but never inside one.
	std::string accents;
	for (int i = 0; i < 60; ++i) accents += "é";
	EXPECT_FALSE(label.wrap(accents, part));
	EXPECT_EQ(part.size() % 2, 1u);
	EXPECT_EQ(accents.find(part.substr(0, part.find('\n'))), 0u);
}

TEST_F(LabelTest, AnEndlessTextCostsNoEndlessTime) {
	label.setText(std::string(200'000, '\xBF') + std::string(200'000, 'x'));
	label.setFit(Label::Fit::Wrap);
	label.setSize({200, 60});
	screen.picture();
	EXPECT_LE(label.textSize().y, 61);
}

TEST_F(LabelTest, WithoutAFontTheGameRunsOnWithSpaceForItsTexts) {
	label.setText("Nobody can read this");
	const float width = label.size().x;
	{
		const LogCapture log;
		Lettering::setFolders({});
		label.setText("Nobody can read that");
		EXPECT_NEAR(label.size().x, width, width / 2);
		label.setFit(Label::Fit::Cut);
		screen.picture();
		EXPECT_EQ(log.lines().size(), 1u);
	}
	Lettering::setFolders({"/usr/share/fonts"});
	label.setText("Nobody can read this");
	EXPECT_NEAR(label.size().x, width, 0.1f);
}

} // namespace

#include "DrivenGame.h"

#include <gtest/gtest.h>

#include <iterator>
#include <random>
#include <set>
#include <thread>
#include <vector>

// Wherever and however a player leaves a tutorial, they find back into it and through it, and once they have been
// through it doesn't come again.

namespace {

struct Lesson {
	int type;
	std::vector<const char*> before = {};      // what the player has by then
	void (*seekMoment)(DrivenGame&) = nullptr; // if it doesn't begin by itself
};

void visitTraining(DrivenGame& game) {
	for (const char* command : {"open welcome", "tap train", "until train", "step 10", "tap train", "step 10"})
		game.run(command);
}

// Sprints and shoots, for a while.
void playMatch(DrivenGame& game) {
	if (!game.does("until qiuchangView 0"))
		for (const char* command : {"open legendMatchChapter", "until #currentMark", "tap pveChapterTollgate/button",
				 "until tollgateDetailsView", "step 5", "tap start", "until qiuchangView"})
			game.run(command);
	for (int i = 0; i < 20; ++i)
		for (const char* command : {"key j", "key k", "step 5"}) game.run(command);
}

const Lesson lessons[] = {
	{0},
	{1},
	{2},
	{3, {"host set level 2"}},
	{4, {"host grant FOOTBALLER 1 11053"}},
	{5, {"host add UserLegendTollgate legendTollgateId=50102"}},
	{6, {"host add UserLegendTollgate legendTollgateId=50102"}},
	{7, {"host set level 2"}},
	{8, {"host set level 2", "host set spirit 100"}},
	{9, {"host set level 4", "host grant EQUIP 1 101"}},
	{10, {"host set level 5"}},
	{11, {"host set level 7"}},
	{12, {"host add UserLegendTollgate legendTollgateId=50205 score=3", "host set level 7", "host grant EXP 800"}},
	{13, {"host add UserLegendTollgate legendTollgateId=50205 score=3", "host set level 7", "host grant EXP 800"}},
	{14, {"host set level 6", "host grant SPALL 28 11047"}},
	{15, {"host set level 9"}, visitTraining},
	{16, {"host set level 11", "host grant PROP 9 901"}},
	{17, {"host set level 10"}},
	{18, {"host set level 12"}},
	{19, {"host set level 14"}},
	{20, {}, playMatch},
	{21, {}, playMatch},
	{22, {}, playMatch},
	{23, {}, playMatch},
	{24, {}, playMatch},
	{25, {"host set level 3"}},
	{26, {"host set level 34", "host grant FOOTBALLER 1 11053"}},
	{27, {"host set level 13", "host grant YUANFEN_STONE 1 1003"}},
};

// The ways to leave one.
struct Way {
	const char* name;
	std::vector<const char*> commands;
};
const Way ways[] = {
	{"the back key", {"key escape"}},
	{"a pause", {"pause", "step 30", "resume", "step 30"}},
	{"another shape of the window", {"size 1024x768", "step 10", "size 1366x768"}},
	{"a lost connection", {"host down", "follow", "step 30", "host up"}},
	{"the end of the game", {"restart"}},
	{"taps everywhere else", {"stray 10"}},
};

class Player {
public:
	explicit Player(const Lesson& lesson) : lesson(lesson), layer("#tutorial_" + std::to_string(lesson.type)) {
		game.run("newgame");
		for (const char* command : lesson.before) EXPECT_EQ(game.run(command), "ok") << command;
		game.run("host tutorials " + std::to_string(lesson.type));
		logIn();
	}

	// Goes through it, and leaves it that way once at every step.
	void goThrough(const Way& way) {
		constexpr int most = 200;   // steps until the player counts as locked in
		constexpr int patience = 3; // tries to find it
		std::set<int> left;         // the steps, counted from its beginning
		int step = 0, sought = 0;
		for (int i = 0; i < most && (isGuided() || !isThrough()); ++i) {
			if (isGuided() && left.insert(step).second)
				for (const char* command : way.commands) game.run(command);
			if (game.does("until login 1")) {
				logIn();
				step = 0;
			}
			const bool isOnWay = goOn();
			step = isOnWay ? step + 1 : 0;
			sought = isOnWay ? 0 : sought + 1;
			if (sought < patience) continue;
			logIn(); // a tutorial left twice is shown again after the next login
			sought = 0;
		}
		EXPECT_TRUE(isThrough());
		logIn();
		EXPECT_FALSE(isGuided()) << "it comes again";
	}

private:
	void logIn() {
		EXPECT_TRUE(game.does("newgame") || game.does("newgame")); // the old session may end in between
		game.run("guide");
	}
	// Does what the tutorial shows, or else goes looking for it. Returns false if it has yet to begin.
	bool goOn() {
		if (isGuided() && game.does("follow")) return true;
		if (lesson.seekMoment)
			lesson.seekMoment(game);
		else
			game.run("open welcome");
		return false;
	}
	bool isGuided() { return game.does("until " + layer + " 2"); }
	bool isThrough() {
		return game.run("sql select finished from UserTutorial where tutorialType=" + std::to_string(lesson.type)) ==
			"1";
	}

	const Lesson& lesson;
	const std::string layer;
	DrivenGame game;
};

void check(const Lesson& lesson, const Way& way) {
	SCOPED_TRACE("tutorial " + std::to_string(lesson.type) + ", left by " + way.name);
	Player(lesson).goThrough(way);
}

TEST(EveryStep, OfAFewTutorialsLeadsOn) {
	std::mt19937 random(18);
	for (int i = 0; i < 4; ++i) {
		const Lesson& lesson = lessons[random() % std::size(lessons)];
		check(lesson, ways[random() % std::size(ways)]);
	}
}

TEST(LongEveryStep, LeadsOn) {
	std::vector<std::jthread> players;
	for (const Way& way : ways)
		players.emplace_back([&way] {
			for (const Lesson& lesson : lessons) check(lesson, way);
		});
}

} // namespace

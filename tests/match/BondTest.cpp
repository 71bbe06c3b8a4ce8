#include "PlayedMatch.h"
#include "engine/core/Log.h"
#include "game/data/bond/YuanfenView.h"
#include "game/match/bond/YuanfenState.h"

#include <gtest/gtest.h>

using namespace zuqiu;

namespace {

// Numbers that no bond of the game has.
constexpr std::int64_t everySecondShot = -1, writer = -2, changer = -3;

std::string story; // what the effects were told

struct EverySecondShot : YuanfenConditionState {
	int shots = 0;
	void reset() override { shots = 0; }
	bool checkOnce(const MatchEvent&) override { return ++shots == 2; }
};
const YuanfenCondition<EverySecondShot> condition(everySecondShot, MainType::WhenShemen);

struct Writer : YuanfenEffectState {
	int frames = 0;
	void start(const MatchEvent&) override {
		story += "start ";
		frames = 0;
	}
	bool excuteEveryFrame() override { return ++frames == 3; }
	void end() override { story += "end "; }
};
const YuanfenEffect<Writer> effect(writer);

YuanfenView bond(std::int64_t effectId, bool stacks) {
	YuanfenView bond;
	bond.condition = everySecondShot;
	bond.effect = effectId;
	bond.effectDiejia = stacks ? 2 : 1;
	return bond;
}

// Becomes a writer at its first start, and goes on as such at once.
struct Changer : YuanfenEffectState {
	void start(const MatchEvent& event) override {
		YuanfenState& state = *yuanfenState;
		state.resetYuanfen(bond(writer, true));
		for (int i = 0; i < 2; ++i) state.excuteOnce(MainType::WhenShemen, event);
	}
};
const YuanfenEffect<Changer> changing(changer);

class Bond : public testing::Test {
protected:
	void bring(const YuanfenView& bond) { team.yuanfenStateMachine.init(team, {bond}); }
	std::string after(int shots) {
		story.clear();
		for (int i = 0; i < shots; ++i) team.yuanfenExcute(MainType::WhenShemen);
		team.yuanfenExcute(MainType::WhenDaren);
		return story;
	}

	PlayedMatch match{1};
	Qiudui& team = match.pitch.myQiudui();
};

} // namespace

TEST_F(Bond, StartsAgainWheneverItsMomentHasCome) {
	bring(bond(writer, true));
	EXPECT_EQ(after(1), "");
	EXPECT_EQ(after(4), "start start ");
	bring(bond(writer, false));
	EXPECT_EQ(after(4), "end start end start ");
}

TEST_F(Bond, EndsWhenItsEffectIsOverButNotWhilePlayIsStopped) {
	bring(bond(writer, true));
	after(2);
	match.pitch.stop = true;
	match.frames(9);
	EXPECT_EQ(story, "start ");
	match.pitch.stop = false;
	match.frames(3);
	EXPECT_EQ(story, "start end ");
}

TEST_F(Bond, MayBecomeAnotherOneInTheMiddleOfItsOwnStart) {
	bring(bond(changer, true));
	EXPECT_EQ(after(2), "start ");
	EXPECT_EQ(after(2), "start ");
}

TEST_F(Bond, OfAnUnknownKindIsPlayedWithout) {
	const engine::LogCapture log;
	bring(bond(99999, true));
	EXPECT_EQ(after(4), "");
	EXPECT_EQ(log.lines().size(), 1u);
}

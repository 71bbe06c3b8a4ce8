#include "PlayedMatch.h"
#include "TestDatabase.h"
#include "engine/core/Numbers.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Label.h"
#include "game/data/bond/YuanfenView.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/match/bond/YuanfenParts.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/skill/SkillRobot.h"
#include "game/match/skill/SkillStates.h"

#include <gtest/gtest.h>

#include <array>

using namespace zuqiu;

namespace {

constexpr std::int64_t always = -21;
struct Always : YuanfenConditionState {
	bool checkOnce(const MatchEvent&) override { return true; }
};
const YuanfenCondition<Always> condition(always, MainType::WhenShemen);

constexpr std::int64_t member = 7; // of the bond

// Everything that the match asks of a team's modifiers, unless it is 0.
class Modifiers {
public:
	static std::string of(YuanfenBuff& buff) { return Modifiers(buff).text; }

private:
	explicit Modifiers(YuanfenBuff& buff) {
		const auto byPosition = [&](const char* name, auto&& value) {
			const std::array<std::string, 5> who = {"GK", "DF", "MF", "FW", "member"};
			std::array<float, 5> values{};
			for (std::size_t i = 0; i < who.size(); ++i) values[i] = value(i < 4 ? 0 : member, i < 4 ? who[i] : "");
			if (std::ranges::count(values, values[0]) == 5) return add(name, values[0]);
			for (std::size_t i = 0; i < who.size(); ++i) add(who[i] + " " + name, values[i]);
		};
		byPosition("strength", [&](auto id, const auto& position) { return buff.currentLiliang(id, position); });
		byPosition("technique", [&](auto id, const auto& position) { return buff.currentJiqiao(id, position); });
		byPosition("agility", [&](auto id, const auto& position) { return buff.currentMinjie(id, position); });
		byPosition("defence", [&](auto id, const auto& position) { return buff.currentFangshou(id, position); });
		byPosition("stamina", [&](auto id, const auto& position) { return buff.currentTili(id, position); });
		add("saving", buff.currentPujiu());
		byPosition("equipment", [&](auto, const auto& position) { return buff.currentEquipment(position); });
		byPosition("scoring", [&](auto, const auto& position) { return buff.currentJinqiulv(position); });
		byPosition("cost", [&](auto, const auto& position) { return buff.currentXiaohao("", position); });
		byPosition("challenge cost", [&](auto, const auto& position) {
			return buff.currentXiaohao(position, "") - buff.currentXiaohao("", "");
		});
		byPosition(
			"technical defence", [&](auto, const auto& position) { return buff.zhuahuaJiqiaoFangshou(position); });
		byPosition("blocked", [&](auto, const auto& position) { return buff.isLanjieShemen(position) ? 0.01f : 0.f; });
		add("strength points", buff.valueLiliang());
		add("agility points", buff.valueMinjie());
		add("technique points", buff.valueJiqiao());
		add("stamina points", buff.valueTili());
		add("defence points", buff.valueFangshou());
		add("saving points", buff.valuePujiu());
		add("skill speed", buff.currentjinengSudu());
		add("speed", buff.currentSudu());
		add("sprint", buff.currentJiasu());
		add("sprint cost", buff.currentJiasuXiaohao());
		add("dribbling speed", buff.currentDaiqiuSudu());
		add("chasing speed", buff.currentZuirenSudu());
		add("passing", buff.currentChuanqiulv());
		add("contest cost", buff.valueXiaohao());
		add("skill chance", buff.currentJinengchufa(0));
		add("lost skill levels", float(buff.currentJinengJianshao()) / 100);
		add("resists", float(buff.buff_1215_beidadikang) / 100);
		add("reflects", buff.isFantangShanghai() ? 0.01f : 0);
		add("silent", buff.isJinmo() ? 0.01f : 0);
		add("spoilt", buff.isShemenJinengShixiao() ? 0.01f : 0);
		add("intercepts", buff.isLanjieJinengShemen() ? 0.01f : 0);
	}
	void add(const std::string& name, float value) {
		const int percent = engine::roundNearest(value * 100);
		if (percent == 0) return;
		text += (text.empty() ? "" : ", ") + name + " " + std::to_string(percent);
	}

	std::string text;
};

// A bond of 10 %, or of the value given. It stacks, up to 15 % if it has a limit, and lasts a second if it runs out. It
// starts twice.
struct Case {
	std::int64_t effect;
	const char* ours;          // what it changes, "#" being its value
	const char* theirs;        // and for the other team
	std::array<int, 3> values; // after its first start, its second, and once it has run out or was used up
	const char* badges;        // after its first start and its second
	double value = 0.1;
	const char* formation = "4-4-2";
};

const std::vector<Case> cases = {
	{201, "skill speed #", "", {10, 20, 20}, "+10% +20%"},
	{202, "skill speed -#", "", {10, 20, 20}, "+10% +20%"},
	{203, "FW cost -#", "", {10, 20, 20}, "-10% -20%"},
	{204, "", "DF challenge cost #", {10, 20, 20}, "+10% +20%"},
	{205, "MF cost -#", "MF challenge cost #", {10, 20, 20}, "+10% +20%"},
	{206, "strength points #", "", {10, 20, 20}, "+10 +20"},
	{207, "agility points #", "", {10, 20, 20}, "+10 +20"},
	{208, "technique points #", "", {10, 20, 20}, "+10 +20"},
	{209, "stamina points #", "", {10, 20, 20}, "+10 +20"},
	{210, "defence points #", "", {10, 20, 20}, "+10 +20"},
	{211, "saving points #", "", {10, 20, 20}, "+10 +20"},
	{212, "strength #", "", {10, 20, 20}, "+10% +20%"},
	{212, "strength #", "", {12, 25, 25}, "+12% +25%", 0.125},
	{213, "agility #", "", {10, 20, 20}, "+10% +20%"},
	{214, "technique #", "", {10, 20, 20}, "+10% +20%"},
	{215, "stamina #", "", {10, 20, 20}, "+10% +20%"},
	{216, "defence #", "", {10, 20, 20}, "+10% +20%"},
	{217, "saving #", "", {10, 20, 20}, "+10% +20%"},
	{1015, "scoring #", "", {20, 40, 0}, "+20% +20%"}, // two team-mates are close
	{1025, "passing #", "", {10, 10, 0}, "+10% +10%"},
	{1035, "dribbling speed #", "", {10, 20, 0}, "+10% +20%"},
	{1040, "scoring #", "", {10, 15, 15}, "+10% +15%"},
	{1044, "FW scoring #", "", {10, 15, 15}, "+10% +15%"},
	{1045, "scoring #", "", {10, 10, 0}, "+10% +10%"},
	{1051, "saving #", "", {10, 15, 15}, "+10% +15%"},
	{1060, "sprint cost -#", "", {10, 15, 15}, "-10% -15%"},
	{1070, "equipment #", "", {10, 20, 20}, "+10% +20%"},
	{1071, "GK equipment #", "", {10, 20, 20}, "+10% +20%"},
	{1072, "DF equipment #", "", {10, 20, 20}, "+10% +20%"},
	{1073, "MF equipment #", "", {10, 20, 20}, "+10% +20%"},
	{1074, "FW equipment #", "", {10, 20, 20}, "+10% +20%"},
	{1080, "strength #", "", {10, 15, 15}, "+10% +15%"},
	{1083, "MF strength #", "", {10, 20, 20}, "+10% +20%"},
	{1084, "FW strength #", "", {10, 20, 20}, "+10% +20%"},
	{1090, "technique #", "", {10, 15, 15}, "+10% +15%"},
	{1093, "MF technique #", "", {10, 20, 20}, "+10% +20%"},
	{1094, "FW technique #", "", {10, 20, 20}, "+10% +20%"},
	{1100, "agility #", "", {10, 15, 15}, "+10% +15%"},
	{1103, "MF agility #", "", {10, 20, 20}, "+10% +20%"},
	{1104, "FW agility #", "", {10, 20, 20}, "+10% +20%"},
	{1110, "defence #", "", {10, 15, 15}, "+10% +15%"},
	{1112, "DF defence #", "", {10, 20, 20}, "+10% +20%"},
	{1113, "MF defence #", "", {10, 20, 20}, "+10% +20%"},
	{1120, "stamina #", "", {10, 15, 15}, "+10% +15%"},
	{1123, "MF stamina #", "", {10, 20, 20}, "+10% +20%"},
	{1130, "strength #, technique #, agility #, defence #, stamina #, saving #", "", {10, 15, 15}, "+10% +15%"},
	{1136, "", "strength -#, technique -#, agility -#, defence -#, stamina -#, saving -#", {10, 10, 10}, "-10% -10%"},
	{1140, "cost -#", "", {10, 10, 10}, "+10% +10%"},
	{1154, "FW technical defence #", "", {10, 10, 10}, "+10% +10%"},
	{1170, "sprint #", "", {10, 20, 20}, "+10% +20%"},
	{1187, "member strength #, member technique #", "", {10, 20, 20}, "+10% +20%"},
	{1197, "member agility #, member defence #", "", {10, 20, 20}, "+10% +20%"},
	{1207, "member agility #, member stamina #", "", {10, 20, 20}, "+10% +20%"},
	{1215, "resists #", "", {2, 2, 0}, "2 2", 2.5},
	{1226, "", "contest cost #", {10, 20, 0}, "+10% +20%"},
	{1230, "dribbling speed #", "", {10, 20, 0}, "+10% +20%"},
	{1236, "", "speed -#", {10, 20, 0}, "+10% +20%"},
	{1285, "reflects #", "", {1, 1, 0}, " "},
	{1296, "", "lost skill levels #", {2, 2, 2}, "-2 -2", 2},
	{1306, "", "chasing speed -#", {10, 20, 0}, "+10% +20%"},
	{1401, "strength #, defence #", "", {10, 20, 0}, "+10% +20%"},
	{1501, "", "silent #", {1, 1, 0}, " "},
	{1601, "", "spoilt #", {1, 1, 0}, " "},
	{1701, "", "skill chance -#", {10, 15, 15}, "-10% -15%"},
	{1801, "intercepts #", "", {1, 1, 0}, " "},
	{1901, "DF blocked #, MF blocked #", "", {1, 1, 1}, " "},
};

const std::vector<Case> formationCases = [] {
	const char* const formations[] = {
		"4-4-2", "4-3-3", "4-5-1", "5-3-2", "5-4-1", "3-4-3", "2-3-5", "3-6-1", "3-5-2", "4-2-4"};
	std::vector<Case> rows;
	for (std::int64_t effect = 218; const char* formation : formations)
		rows.push_back({effect++, "strength #, technique #, agility #, defence #, stamina #, saving #", "",
			{10, 20, 20}, "+10% +20%", 0.1, formation});
	return rows;
}();

class BondEffects : public testing::Test {
protected:
	BondEffects() {
		engine::Layout::add("Prefabs/bondsOfMatch", R"(<node class="MatchPanel">
			<grid id="leftYuanfenGrid" cell="50 50"/><grid id="rightYuanfenGrid" cell="50 50"/>
			<node id="yuanfenMsg" class="YuanfenMsg"><grid id="leftGrid" cell="50 50"/><grid id="rightGrid" cell="50 50"/></node>
		</node>)");
		panel = &engine::Layout::create<MatchPanel>("Prefabs/bondsOfMatch");
		match.frames(35); // the whistle
		match.pitch.stop = true;
		match.pitch.opponentScore = 1;
		for (std::size_t i = 0; i < ours.qiuyuan.size(); ++i) ours.qiuyuan[i]->setPosition({i < 3 ? 0.f : 900.f, 0});
	}

	static YuanfenView bond(std::int64_t effect, double value = 0.1) {
		YuanfenView bond;
		bond.id = 1;
		bond.type = 2;
		bond.condition = always;
		bond.conditionValue = 100;
		bond.conditionPercent = 1.01;
		bond.effect = effect;
		bond.effectValue = value;
		bond.effectValueMax = 0.15;
		bond.effectTime = 1;
		bond.effectDiejia = 2;
		bond.quality = 3;
		bond.index = 1;
		bond.desc = "what it does";
		bond.footballerIds = {member};
		return bond;
	}
	static FootballerSkillView dribble() {
		FootballerSkillView skill;
		skill.id = skill.skillId = 11001;
		skill.triggerId = 20;
		return skill;
	}
	void bring(const YuanfenView& bond, Qiudui& team) {
		panel->clear();
		for (Qiudui* side : {&ours, &theirs}) side->yuanfenBuff.reset();
		shown([&] { team.yuanfenStateMachine.init(team, {bond}); });
	}
	void start(Qiudui& team) {
		shown([&] { team.yuanfenExcute(MainType::WhenShemen, {.qiuyuan = ours.qiuyuan[0]}); });
	}
	void seconds(double seconds, Qiudui& team) {
		for (double time = 0; time < seconds; time += engine::Clock::FRAME) {
			match.frame();
			team.yuanfenStateMachine.excuteEveryFrame();
		}
	}
	// The panel here has nothing but its bonds, so the match's own frames run without it.
	template <class Step>
	void shown(const Step& step) {
		match.pitch.panel = panel;
		step();
		match.pitch.panel = nullptr;
	}
	engine::Node& badge() const { return *panel->leftYuanfenGrid->node().child(0); }
	std::string badgeText() const { return badge().findBelow("effectLabel")->get<engine::Label>()->text(); }
	bool isLit() const { return badge().findBelow("yuanfenFg")->isActive(); }
	std::vector<std::string> messages() const {
		std::vector<std::string> texts;
		for (const engine::Node* cell : panel->yuanfenMsg->node().findBelow("leftGrid")->children())
			texts.push_back(cell->findBelow("descLabel")->get<engine::Label>()->text());
		return texts;
	}
	std::string lastMessage() const { return messages().empty() ? "" : messages().back(); }

	TestDatabase texts;
	PlayedMatch match{1};
	Qiudui& ours = match.pitch.myQiudui();
	Qiudui& theirs = match.pitch.opponentQiudui();
	engine::Ref<MatchPanel> panel;
};

std::string filledIn(std::string text, int value) {
	if (value == 0) return "";
	for (std::size_t at = 0; (at = text.find('#', at)) != std::string::npos;)
		text.replace(at, 1, std::to_string(value));
	return text;
}

} // namespace

TEST_F(BondEffects, GiveWhatTheySayAndTakeItBack) {
	std::vector<Case> all = cases;
	all.insert(all.end(), formationCases.begin(), formationCases.end());
	for (const Case& row : all) {
		SCOPED_TRACE(row.effect);
		ours.formation->name = row.formation;
		bring(bond(row.effect, row.value), ours);
		const auto expect = [&](int value) {
			EXPECT_EQ(Modifiers::of(ours.yuanfenBuff), filledIn(row.ours, value));
			EXPECT_EQ(Modifiers::of(theirs.yuanfenBuff), filledIn(row.theirs, value));
		};
		start(ours);
		expect(row.values[0]);
		std::string badges = badgeText();
		EXPECT_TRUE(isLit());
		EXPECT_EQ(lastMessage(), "what it does");
		start(ours);
		expect(row.values[1]);
		EXPECT_EQ(badges + " " + badgeText(), row.badges);

		seconds(0.5, ours);
		ours.yuanfenBuff.flag_1045 = true; // a shot, and everything else that uses something up
		while (ours.yuanfenBuff.currentDikang()) {
		}
		ours.yuanfenBuff.resetLanjieJinengShemen();
		theirs.yuanfenBuff.resetShemenJinengShixiao();
		seconds(1, ours);
		expect(row.values[2]);
		EXPECT_EQ(isLit(), row.values[2] != 0);
	}
}

TEST_F(BondEffects, OfAFormationDoNothingInAnother) {
	bring(bond(219), ours);
	start(ours);
	EXPECT_EQ(Modifiers::of(ours.yuanfenBuff) + badgeText() + lastMessage(), "");
}

TEST_F(BondEffects, GiveAMessageEachTimeUntilTheyReachTheirMost) {
	bring(bond(1040, 0.07), ours);
	for (const std::size_t count : {1, 2, 2}) {
		start(ours);
		EXPECT_EQ(messages().size(), count);
	}
}

TEST_F(BondEffects, WithATimeBelowZeroLastOrEndAtOnce) {
	for (const auto& [effect, lasts] :
		{std::pair(1035, true), {1401, true}, {1501, true}, {1230, false}, {1285, false}}) {
		SCOPED_TRACE(effect);
		YuanfenView endless = bond(effect);
		endless.effectTime = -1;
		bring(endless, ours);
		start(ours);
		seconds(0.1, ours);
		EXPECT_EQ(Modifiers::of(ours.yuanfenBuff) + Modifiers::of(theirs.yuanfenBuff) != "", lasts);
	}
}

TEST_F(BondEffects, ForThoseBehindEndWithTheNextGoal) {
	bring(bond(1154), ours);
	start(ours);
	EXPECT_TRUE(isLit());
	match.pitch.myScore = 1;
	start(ours);
	EXPECT_EQ(Modifiers::of(ours.yuanfenBuff), "");
	EXPECT_FALSE(isLit());
}

TEST_F(BondEffects, MayTakeTheSkillsThatTheOthersHold) {
	const FootballerSkillView skill = dribble();
	match.pitch.addRobotSkill(&skill);
	ASSERT_TRUE(match.pitch.skillRobot->states[0]);
	bring(bond(1501), ours);
	start(ours);
	EXPECT_FALSE(match.pitch.skillRobot->states[0]);
	EXPECT_EQ(Modifiers::of(theirs.yuanfenBuff), "");
	EXPECT_EQ(lastMessage(), "what it does");
}

// A skill that is released while another is about to be copied replaces it.
TEST_F(BondEffects, MayCopyAReleasedSkill) {
	const FootballerSkillView skill = dribble(), other = dribble();
	bring(bond(1240), theirs);
	for (const FootballerSkillView* released : {&skill, &other})
		shown([&] { theirs.yuanfenExcute(MainType::WhenShemen, {.skill = released}); });
	seconds(0.2, theirs);
	EXPECT_FALSE(match.pitch.skillRobot->states[0]);
	seconds(0.2, theirs);
	ASSERT_TRUE(match.pitch.skillRobot->states[0]);
	EXPECT_EQ(match.pitch.skillRobot->states[0]->skill, &other);
	EXPECT_FALSE(match.pitch.skillRobot->states[1]);
}

TEST_F(BondEffects, MayBecomeABondOfTheOthers) {
	YuanfenView theirBond = bond(212);
	theirBond.condition = 141;
	theirBond.stoneName = "Smithy";
	bring(bond(2001), ours);
	shown([&] { theirs.yuanfenStateMachine.init(theirs, {theirBond}); });
	start(ours);
	EXPECT_EQ(lastMessage(), "The opponent has no bond left to copy.");

	theirBond.id = 2;
	shown([&] { theirs.yuanfenStateMachine.init(theirs, {theirBond}); });
	start(ours);
	EXPECT_EQ(Modifiers::of(ours.yuanfenBuff), "strength 10"); // its moment was the kick-off
	EXPECT_EQ(badgeText(), "+10%");
	EXPECT_EQ(ours.allDynamicYuanfen()[0]->stoneName, "Smithy");
	EXPECT_EQ(messages().end()[-2], "Copied bond：[FF0F00]Smithy[-]，it now works for this team.");
}

// An effect that runs out updates its badge in every frame.
TEST_F(BondEffects, DrainTheirBadgeWithoutBeginningItsGlowAnew) {
	bring(bond(1230), ours);
	start(ours);
	auto& glow = *badge().findBelow("bgFg")->get<engine::Figure>();
	int ended = 0;
	glow.end.add({panel.get(), "glowEnded", [&ended](engine::Figure&, int) { ++ended; }});
	seconds(0.5, ours);
	EXPECT_NEAR(badge().findBelow("yuanfenFg")->get<engine::Sprite>()->fillAmount, 0.5, 0.05);
	glow.clearAll(); // a figure that begins anew would have lost its handlers
	EXPECT_EQ(ended, 1);
}

// Any condition may come with any effect, so each match pairs them differently.
TEST(AllBonds, AreBorneByAMatchTogether) {
	const std::vector<int> conditions = {101, 102, 103, 104, 105, 106, 107, 108, 109, 110, 111, 112, 114, 115, 116, 117,
		118, 129, 130, 131, 133, 134, 136, 138, 140, 141, 142, 143, 144, 145};
	std::vector<Case> effects = cases;
	effects.insert(effects.end(), formationCases.begin(), formationCases.end());
	for (const int special : {1240, 2001}) effects.push_back({special, "", "", {}, ""});

	for (std::size_t seed = 1; seed <= conditions.size(); seed += 3) {
		PlayedMatch match(seed);
		std::vector<YuanfenView> bonds;
		for (const Case& row : effects) {
			YuanfenView& bond = bonds.emplace_back();
			bond.type = 2;
			bond.id = std::int64_t(bonds.size());
			bond.condition = conditions[(bonds.size() + seed) % conditions.size()];
			bond.conditionValue = 2;
			bond.conditionPercent = 0.5;
			bond.effect = row.effect;
			bond.effectValue = 0.01;
			bond.effectTime = 3;
			bond.effectDiejia = 1 + bonds.size() % 2;
			bond.footballerIds = {2, 3};
		}
		Qiudui& mine = match.pitch.myQiudui();
		Qiudui& others = match.pitch.opponentQiudui();
		mine.yuanfenStateMachine.init(mine, bonds);
		for (YuanfenView& bond : bonds) bond.id += 1000;
		others.yuanfenStateMachine.init(others, bonds);
		match.pitch.qiudui(0).yuanfenExcute(MainType::WhenKaichang);
		match.pitch.qiudui(1).yuanfenExcute(MainType::WhenKaichang);
		match.playToEnd();
		EXPECT_TRUE(match.isOver()) << seed;
	}
}

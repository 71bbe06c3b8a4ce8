#include "PlayedMatch.h"
#include "game/data/bond/YuanfenView.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/match/bond/YuanfenParts.h"

#include <gtest/gtest.h>

using namespace zuqiu;

namespace {

constexpr std::int64_t noting = -11; // an effect that notes when its condition is met
bool hasCome = false;

struct Noting : YuanfenEffectState {
	void start(const MatchEvent&) override { hasCome = true; }
};
const YuanfenEffect<Noting> effect(noting);

// Moments of a match, as they are reported to the user's team

constexpr std::int64_t member = 7; // of the bond

Qiuyuan& forward(Qiudui& team) {
	return *team.qiuyuan.back();
}
Qiuyuan& defender(Qiudui& team) {
	return *team.qiuyuan.front();
}

template <MainType type>
void plain(Qiudui& team) {
	team.yuanfenExcute(type);
}
template <std::int64_t skillId, MainType type = MainType::WhenUseSkill>
void skill(Qiudui& team) {
	FootballerSkillView skill;
	skill.id = skillId;
	skill.qualityType = "PURPLE";
	team.yuanfenExcute(type, {.skill = &skill});
}
template <std::int64_t skillId>
void smallSkill(Qiudui& team) {
	FootballerSkillView skill;
	skill.id = skillId;
	skill.qualityType = "BLUE";
	team.yuanfenExcute(MainType::WhenUseSkill, {.skill = &skill});
}
template <int mateAway>
void shotWithMate(Qiudui& team) {
	for (std::size_t i = 0; i < team.qiuyuan.size(); ++i) team.qiuyuan[i]->setPosition({float(i) * 1000, 0});
	defender(team).setPosition(forward(team).position() + Vec3(mateAway / 10.f, 0));
	team.yuanfenExcute(MainType::WhenShemen, {.qiuyuan = &forward(team)});
}
void shot(Qiudui& team) {
	team.yuanfenExcute(MainType::WhenShemen, {.qiuyuan = &forward(team)});
}
void skillShot(Qiudui& team) {
	const FootballerSkillView skill;
	forward(team).buff.chufaShemenSkill = &skill;
	shot(team);
	forward(team).buff.chufaShemenSkill = nullptr;
}
template <bool isOurs>
void goal(Qiudui& team) {
	team.qiu->group = isOurs ? team.group : 1 - team.group;
	team.yuanfenExcute(MainType::WhenJinqiu);
}
template <int secondsLeft>
void clock(Qiudui& team) {
	team.qiuchang->time = team.qiuchang->gameTime - secondsLeft;
	team.yuanfenExcute(MainType::WhenCountdown);
}
template <std::int64_t footballerId>
void halfSecondOnTheBall(Qiudui& team) {
	team.yuanfenExcute(MainType::WhenDaiqiuOrDaren, {.footballerId = footballerId, .time = 0.5});
}
void forwardChallenged(Qiudui& team) {
	team.yuanfenExcute(MainType::WhenBeida, {.qiuyuan = &forward(team)});
}
void defenderChallenged(Qiudui& team) {
	team.yuanfenBuff.flag_134_duikang = true;
	team.yuanfenExcute(MainType::WhenBeida, {.qiuyuan = &defender(team)});
}

constexpr auto otherShoots = skill<10003, MainType::WhenDuishouUseSkill>;
constexpr auto otherDribbles = skill<11001, MainType::WhenDuishouUseSkill>;
constexpr auto dribble = skill<11001>, vanish = skill<11028>, defend = skill<12001>, shoot = skill<10003>;

using Moment = void (*)(Qiudui& team);

struct Case {
	std::int64_t condition;
	double value;
	std::vector<Moment> moments;
	const char* comes; // "x" for each moment that brings it
	bool isDrawn = false;
};

std::vector<Moment> times(std::size_t count, Moment moment) {
	return std::vector<Moment>(count, moment);
}

const auto challenge = plain<MainType::WhenDaren>, kickOff = plain<MainType::WhenKaichang>;
const auto dribbledFrame = plain<MainType::WhenDaiqiu>;

const std::vector<Case> cases = {
	{101, 100, {shotWithMate<1000>, shotWithMate<1005>}, "x."},
	{102, 2, {skillShot, shot, skillShot, skillShot, skillShot}, "..x.x"},
	{102, 0, {shot}, "x"},
	{103, 0.09, times(6, plain<MainType::WhenJiasu>), "..x..x"},
	{104, 3, times(6, plain<MainType::WhenJifei>), "..x..x"},
	{105, 3, times(6, plain<MainType::WhenPuqiu>), "..x..x"},
	{106, 3, times(6, challenge), "..x..x"},
	{107, 3, times(6, plain<MainType::WhenShuaidao>), "..x..x"},
	{108, 3, times(6, shot), "..x..x"},
	{109, 10, {clock<11>, clock<10>, clock<9>, clock<0>}, "..xx"},
	{110, 0.09, times(6, clock<50>), "..x..x"},
	{111, 2, {goal<false>, goal<true>, goal<false>, goal<false>}, "..x."},
	{112, 0, {goal<false>, goal<true>}, "xx"},
	{115, 1, {halfSecondOnTheBall<member>, halfSecondOnTheBall<1>, halfSecondOnTheBall<member>}, "..x"},
	{116, 0, {defend, smallSkill<12001>, dribble, shoot}, "x..."},
	{117, 0, {dribble, smallSkill<11001>, defend, shoot}, "x..."},
	{118, 2, {skill<13021>, dribble, skill<13021>}, "..x"},
	{129, 0, {plain<MainType::WhenMeinengliang>}, "x", true},
	{130, 0, {challenge}, "x", true},
	{131, 0, {challenge}, "x", true},
	{133, 0, {dribble, smallSkill<12001>}, "xx"},
	{134, 0.05,
		{dribbledFrame, dribbledFrame, defenderChallenged, dribbledFrame, dribbledFrame, dribbledFrame, dribbledFrame},
		"......x"},
	{136, 0, {vanish, dribble}, "x."},
	{138, 2.5, {forwardChallenged, defenderChallenged, forwardChallenged}, "..x"},
	{140, 0, {defenderChallenged}, "x", true},
	{141, 0, {kickOff, kickOff}, "xx"},
	{142, 0, {plain<MainType::WhenGaokongqiu>}, "x", true},
	{143, 0, {otherShoots, otherDribbles, shoot}, "x..", true},
	{144, 0, {otherShoots, otherDribbles, shoot}, "xx.", true},
	{145, 0, {goal<false>, goal<true>}, "x.", true},
};

} // namespace

TEST(BondConditions, ComeWithTheMomentsThatTheyAreAbout) {
	PlayedMatch match(1);
	Qiudui& team = match.pitch.myQiudui();
	const auto played = [&](const Case& of, double chance) {
		YuanfenView bond;
		bond.condition = of.condition;
		bond.conditionValue = of.value;
		bond.conditionPercent = chance;
		bond.effect = noting;
		bond.footballerIds = {member};
		team.yuanfenStateMachine.init(team, {bond});
		std::string comes;
		for (const Moment moment : of.moments) {
			hasCome = false;
			moment(team);
			comes += hasCome ? 'x' : '.';
		}
		return comes;
	};
	for (const Case& row : cases) {
		SCOPED_TRACE(row.condition);
		EXPECT_EQ(played(row, 1.01), row.comes);
		if (!row.isDrawn) continue;
		EXPECT_EQ(played(row, 0), std::string(row.moments.size(), '.'));
	}
}

TEST(BondConditions, OneIsOnlyForOpponentsInMatchesBetweenManagers) {
	PlayedMatch match(1);
	YuanfenView bond;
	bond.condition = 114;
	bond.effect = noting;
	std::string comes;
	for (const bool isPve : {true, false}) {
		match.pitch.input.isPve = isPve;
		for (Qiudui* team : {&match.pitch.myQiudui(), &match.pitch.opponentQiudui()}) {
			team->yuanfenStateMachine.init(*team, {bond});
			hasCome = false;
			kickOff(*team);
			comes += hasCome ? 'x' : '.';
		}
	}
	EXPECT_EQ(comes, "...x");
}

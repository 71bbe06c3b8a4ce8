#pragma once

#include <cstdint>

struct FootballerSkillView;

namespace zuqiu {

class Qiuyuan;

// What the match tells the bonds of a team.
enum class MainType : std::uint8_t {
	WhenUseSkill,        // the team releases a skill
	WhenDuishouUseSkill, // the other team does
	WhenShemen,
	WhenKaichang,
	WhenJiasu,
	WhenJifei,
	WhenPuqiu,
	WhenDaren,
	WhenShuaidao,
	WhenCountdown, // every frame while the clock runs
	WhenJinqiu,
	WhenDaiqiuOrDaren,
	WhenMeinengliang,
	WhenBeida,
	WhenGaokongqiu,
	WhenDaiqiu,
	WhenNull,
};

// What an event is about. Each kind fills in what it has.
struct MatchEvent {
	const FootballerSkillView* skill = nullptr;
	Qiuyuan* qiuyuan = nullptr;
	std::int64_t footballerId = 0; // of the dribbler or challenger
	double time = 0;               // seconds that he spent on it
};

} // namespace zuqiu

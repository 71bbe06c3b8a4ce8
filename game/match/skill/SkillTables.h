#pragma once

#include "engine/core/Vector.h"

#include <cstdint>
#include <string>
#include <vector>

namespace zuqiu {

// What the match knows about skills by their numbers, from the tables in assets/match. States are named by their
// classes. An empty name in a list means that nothing is played there.

// How a released skill plays on the player.
struct SkillEffect {
	std::string state;
	std::string material; // the page with its pictures
	std::vector<std::string> animations;
	std::string sound;

	static const SkillEffect* find(std::int64_t skillId); // null for an unknown one
};

// How the ball flies after a shot with that skill.
struct SkillFlight {
	std::string state;
	std::string material;
	std::vector<std::string> animations;
	std::vector<std::string> sounds;
	engine::Vec3 offset; // of the ball from the shooter, as he shoots

	static const SkillFlight* find(std::int64_t skillId);
};

// What a skill leaves on a player. Field players and goalkeepers each have their own numbers.
struct SkillStatus {
	std::string state;
	std::vector<std::string> parts; // page and animations, as the state reads them

	static const SkillStatus* ofPlayer(std::int64_t statusId);
	static const SkillStatus* ofKeeper(std::int64_t statusId);
};

// The states that watch for a skill's moment and that release it.
struct SkillTrigger {
	bool isKeepers = false;
	std::string watch;
	std::string release;

	static const SkillTrigger* find(std::int64_t triggerId);
};

// The mistakes in these tables, each with file and line. A row with a mistake counts as missing.
std::vector<std::string> skillTableMistakes();

} // namespace zuqiu

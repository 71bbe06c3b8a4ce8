#pragma once

#include <cstdint>
#include <optional>

// What it takes to improve a skill.
struct SkillUpgrade {
	std::int64_t coins = 0;
	std::int32_t books = 0; // skill books
};

// From one level to another. None if the skill has no such levels.
std::optional<SkillUpgrade> skillUpgrade(std::int64_t skillId, std::int64_t from, std::int64_t to);

// The highest level of skills that a team of that level allows.
std::int64_t skillLevelLimit(std::int32_t teamLevel);

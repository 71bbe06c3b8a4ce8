#pragma once

#include <cstdint>
#include <memory>

struct FootballerSkillView;

namespace zuqiu {

class Qiuchang;
class Qiudui;
class ShifangSkillState;

// A skill that a side releases as soon as it may, as if one of its players had triggered it: for tests and pictures. It
// must outlive the match.
class ForcedSkill {
public:
	ForcedSkill(Qiudui& qiudui, std::int64_t skillId, std::int64_t level = 1); // throws if there is no such skill
	~ForcedSkill();

	bool tryRelease(); // every frame, until it returns true

	const std::unique_ptr<FootballerSkillView> skill;

private:
	ShifangSkillState* const release;
};

} // namespace zuqiu

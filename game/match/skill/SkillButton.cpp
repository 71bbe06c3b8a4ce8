#include "game/match/skill/SkillButton.h"

namespace zuqiu {

void SkillButton::onStart() {}

void SkillButton::refresh() {}

void SkillButton::excute() {}

bool SkillButton::checkSkillEnable() const {
	return false;
}

void SkillButton::changeSkill(const FootballerSkillView*) {}

void SkillButton::OnClick() {}

void SkillButton::triggerSkill() {}

void SkillButton::pressed() {}

void SkillButton::released() {}

} // namespace zuqiu

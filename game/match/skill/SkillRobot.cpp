#include "game/match/skill/SkillRobot.h"

namespace zuqiu {

void SkillRobot::init(int skillNumber) {
	for (int slot = 0; slot < skillNumber; ++slot) states[slot] = nullptr;
}

void SkillRobot::addSkill(const FootballerSkillView*) {}

void SkillRobot::removeSkill(int) {}

void SkillRobot::Clear() {
	states.clear();
}

void SkillRobot::excute() {}

} // namespace zuqiu

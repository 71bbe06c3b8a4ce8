#include "game/match/skill/SkillRobot.h"

#include "game/match/pitch/Qiuchang.h"
#include "game/match/skill/SkillButton.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>
#include <utility>

namespace zuqiu {

void SkillRobot::init(int skillNumber) {
	for (int slot = 0; slot < skillNumber; ++slot) states[slot] = nullptr;
}

// With all slots full the skill is lost.
void SkillRobot::addSkill(const FootballerSkillView* skill) {
	ShifangSkillState* const state = ShifangSkillStateFactory::getState(qiuchang->opponentQiudui(), skill);
	if (!state) return;
	state->enter();
	const auto empty = std::ranges::find_if(states, [](const auto& slot) { return !slot.second; });
	if (empty != states.end())
		empty->second = state;
	else
		state->recycle();
}

void SkillRobot::removeSkill(int index) {
	const auto slot = states.find(index);
	if (slot == states.end() || !slot->second) return;
	ShifangSkillState* const state = std::exchange(slot->second, nullptr);
	state->exit();
	state->recycle();
}

void SkillRobot::Clear() {
	for (const auto& [slot, state] : states)
		if (state) state->recycle();
	states.clear();
}

// At most one skill per frame, the opponent's first.
void SkillRobot::excute() {
	if (releaseOpponents() || !qiuchang->tuoguan) return;
	for (const auto& button : qiuchang->skillBtns)
		if (button->checkTuoguanSkillEnable()) return button->triggerSkill();
}

bool SkillRobot::releaseOpponents() {
	const auto ready =
		std::ranges::find_if(states, [](const auto& slot) { return slot.second && slot.second->check(); });
	if (ready == states.end()) return false;
	const auto [slot, state] = *ready;
	Qiudui& team = qiuchang->opponentQiudui();
	team.yuanfenExcute(MainType::WhenUseSkill, {.skill = state->skill});
	qiuchang->myQiudui().yuanfenExcute(MainType::WhenDuishouUseSkill, {.skill = state->skill});
	state->excute();
	team.removeSkill(slot);
	return true;
}

} // namespace zuqiu

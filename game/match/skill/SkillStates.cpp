#include "game/match/skill/SkillStates.h"

#include "game/match/player/Qiuyuan.h"

namespace zuqiu {

void JingongSkillState::enter() {}

void JingongSkillState::exit() {
	material.clear();
	texiaoAnimations.clear();
}

void FangshouSkillState::enter() {}

void FangshouSkillState::exit() {
	material.clear();
	texiaoAnimations.clear();
}

void KongzhiStatusSkillState::enter() {
	qiuyuan->clearAllButThisState(this);
}

void KongzhiStatusSkillState::exit() {
	qiuyuan->clearJingongSkillState();
}

} // namespace zuqiu

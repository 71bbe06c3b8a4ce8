#include "game/match/keeper/ShoumenyuanStateMachine.h"

#include "game/match/keeper/DingQiuState.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"

#include <algorithm>
#include <typeinfo>

namespace zuqiu {

template <class Kind>
static bool is(const ShoumenyuanSkillState& state) {
	return dynamic_cast<const Kind*>(&state);
}

void ShoumenyuanStateMachine::update() {
	shoumenyuan->buff.clearBuff();
	runSkillStates();
	if (shoumenyuan->qiuchang->stop) return;
	if (globalState) globalState->excute();
	if (currentState) currentState->excute();
}

// While he is knocked flying he takes no orders. Only guarding restarts when it is ordered again.
bool ShoumenyuanStateMachine::accepts(const ShoumenyuanState& state) const {
	if (shoumenyuan->buff.jifeiShoumenyuan) return false;
	return !currentState || typeid(state) == typeid(DingQiuState) || typeid(state) != typeid(*currentState);
}

void ShoumenyuanStateMachine::clearAllButThisState(const ShoumenyuanSkillState* state) {
	leaveSkillStates([state](const ShoumenyuanSkillState& other) { return &other != state; });
}

void ShoumenyuanStateMachine::clearAllSkillState() {
	leaveSkillStates([](const ShoumenyuanSkillState& state) { return !is<ShoumenyuanConditionSkillState>(state); });
}

void ShoumenyuanStateMachine::clearEffectSkillState() {
	leaveSkillStates(is<ShoumenyuanEffectSkillState>);
}

void ShoumenyuanStateMachine::clearStatusSkillState() {
	leaveSkillStates(is<ShoumenyuanStatusSkillState>);
}

void ShoumenyuanStateMachine::clearAllState() {
	clearSkillStates();
	clearBehaviour();
}

bool ShoumenyuanStateMachine::isInLanjieState() const {
	return std::ranges::any_of(skillStates, [](const ShoumenyuanSkillState* state) {
		const auto* effect = dynamic_cast<const ShoumenyuanEffectSkillState*>(state);
		return effect && effect->isIntercept();
	});
}

} // namespace zuqiu

#include "game/match/player/QiuyuanStateMachine.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/player/states/ShuaidaoState.h"
#include "game/match/skill/SkillFactories.h"

#include <typeinfo>

namespace zuqiu {

template <class Kind>
static bool is(const QiuyuanSkillState& state) {
	return dynamic_cast<const Kind*>(&state);
}

static bool isEffect(const QiuyuanSkillState& state, bool ofDefence) {
	return is<EffectSkillState>(state) &&
		FangshouSkillStateFactory::checkFangshouSkill(state.skill->skillId) == ofDefence;
}

static bool isSprint(const QiuyuanSkillState& state) {
	const auto* status = dynamic_cast<const StatusSkillState*>(&state);
	return status && status->isSprint();
}

static bool outlastsRestart(const QiuyuanSkillState& state) {
	const auto* status = dynamic_cast<const StatusSkillState*>(&state);
	return status && status->outlastsRestart();
}

void QiuyuanStateMachine::update() {
	qiuyuan->buff.clearBuff();
	runSkillStates();
	if (qiuyuan->qiuchang->stop) return;
	if (globalState) globalState->excute();
	if (currentState) currentState->excute();
}

// Only free running restarts when it is ordered again.
bool QiuyuanStateMachine::accepts(const QiuyuanState& state) const {
	return !currentState || typeid(state) == typeid(ManPaoState) || typeid(state) != typeid(*currentState);
}

void QiuyuanStateMachine::clearAllButThisState(const QiuyuanSkillState* state) {
	leaveSkillStates(
		[state](const QiuyuanSkillState& other) { return &other != state && !is<QiuyuanConditionSkillState>(other); });
}

void QiuyuanStateMachine::clearAllSkillState(bool clearAllState) {
	leaveSkillStates([clearAllState](const QiuyuanSkillState& state) {
		return !is<QiuyuanConditionSkillState>(state) && (clearAllState || !outlastsRestart(state));
	});
}

void QiuyuanStateMachine::clearJingongSkillState() {
	leaveSkillStates([](const QiuyuanSkillState& state) { return isEffect(state, false) || isSprint(state); });
}

void QiuyuanStateMachine::clearFangshouSkillState() {
	leaveSkillStates([](const QiuyuanSkillState& state) { return isEffect(state, true); });
}

void QiuyuanStateMachine::controlJiasu(bool isJiasu) {
	if (!isJiasu) return leaveSkillStates(isSprint);
	if (qiuyuan->buff.kongzhiJiasu || qiuyuan->isIn<ShuaidaoState>()) return;
	addSkillState(StatusSkillStateFactory::getKongzhijiasuState(*qiuyuan));
}

void QiuyuanStateMachine::controlSheMen() {
	if (currentState) currentState->controlSheMen();
}

void QiuyuanStateMachine::clearAllState() {
	clearSkillStates();
	clearBehaviour();
}

} // namespace zuqiu

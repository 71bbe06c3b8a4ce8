#pragma once

#include "game/match/StateMachine.h"
#include "game/match/player/QiuyuanState.h"
#include "game/match/skill/SkillStateList.h"
#include "game/match/skill/SkillStates.h"

namespace zuqiu {

// Runs a field player's behaviour, one state at a time, and beside it any number of skill states.
class QiuyuanStateMachine : public StateMachine<QiuyuanState>, public SkillStateList<QiuyuanSkillState> {
public:
	Qiuyuan* qiuyuan = nullptr;
	QiuyuanState* globalState = nullptr; // runs before the current one

	void update();
	// These end skill states, except the watchers that trigger skills: they stay for the whole match.
	void clearAllButThisState(const QiuyuanSkillState* state);
	void clearAllSkillState(bool clearAllState); // false spares what outlasts a restart
	void clearJingongSkillState();
	void clearFangshouSkillState();
	void controlJiasu(bool isJiasu);
	void controlSheMen();
	void clearAllState(); // at the end of the match

private:
	bool accepts(const QiuyuanState& state) const override;
};

} // namespace zuqiu

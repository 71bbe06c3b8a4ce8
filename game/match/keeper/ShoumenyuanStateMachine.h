#pragma once

#include "game/match/StateMachine.h"
#include "game/match/keeper/ShoumenyuanState.h"
#include "game/match/skill/SkillStateList.h"
#include "game/match/skill/SkillStates.h"

namespace zuqiu {

// Runs a goalkeeper's behaviour and skill states.
class ShoumenyuanStateMachine : public StateMachine<ShoumenyuanState>, public SkillStateList<ShoumenyuanSkillState> {
public:
	Shoumenyuan* shoumenyuan = nullptr;
	ShoumenyuanState* globalState = nullptr; // runs every frame before the current one

	~ShoumenyuanStateMachine() override {
		if (globalState) globalState->recycle();
	}

	void update();
	void clearAllButThisState(const ShoumenyuanSkillState* state);
	void clearAllSkillState(); // but not the watchers that trigger skills
	void clearEffectSkillState();
	void clearStatusSkillState();
	void clearAllState();
	bool isInLanjieState() const; // an intercept is under way

private:
	bool accepts(const ShoumenyuanState& state) const override;
};

} // namespace zuqiu

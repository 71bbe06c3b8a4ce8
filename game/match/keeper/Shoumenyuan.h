#pragma once

#include "engine/layout/Binding.h"
#include "game/match/keeper/ShoumenyuanStateMachine.h"
#include "game/match/player/Yundongyuan.h"

namespace zuqiu {

class ShoumenyuanModel;

// A goalkeeper. He never owns the ball and has no energy to spend.
class Shoumenyuan : public Yundongyuan {
public:
	ShoumenyuanStateMachine stateMachine;
	Ref<ShoumenyuanModel> shoumenyuanModel;

	void init() override;
	void popSkill(std::int64_t skillId) override;
	void hanhua(const std::string& message) override;
	YundongyuanModel& picture() const override;
	using Yundongyuan::hanhua;

	void calculateDist();
	void pandingQiu(); // judges a shot at the goal mouth
	void tanQiu();     // parries it, back into the pitch
	void reStart();
	void initShoumenyuanSkill();
	bool isInLanjieState() const { return stateMachine.isInLanjieState(); }

	void changeState(ShoumenyuanState* state) { stateMachine.changeState(state); }
	void addSkillState(ShoumenyuanSkillState* state) { stateMachine.addSkillState(state); }
	void removeSkillState(ShoumenyuanSkillState* state) { stateMachine.removeSkillState(state); }
	void clearAllButThisState(const ShoumenyuanSkillState* state) { stateMachine.clearAllButThisState(state); }
	void clearAllSkillState() { stateMachine.clearAllSkillState(); }
	void clearEffectSkillState() { stateMachine.clearEffectSkillState(); }
	void clearStatusSkillState() { stateMachine.clearStatusSkillState(); }
	void clearAllState() { stateMachine.clearAllState(); }

protected:
	void onStart() override { init(); }
	void onUpdate() override { stateMachine.update(); }
	void onLateUpdate() override;

private:
	BOUND(Shoumenyuan)
};

} // namespace zuqiu

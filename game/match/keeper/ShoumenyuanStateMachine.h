#pragma once

#include <vector>

namespace zuqiu {

class Shoumenyuan;
class ShoumenyuanSkillState;
class ShoumenyuanState;

// Runs a goalkeeper's behaviour and skill states.
class ShoumenyuanStateMachine {
public:
	Shoumenyuan* shoumenyuan = nullptr;
	ShoumenyuanState* lastState = nullptr;
	ShoumenyuanState* currentState = nullptr;
	ShoumenyuanState* globalState = nullptr; // runs every frame before the current one
	std::vector<ShoumenyuanSkillState*> skillStates;

	void update();
	void changeState(ShoumenyuanState* state);
	void addSkillState(ShoumenyuanSkillState* state);
	void removeSkillState(ShoumenyuanSkillState* state);
	void clearAllButThisState(ShoumenyuanSkillState* state);
	void clearAllSkillState();
	void clearEffectSkillState();
	void clearStatusSkillState();
	void clearAllState();
	bool isInLanjieState() const; // an intercept is under way

private:
	void merge();
	void recycleDisused();
	template <class Wanted>
	void leaveAll(Wanted&& wanted);

	std::vector<ShoumenyuanSkillState*> addSkillStates;
};

} // namespace zuqiu

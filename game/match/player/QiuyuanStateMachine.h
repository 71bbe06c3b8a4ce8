#pragma once

#include <vector>

namespace zuqiu {

class Qiuyuan;
class QiuyuanSkillState;
class QiuyuanState;

// Runs a field player's behaviour, one state at a time, and beside it any number of skill states.
class QiuyuanStateMachine {
public:
	Qiuyuan* qiuyuan = nullptr;
	QiuyuanState* lastState = nullptr; // left at the last change, reusable after the next
	QiuyuanState* currentState = nullptr;
	QiuyuanState* globalState = nullptr;
	std::vector<QiuyuanSkillState*> skillStates;

	void update();
	void changeState(QiuyuanState* state);
	void addSkillState(QiuyuanSkillState* state); // none is ignored
	void removeSkillState(QiuyuanSkillState* state);
	void clearAllButThisState(QiuyuanSkillState* state);
	void clearAllSkillState(bool clearAllState);
	void clearJingongSkillState();
	void clearFangshouSkillState();
	void controlJiasu(bool isJiasu);
	void controlSheMen();
	void clearAllState();

private:
	void merge();
	void recycleDisused();
	template <class Wanted>
	void leaveAll(Wanted&& wanted);

	std::vector<QiuyuanSkillState*> addSkillStates; // entered, but not yet part of the frame's pass
	bool changing = false;                          // a change ordered meanwhile runs after it
	std::vector<QiuyuanState*> nextStates;
};

} // namespace zuqiu

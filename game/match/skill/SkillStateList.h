#pragma once

#include <algorithm>
#include <cstddef>
#include <vector>

namespace zuqiu {

// The skill states of one player, any number at once. A new one is entered at once and runs from the next frame on; one
// that was left returns to its pool in the next frame. So neither disturbs the loop over them.
template <class SkillState>
class SkillStateList {
public:
	std::vector<SkillState*> skillStates;

	SkillStateList() = default;
	SkillStateList(const SkillStateList&) = delete;
	SkillStateList& operator=(const SkillStateList&) = delete;
	~SkillStateList() {
		merge();
		for (SkillState* state : skillStates) state->recycle();
	}

	void addSkillState(SkillState* state) { // null is ignored
		if (!state) return;
		state->enter();
		addSkillStates.push_back(state);
	}
	void removeSkillState(SkillState* state) {
		if (!state->disuse) state->leave();
	}

protected:
	void runSkillStates() {
		merge();
		recycleDisused();
		const std::size_t count = skillStates.size();
		for (std::size_t i = 0; i < count && i < skillStates.size(); ++i)
			if (!skillStates[i]->disuse) skillStates[i]->excute();
	}
	template <class Wanted>
	void leaveSkillStates(Wanted&& wanted) {
		merge();
		for (std::size_t i = 0; i < skillStates.size(); ++i)
			if (wanted(*skillStates[i])) removeSkillState(skillStates[i]);
	}
	void clearSkillStates() {
		leaveSkillStates([](const SkillState&) { return true; });
		recycleDisused();
	}

private:
	void merge() {
		skillStates.insert(skillStates.end(), addSkillStates.begin(), addSkillStates.end());
		addSkillStates.clear();
	}
	void recycleDisused() {
		std::erase_if(skillStates, [](SkillState* state) {
			if (!state->disuse) return false;
			state->settle();
			state->recycle();
			return true;
		});
	}

	std::vector<SkillState*> addSkillStates; // entered, but not yet part of the loop
};

} // namespace zuqiu

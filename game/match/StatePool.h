#pragma once

#include <deque>
#include <memory>

namespace zuqiu {

// The states of one class that are out of use, the oldest first. A state taken again keeps its fields: its enter() sets
// all that it relies on. Pools last as long as the game, and serve both teams.
template <class State>
class StatePool {
public:
	static StatePool& instance() {
		static StatePool pool;
		return pool;
	}

	State* take() {
		if (idle.empty()) return new State;
		State* state = idle.front().release();
		idle.pop_front();
		return state;
	}
	void recycle(State* state) { idle.emplace_back(state); }

private:
	std::deque<std::unique_ptr<State>> idle;
};

} // namespace zuqiu

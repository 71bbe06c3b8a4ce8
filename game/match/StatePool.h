#pragma once

#include <deque>
#include <memory>

namespace zuqiu {

// The idle states of one class, the longest idle first. A state keeps its fields until it is taken again, so its
// enter() sets all that it relies on. Pools last as long as the game and serve both teams.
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

#pragma once

#include <cstddef>
#include <utility>
#include <vector>

namespace zuqiu {

// One state at a time. A state that was left may still be running, so it goes back to its pool only at the next change.
template <class State>
class StateMachine {
public:
	State* lastState = nullptr;
	State* currentState = nullptr;

	StateMachine() = default;
	StateMachine(const StateMachine&) = delete;
	StateMachine& operator=(const StateMachine&) = delete;
	virtual ~StateMachine() {
		for (State* state : {lastState, currentState})
			if (state) state->recycle();
	}

	// A change ordered during another one waits until that is done.
	void changeState(State* state) {
		ordered.push_back(state);
		if (ordered.size() > 1) return;
		const Done done{ordered};
		for (std::size_t i = 0; i < ordered.size(); ++i) follow(*ordered[i]);
	}

protected:
	// Whether to change to this state now. A refused one returns to its pool.
	virtual bool accepts(const State&) const { return true; }

	// A state may order others as it ends; those are ended too.
	void clearBehaviour() {
		while (lastState || currentState) {
			if (lastState) std::exchange(lastState, nullptr)->recycle();
			if (!currentState) continue;
			State* const ended = std::exchange(currentState, nullptr);
			ended->exit();
			ended->recycle();
		}
	}

private:
	struct Done { // clears the orders, even after an exception
		std::vector<State*>& ordered;
		~Done() { ordered.clear(); }
	};

	void follow(State& next) {
		if (!accepts(next)) return next.recycle();
		if (lastState) lastState->recycle();
		lastState = currentState;
		currentState = nullptr;
		if (lastState) lastState->exit();
		currentState = &next;
		next.enter();
	}

	std::vector<State*> ordered;
};

} // namespace zuqiu

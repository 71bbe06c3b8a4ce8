#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

class Qiu;

// What the ball does: rest, roll, fly.
class QiuState {
public:
	virtual ~QiuState() = default;

	Qiu* qiu = nullptr;

	virtual void enter() {}
	virtual void excute() {}
	virtual void exit() {}
	virtual void recycle() = 0;

protected:
	static constexpr float deltaTime = MatchObject::deltaTime;
};

template <class State>
State* generateState(Qiu& qiu) {
	State* state = StatePool<State>::instance().take();
	state->qiu = &qiu;
	return state;
}

} // namespace zuqiu

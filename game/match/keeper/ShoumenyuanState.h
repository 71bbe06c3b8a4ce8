#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

class Shoumenyuan;

// What a goalkeeper is doing: guarding, diving, blocking, fetching or distributing the ball.
class ShoumenyuanState {
public:
	virtual ~ShoumenyuanState() = default;

	Shoumenyuan* shoumenyuan = nullptr;

	virtual void enter();
	virtual void excute() {}
	virtual void exit() {}
	virtual void recycle() = 0;

protected:
	static constexpr float deltaTime = MatchObject::deltaTime;
};

// Runs beside all the others: he always knows how far away the ball is.
class ShoumenyuanGlobalState : public PooledState<ShoumenyuanGlobalState, ShoumenyuanState> {
public:
	void excute() override;
};

template <class State>
State* generateState(Shoumenyuan& shoumenyuan) {
	State* state = StatePool<State>::instance().take();
	state->shoumenyuan = &shoumenyuan;
	return state;
}

} // namespace zuqiu

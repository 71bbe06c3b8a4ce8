#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

class Shoumenyuan;

// What a goalkeeper is about: guarding, diving, blocking, fetching and distributing the ball.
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

template <class State>
State* generateState(Shoumenyuan& shoumenyuan) {
	State* state = StatePool<State>::instance().take();
	state->shoumenyuan = &shoumenyuan;
	return state;
}

} // namespace zuqiu

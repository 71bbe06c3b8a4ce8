#pragma once

#include "game/match/MatchObject.h"
#include "game/match/StatePool.h"

namespace zuqiu {

class Qiuyuan;

// What a field player is doing: running freely, chasing, carrying the ball, taking a set piece.
class QiuyuanState {
public:
	virtual ~QiuyuanState() = default;

	Qiuyuan* qiuyuan = nullptr;

	virtual void enter();
	virtual void excute();
	virtual void exit() {}
	virtual void controlSheMen() {} // the user wants a shot
	virtual bool isAboutToShoot() const { return false; }
	virtual void recycle() = 0; // back to its pool

protected:
	static constexpr float deltaTime = MatchObject::deltaTime;
	static constexpr double TIME_DELAY = 1; // seconds before a player turns to where he is going

	static float calculateDistance(const Vec3& from, const Vec3& to); // 1 if almost 0: callers divide by it
};

// Idle: may be sent after the ball, after the carrier or into an open space.
class IdleQiuyuanState : public QiuyuanState {
public:
	void enter() override;
	void exit() override;
};

// Busy: can't be sent anywhere until he is done.
class BusyQiuyuanState : public QiuyuanState {
public:
	void enter() override;
	void exit() override;
};

// Comes from a pool and returns there. `PooledState<KongQiuState, BusyQiuyuanState>` is the base of KongQiuState.
template <class State, class Base>
class PooledState : public Base {
public:
	void recycle() override { StatePool<State>::instance().recycle(static_cast<State*>(this)); }
};

// Can run beside all the others: keeps the player's distances up to date if no match does that.
class QiuyuanGlobalState : public PooledState<QiuyuanGlobalState, QiuyuanState> {
public:
	void excute() override;
};

// generateState<KongQiuState>(qiuyuan): a state that drives this player.
template <class State>
State* generateState(Qiuyuan& qiuyuan) {
	State* state = StatePool<State>::instance().take();
	state->qiuyuan = &qiuyuan;
	return state;
}

} // namespace zuqiu

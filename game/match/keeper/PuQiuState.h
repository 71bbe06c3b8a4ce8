#pragma once

#include "game/match/keeper/ShoumenyuanState.h"

namespace zuqiu {

class Qiumen;

// What the three ways to meet a shot share: he goes where it is heading, dives, and judges it at the goal mouth.
class ShotState : public ShoumenyuanState {
public:
	void enter() override;
	void exit() override;

protected:
	void dingQiu();    // one step towards the shot
	bool reachesQiu(); // dives in time; true once, when the ball is there
	void puQiu();      // holds the ball or parries it
	void hold();

private:
	static constexpr float DIST_PUQIU_ANIMATION = 110;

	void parry();

	Qiumen* qiumen = nullptr;
	bool hasPuQiu = false;   // the ball is near enough to dive
	bool hasDoPuQiu = false; // he has begun to dive
};

// Dives, and saves a shot that doesn't score.
class PuQiuState : public PooledState<PuQiuState, ShotState> {
public:
	void excute() override;
};

// Blocks: saves even a shot that would score.
class DangQiuState : public PooledState<DangQiuState, ShotState> {
public:
	void excute() override;
};

// Intercepts: holds any shot.
class LanjieQiuState : public PooledState<LanjieQiuState, ShotState> {
public:
	void excute() override;
	void exit() override;
};

} // namespace zuqiu

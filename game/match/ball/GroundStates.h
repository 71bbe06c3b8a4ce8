#pragma once

#include "game/match/ball/QiuState.h"

namespace zuqiu {

// The ball rolls to a target.
class DiQiuState : public PooledState<DiQiuState, QiuState> {
public:
	Vec3 velocity;
	Vec3 mudi;

	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_JIANSU = 5; // this near its target it begins to slow down

	float speed = 0;
};

// The ball slows down until it rests.
class JiansuState : public PooledState<JiansuState, QiuState> {
public:
	Vec3 velocity;

	void enter() override;
	void excute() override;

private:
	static constexpr float SPEED_MIN = 3;
};

// The ball rests.
class JingzhiState : public PooledState<JingzhiState, QiuState> {
public:
	void enter() override;
};

// The ball moves to the nearest corner, unseen.
class QiuJiaoQiuState : public PooledState<QiuJiaoQiuState, QiuState> {
public:
	void enter() override;
	void excute() override;
	void exit() override;

private:
	static constexpr float SPEED_JIAOQIU = 500;
	static constexpr float DIST_JIAOQIU = 3;

	float speed = 0;
	Vec3 mudi;
};

} // namespace zuqiu

#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

// Takes a corner.
class JiaoQiuState : public PooledState<JiaoQiuState, BusyQiuyuanState> {
public:
	void enter() override;
	void excute() override;
	void exit() override;

private:
	static constexpr float DIST_JIAOQIU_CHUFA = 1;
	static constexpr double TIME_WAIT = 1;
	static constexpr float kickTo = 300; // from the centre spot, towards the attacked goal

	Vec3 mudi; // the corner
	double time = 0;
};

// Runs to a place in front of the goal before a corner comes in.
class JiaoQiuPaoweiState : public PooledState<JiaoQiuPaoweiState, BusyQiuyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_JIAOQIU_PAOWEI_MIN = 1;

	Vec3 mudi;
};

} // namespace zuqiu

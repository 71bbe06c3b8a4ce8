#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

class Qiumen;

// Jogs about within his area: forwards after his side has touched the ball, back after the other has. Ordered again, he
// begins anew.
class ManPaoState : public PooledState<ManPaoState, IdleQiuyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_MANPAO_MIN = 5; // as near as that he looks for another place

	Vec3 nextMudi() const;
	void manPao();

	Vec3 mudi;
	Qiumen* qiumen = nullptr; // which he attacks
	double time = 0;
};

// Walks back into his place, as his jog would have left his area.
class GobackState : public PooledState<GobackState, IdleQiuyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_GOBACK_MIN = 1;

	void goback();

	Vec3 mudi;
	double time = 0;
};

} // namespace zuqiu

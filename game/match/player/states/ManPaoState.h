#pragma once

#include "game/match/player/QiuyuanState.h"

namespace zuqiu {

class Qiumen;

// Jogs about within his area: forwards if his side touched the ball last, back if the other one did. Ordered again, he
// starts afresh.
class ManPaoState : public PooledState<ManPaoState, IdleQiuyuanState> {
public:
	void enter() override;
	void excute() override;

private:
	static constexpr float DIST_MANPAO_MIN = 5; // this near his target he picks another one

	Vec3 nextMudi() const;
	void manPao();

	Vec3 mudi;
	Qiumen* qiumen = nullptr; // which he attacks
	double time = 0;
};

// Walks back to his place, because his jog would have taken him out of his area.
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

#pragma once

#include "game/match/player/QiuyuanState.h"

struct FootballerSkillView;

namespace zuqiu {

class Qiumen;
class Shoumenyuan;

// Carries the ball. At each touch he decides whether to shoot, to pass or to dribble on.
class KongQiuState : public PooledState<KongQiuState, BusyQiuyuanState> {
public:
	void enter() override;
	void excute() override;
	void exit() override;
	void controlSheMen() override { nextSheMen = true; }
	bool isAboutToShoot() const override { return nextSheMen; }

private:
	static constexpr float DAIQIU_DUOSHAN_QUANZHONG = 1; // how much each marker turns him away

	void zuiQiu(); // runs after his own touch
	void randomAction();
	float sheMenGailv() const;
	bool wantsToPass() const;
	void daiQiu(bool toQiumen);
	Vec3 daiqiuDirection(const Vec3& toGoal) const;

	// Shots: KongQiuStateShot.cpp
	void sheMen();
	bool drawSheMenSuccess(const Shoumenyuan& keeper) const;
	void prepareKeeper(Shoumenyuan& keeper, const FootballerSkillView* skill) const;

	// Passes: KongQiuStatePass.cpp
	void kaiQiu();
	void chuanQiu(bool beipoChuanqiu);
	void chuanDiQiu(const Qiuyuan& receiver, bool beipoChuanqiu);
	void chuanGaoQiu(const Qiuyuan& receiver, bool beipoChuanqiu);
	bool isAhead(const Qiuyuan& mate) const;
	Qiuyuan* searchPaoweiQiuyuan(bool filterDist) const;
	Qiuyuan* searchKongdangQiuyuan(bool filterDist) const;
	Qiuyuan* searchChuanqiuQiuyuan() const;

	Qiumen* qiumen = nullptr;   // which he attacks
	bool nextSheMen = false;    // the user wants a shot
	bool daiqiuOnetime = false; // has dribbled: only then may he pass
};

} // namespace zuqiu

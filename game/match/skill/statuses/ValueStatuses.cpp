#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SpeedChange.h"

// Statuses that change what a player can do, but let him play on.

namespace zuqiu {

namespace {

// Faster or slower for a while.
class MinjiebianhuaState : public PooledState<MinjiebianhuaState, ChixuStatusSkillState> {
public:
	bool outlastsRestart() const override { return true; }
	void enter() override {
		ChixuStatusSkillState::enter();
		speed.begin(*qiuyuan, skill->additionPercent);
		qiuyuan->qiuyuanModel->skeletonAnimation->set(0, part(1), true);
		show(*qiuyuan, 1, part(2), true);
	}
	void excute() override {
		if (hasLasted(skill->effectDuration)) qiuyuan->removeSkillState(this);
	}
	void exit() override {
		speed.end();
		qiuyuan->qiuyuanModel->pao();
	}

private:
	SpeedChange speed;
};

// Can't pass for a while. Time in which play is halted counts too.
class WufachuanqiuState : public PooledState<WufachuanqiuState, ChixuStatusSkillState> {
public:
	void enter() override {
		passed = 0;
		qiuyuan->buff.wufaChuanqiu = true;
		show(*qiuyuan, 1, part(1), true);
	}
	void excute() override {
		passed += deltaTime;
		if (passed > skill->effectDuration) qiuyuan->removeSkillState(this);
	}
	void exit() override { qiuyuan->buff.wufaChuanqiu = false; }

private:
	double passed = 0;
};

// Acts once, as it begins.
class Momentary : public ChixuStatusSkillState {
public:
	void excute() override { qiuyuan->removeSkillState(this); }
};

// Tires him at a stroke.
class PilaobianhuaState : public PooledState<PilaobianhuaState, Momentary> {
	void enter() override {
		qiuyuan->xiaohao(float(skill->additionPercent) / 100 * Config::XIAOHAO_K_1, 1, false, nullptr);
	}
};

// A better chance, but only for the shot that is being made: the next frame clears it.
class JinqiulvbianhuaState : public PooledState<JinqiulvbianhuaState, Momentary> {
	void enter() override { qiuyuan->buff.jinqiulv = float(skill->additionPercent) / 100; }
};

// A sure goal, cleared likewise.
class ShemenbijinState : public PooledState<ShemenbijinState, Momentary> {
	void enter() override { qiuyuan->buff.jinqiulv = 1; }
};

template <class State>
using Status = SkillStateClass<QiuyuanSkillState, State>;
const Status<MinjiebianhuaState> speedChanged("MinjiebianhuaState");
const Status<WufachuanqiuState> cannotPass("WufachuanqiuState");
const Status<PilaobianhuaState> tired("PilaobianhuaState");
const Status<JinqiulvbianhuaState> betterShot("JinqiulvbianhuaState");
const Status<ShemenbijinState> sureGoal("ShemenbijinState");

} // namespace

} // namespace zuqiu

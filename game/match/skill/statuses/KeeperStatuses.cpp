#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/DingQiuState.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"

// What skills leave on a goalkeeper.

namespace zuqiu {

namespace {

// Saves better, or worse, for a while.
class PujiubianhuaState : public PooledState<PujiubianhuaState, ShoumenyuanStatusSkillState> {
public:
	void enter() override {
		time = 0;
		changeValue = shoumenyuan->basePujiu() * float(skill->additionPercent) / 100;
		shoumenyuan->buff.pujiu += changeValue;
		show(*shoumenyuan, 1, "texiao_shou_1_1_1", true).order = -3;
	}
	void excute() override {
		if (!shoumenyuan->qiuchang->stop) time += deltaTime;
		if (time > skill->effectDuration) shoumenyuan->removeSkillState(this);
	}
	void exit() override { shoumenyuan->buff.pujiu -= changeValue; }

private:
	double time = 0;
	float changeValue = 0;
};

// Waits for the shot and is knocked over by it. Meanwhile he takes no orders, so this status judges the shot for him.
class KnockedKeeper : public ShoumenyuanStatusSkillState {
public:
	void enter() override {
		shoumenyuan->buff.jifeiShoumenyuan = true;
		startJifei = false;
	}
	void excute() override {
		Qiu& qiu = *shoumenyuan->qiu;
		constexpr float line = 502;
		if (!qiu.status.sheMenStatus || qiu.status.menqianPanding || !qiu.isBeyond(line)) return;
		shoumenyuan->pandingQiu();
		if (std::exchange(startJifei, true)) return;
		shoumenyuan->shoumenyuanModel->skeletonAnimation->set(0, "ren_beijifei_2_1_1", false);
		listenTo(show(*shoumenyuan, 1, "texiao_beijifei_2_1_1", false));
		shoumenyuan->qiuchang->playSound("sound_shemenjifei");
		struck();
	}
	void exit() override {
		shoumenyuan->buff.jifeiShoumenyuan = false;
		engine::Figure& body = *shoumenyuan->shoumenyuanModel->skeletonAnimation;
		body.set(0, "run", true);
		body.queue(1, "Standing", false);
		// While a shot on his goal is still on its way he stays in his dive: he has to judge it.
		const Qiu& qiu = *shoumenyuan->qiu;
		if (!qiu.status.sheMenStatus || qiu.group == shoumenyuan->group)
			shoumenyuan->changeState(generateState<DingQiuState>(*shoumenyuan));
	}

protected:
	virtual void struck() {}

private:
	bool startJifei = false; // he has been hit
};

// Knocked over by a shot, which he keeps out that way.
class JifeiShoumenyuanBujinState : public PooledState<JifeiShoumenyuanBujinState, KnockedKeeper> {
public:
	void enter() override {
		KnockedKeeper::enter();
		time = 0;
		startCountdown = false;
		const QiuStatus& shot = shoumenyuan->qiu->status;
		if (!shot.sheMenStatus || shot.sheMenSuccess) shoumenyuan->removeSkillState(this);
	}
	void excute() override {
		KnockedKeeper::excute();
		if (!startCountdown || shoumenyuan->qiuchang->stop) return;
		time += deltaTime;
		if (time > skill->effectDuration) shoumenyuan->removeSkillState(this);
	}

private:
	void struck() override { shoumenyuan->tanQiu(); }
	void animationStep(engine::Figure&, int) override { startCountdown = true; }

	double time = 0;             // how long he has lain there
	bool startCountdown = false; // he has landed
};

// Knocked over by a shot that scores.
class JifeiShoumenyuanJinqiuState : public PooledState<JifeiShoumenyuanJinqiuState, KnockedKeeper> {
	void animationStep(engine::Figure&, int) override { shoumenyuan->removeSkillState(this); }
};

template <class State>
using Status = SkillStateClass<ShoumenyuanSkillState, State>;
const Status<PujiubianhuaState> saves("PujiubianhuaState");
const Status<JifeiShoumenyuanBujinState> keptOut("JifeiShoumenyuanBujinState");
const Status<JifeiShoumenyuanJinqiuState> beaten("JifeiShoumenyuanJinqiuState");

} // namespace

} // namespace zuqiu

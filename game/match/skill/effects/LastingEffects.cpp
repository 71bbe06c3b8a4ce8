#include "game/data/squad/FootballerSkillView.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SkillTables.h"
#include "game/match/skill/SpeedChange.h"

// Skills that stay with the player for a while: play goes on as soon as he has shouted.

namespace zuqiu {

namespace {

class LastingEffect : public EffectSkillState {
protected:
	void strike() override {
		time = 0;
		float zIndex = frontmost();
		for (const std::string& animation : texiaoAnimations) {
			if (animation.starts_with("ren_")) {
				qiuyuan->qiuyuanModel->skeletonAnimation->set(0, animation, true);
			} else {
				show(*qiuyuan, zIndex, animation, true);
				zIndex = -1;
			}
		}
		goon();
	}
	void afterShout() override {
		if (qiuyuan->qiuchang->stop && !lastsWhileHalted()) return;
		time += deltaTime;
		if (time > skill->effectDuration)
			finish();
		else
			act();
	}

	virtual bool lastsWhileHalted() const { return false; }
	virtual void act() {}                         // every frame
	virtual float frontmost() const { return 1; } // where the first effect stands; the others are behind him

private:
	double time = 0;
};

// Runs faster.
class JiasuguorenSkillEffectState : public PooledState<JiasuguorenSkillEffectState, LastingEffect> {
	void prepare() override { speed.begin(*qiuyuan, skill->additionPercent); }
	bool soundRepeats() const override { return true; }
	void exit() override {
		qiuyuan->qiuchang->stopSound(SkillEffect::find(skill->skillId)->sound);
		LastingEffect::exit();
		speed.end();
		qiuyuan->qiuyuanModel->pao();
	}

	SpeedChange speed;
};

// Whoever challenges him, or is challenged by him, spends more energy or less.
class ConsumptionEffect : public LastingEffect {
	void prepare() override {
		change = float(skill->additionPercent) / 100;
		qiuyuan->buff.xiaohao += change;
	}
	void exit() override {
		LastingEffect::exit();
		qiuyuan->buff.xiaohao -= change;
	}

	float change = 0;
};
class JianshaoxiaohaoSkillEffectState : public PooledState<JianshaoxiaohaoSkillEffectState, ConsumptionEffect> {
	bool lastsWhileHalted() const override { return true; }
};
class ZengjiaxiaohaoEffectState : public PooledState<ZengjiaxiaohaoEffectState, ConsumptionEffect> {
	float frontmost() const override { return -1; }
};

// Trips up every opponent who comes near.
class ShuaidaoSkillEffectState : public PooledState<ShuaidaoSkillEffectState, LastingEffect> {
	void act() override {
		for (Qiuyuan* opponent : aim(Whom::InRange))
			if (!opponent->buff.jingzhi) giveStatuses(*skill, *opponent);
	}
};

template <class State>
using Effect = SkillStateClass<QiuyuanSkillState, State>;
const Effect<JiasuguorenSkillEffectState> fast("JiasuguorenSkillEffectState");
const Effect<JianshaoxiaohaoSkillEffectState> spares("JianshaoxiaohaoSkillEffectState");
const Effect<ZengjiaxiaohaoEffectState> costs("ZengjiaxiaohaoEffectState");
const Effect<ShuaidaoSkillEffectState> slippery("ShuaidaoSkillEffectState");

} // namespace

} // namespace zuqiu

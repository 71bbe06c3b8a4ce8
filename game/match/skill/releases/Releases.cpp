#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/team/Qiudui.h"

// When a triggered skill may be released, and on whom it then plays.

namespace zuqiu {

namespace {

float distanceBetween(const Qiuyuan& one, const Qiuyuan& other) {
	return engine::distance(one.position(), other.position());
}

// The next shot is made with the skill.
class ShemenShifangSkillState : public PooledState<ShemenShifangSkillState, ShifangSkillState> {
	bool check() const override { return checkJingong() && focus()->doorDist > float(skill->conditionRange); }
	void excute() override { focus()->buff.chufaShemenSkill = skill; }
};

// Far from the goal, with defenders around.
class FangshoufanweiShifangSkillState : public PooledState<FangshoufanweiShifangSkillState, ShifangSkillState> {
	bool check() const override {
		return checkJingong() && focus()->doorDist > float(skill->conditionRange) && !focus()->fangshouQiuyuan.empty();
	}
	void excute() override {
		focus()->addSkillState(JingongSkillStateFactory::getEffectQiuyuanSkillState(*focus(), skill));
	}
};

// On the opponent who challenges the carrier.
class BeidaShifangSkillState : public PooledState<BeidaShifangSkillState, ShifangSkillState> {
	bool check() const override {
		const Qiuyuan* const rival = rivalFocus();
		return checkJingong() && rival && rival->buff.duikang &&
			distanceBetween(*focus(), *rival) < focus()->fangshouBanjing;
	}
	void excute() override {
		Qiuyuan& carrier = *focus();
		if (const Qiuyuan* rival = rivalFocus()) carrier.buff.darenId = rival->id;
		carrier.addSkillState(JingongSkillStateFactory::getEffectQiuyuanSkillState(carrier, skill));
	}
};

class DefenceRelease : public ShifangSkillState {
	void excute() override {
		focus()->addSkillState(FangshouSkillStateFactory::getEffectQiuyuanSkillState(*focus(), skill));
	}
};

// In a duel with the carrier.
class DarenShifangSkillState : public PooledState<DarenShifangSkillState, DefenceRelease> {
	bool check() const override {
		return checkFangshou() && focus()->buff.duikang &&
			distanceBetween(*focus(), *qiudui->qiu->owner) < focus()->fangshouBanjing;
	}
};

// Near the carrier.
class FangshoujuliShifangSkillState : public PooledState<FangshoujuliShifangSkillState, DefenceRelease> {
	bool check() const override {
		return checkFangshou() && distanceBetween(*focus(), *qiudui->qiu->owner) < float(skill->conditionRange);
	}
};

// The goalkeeper intercepts the shot that is on its way.
class LanjieShifangSkillState : public PooledState<LanjieShifangSkillState, ShifangSkillState> {
	bool check() const override { return checkShoumen(); }
	void excute() override {
		Shoumenyuan& keeper = *qiudui->shoumenyuan;
		keeper.addSkillState(ShoumenyuanSkillStateFactory::getEffectShoumenyuanSkillState(keeper, skill));
	}
};

template <class State>
using Release = SkillStateClass<ShifangSkillState, State>;
const Release<ShemenShifangSkillState> shot("ShemenShifangSkillState");
const Release<FangshoufanweiShifangSkillState> dribble("FangshoufanweiShifangSkillState");
const Release<BeidaShifangSkillState> challenged("BeidaShifangSkillState");
const Release<DarenShifangSkillState> duel("DarenShifangSkillState");
const Release<FangshoujuliShifangSkillState> near("FangshoujuliShifangSkillState");
const Release<LanjieShifangSkillState> intercept("LanjieShifangSkillState");

} // namespace

} // namespace zuqiu

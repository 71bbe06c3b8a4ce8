#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/watches/SituationWatch.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>

// Watchers for the skills of whoever carries the ball, and of those near him.

namespace zuqiu {

namespace {

// He carries the ball, far from the goal, and a defender is near.
class FangshouFanweiSkillConditionState : public PooledState<FangshouFanweiSkillConditionState, SituationWatch> {
	bool holds() const override {
		return qiuyuan->qiu->owner == qiuyuan && qiuyuan->doorDist > float(skill->conditionRange) &&
			std::ranges::any_of(*qiuyuan->qiudui->duishou,
				[](const Qiuyuan* rival) { return rival->qiuDist <= rival->fangshouBanjing; });
	}
};

// He carries the ball and has been challenged for it.
class BeidaSkillConditionState : public PooledState<BeidaSkillConditionState, SituationWatch> {
	bool holds() const override {
		return qiuyuan->qiu->owner == qiuyuan &&
			std::ranges::any_of(
				*qiuyuan->qiudui->duishou, [this](const Qiuyuan* rival) { return rival->id == qiuyuan->buff.darenId; });
	}
};

// An opponent carries the ball near him.
class FangshoujuliConditionSkillState : public PooledState<FangshoujuliConditionSkillState, SituationWatch> {
	bool holds() const override {
		const Qiuyuan* const owner = qiuyuan->qiu->owner;
		return owner && owner->group != qiuyuan->group &&
			engine::distance(owner->position(), qiuyuan->position()) < float(skill->conditionRange);
	}
	bool isHalted() const override { return SituationWatch::isHalted() || qiuyuan->buff.jingzhi; }
};

const SkillStateClass<QiuyuanSkillState, FangshouFanweiSkillConditionState> defenders(
	"FangshouFanweiSkillConditionState");
const SkillStateClass<QiuyuanSkillState, BeidaSkillConditionState> challenged("BeidaSkillConditionState");
const SkillStateClass<QiuyuanSkillState, FangshoujuliConditionSkillState> near("FangshoujuliConditionSkillState");

} // namespace

} // namespace zuqiu

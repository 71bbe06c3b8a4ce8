#include "game/match/skill/SkillFactories.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SkillTables.h"
#include "game/match/skill/flights/QiuSkillState.h"

namespace zuqiu {

namespace {

QiuyuanSkillState* stateOf(Qiuyuan& qiuyuan, const std::string& name, const FootballerSkillView* skill) {
	QiuyuanSkillState* state = SkillStateClasses<QiuyuanSkillState>::take(name);
	if (!state) return nullptr;
	state->qiuyuan = &qiuyuan;
	state->skill = skill;
	state->disuse = false;
	return state;
}

ShoumenyuanSkillState* stateOf(Shoumenyuan& shoumenyuan, const std::string& name, const FootballerSkillView* skill) {
	ShoumenyuanSkillState* state = SkillStateClasses<ShoumenyuanSkillState>::take(name);
	if (!state) return nullptr;
	state->shoumenyuan = &shoumenyuan;
	state->skill = skill;
	state->disuse = false;
	return state;
}

// Which of the three kinds of effects a skill has, by its number.
enum class Kind { Attack, Defence, Keeper };
const SkillEffect* effectOf(std::int64_t skillId, Kind kind) {
	const std::int64_t thousands = skillId / 1000;
	const Kind its = thousands == 13 ? Kind::Keeper : thousands == 12 ? Kind::Defence : Kind::Attack;
	return its == kind ? SkillEffect::find(skillId) : nullptr;
}

template <class Player>
auto effectState(Player& player, const FootballerSkillView* skill, Kind kind) {
	const SkillEffect* effect = skill ? effectOf(skill->skillId, kind) : nullptr;
	return effect ? stateOf(player, effect->state, skill) : nullptr;
}

} // namespace

// Watchers

QiuyuanSkillState* ConditionSkillStateFactory::getQiuyuanConditionSkillState(
	Qiuyuan& qiuyuan, const FootballerSkillView* skill) {
	const SkillTrigger* trigger = skill ? SkillTrigger::find(skill->triggerId) : nullptr;
	return trigger && !trigger->isKeepers ? stateOf(qiuyuan, trigger->watch, skill) : nullptr;
}

ShoumenyuanSkillState* ConditionSkillStateFactory::getShoumenyuanConditionSkillState(
	Shoumenyuan& shoumenyuan, const FootballerSkillView* skill) {
	const SkillTrigger* trigger = skill ? SkillTrigger::find(skill->triggerId) : nullptr;
	return trigger && trigger->isKeepers ? stateOf(shoumenyuan, trigger->watch, skill) : nullptr;
}

ShifangSkillState* ShifangSkillStateFactory::getState(Qiudui& qiudui, const FootballerSkillView* skill) {
	const SkillTrigger* trigger = skill ? SkillTrigger::find(skill->triggerId) : nullptr;
	ShifangSkillState* state = trigger ? SkillStateClasses<ShifangSkillState>::take(trigger->release) : nullptr;
	if (!state) return nullptr;
	state->qiudui = &qiudui;
	state->skill = skill;
	return state;
}

// Statuses

QiuyuanSkillState* StatusSkillStateFactory::getState(
	std::int64_t statusId, Qiuyuan& qiuyuan, const FootballerSkillView* skill) {
	const SkillStatus* status = skill ? SkillStatus::ofPlayer(statusId) : nullptr;
	QiuyuanSkillState* state = status ? stateOf(qiuyuan, status->state, skill) : nullptr;
	if (auto* known = dynamic_cast<StatusSkillState*>(state)) known->statusId = statusId;
	return state;
}

QiuyuanSkillState* StatusSkillStateFactory::getKongzhijiasuState(Qiuyuan& qiuyuan) {
	return stateOf(qiuyuan, "KongzhiJiasuState", nullptr);
}

QiuyuanSkillState* StatusSkillStateFactory::getShoujiState(Qiuyuan& qiuyuan, const FootballerSkillView* skill) {
	return skill ? stateOf(qiuyuan, "ShoujiState", skill) : nullptr;
}

QiuyuanSkillState* StatusSkillStateFactory::getBeiqiujifeiState(Qiuyuan& qiuyuan) {
	return stateOf(qiuyuan, "BeiqiujifeiState", nullptr);
}

QiuyuanSkillState* StatusSkillStateFactory::getQingzhuState(Qiuyuan& qiuyuan) {
	return stateOf(qiuyuan, "QingzhuState", nullptr);
}

QiuyuanSkillState* StatusSkillStateFactory::getJusangState(Qiuyuan& qiuyuan) {
	return stateOf(qiuyuan, "JusangState", nullptr);
}

ShoumenyuanSkillState* ShoumenyuanSkillStateFactory::getStatusShoumenyuanSkillState(
	std::int64_t statusId, Shoumenyuan& shoumenyuan, const FootballerSkillView* skill) {
	const SkillStatus* status = skill ? SkillStatus::ofKeeper(statusId) : nullptr;
	return status ? stateOf(shoumenyuan, status->state, skill) : nullptr;
}

ShoumenyuanSkillState* ShoumenyuanSkillStateFactory::getQingzhuState(Shoumenyuan& shoumenyuan) {
	return stateOf(shoumenyuan, "QingzhuShoumenyuanState", nullptr);
}

ShoumenyuanSkillState* ShoumenyuanSkillStateFactory::getJusangState(Shoumenyuan& shoumenyuan) {
	return stateOf(shoumenyuan, "JusangShoumenyuanState", nullptr);
}

// Effects

QiuyuanSkillState* JingongSkillStateFactory::getEffectQiuyuanSkillState(
	Qiuyuan& qiuyuan, const FootballerSkillView* skill) {
	return effectState(qiuyuan, skill, Kind::Attack);
}

QiuyuanSkillState* FangshouSkillStateFactory::getEffectQiuyuanSkillState(
	Qiuyuan& qiuyuan, const FootballerSkillView* skill) {
	return effectState(qiuyuan, skill, Kind::Defence);
}

ShoumenyuanSkillState* ShoumenyuanSkillStateFactory::getEffectShoumenyuanSkillState(
	Shoumenyuan& shoumenyuan, const FootballerSkillView* skill) {
	return effectState(shoumenyuan, skill, Kind::Keeper);
}

bool JingongSkillStateFactory::checkShemenSkill(std::int64_t skillId) {
	const SkillEffect* effect = effectOf(skillId, Kind::Attack);
	return effect && effect->state == "ShemenSkillEffectState";
}

bool JingongSkillStateFactory::checkDaiqiuSkill(std::int64_t skillId) {
	return effectOf(skillId, Kind::Attack) && !checkShemenSkill(skillId);
}

bool JingongSkillStateFactory::checkShunyiSkill(std::int64_t skillId) {
	const SkillEffect* effect = effectOf(skillId, Kind::Attack);
	return effect && effect->state == "ShunyiSkillEffectState";
}

bool FangshouSkillStateFactory::checkFangshouSkill(std::int64_t skillId) {
	return effectOf(skillId, Kind::Defence);
}

bool ShoumenyuanSkillStateFactory::checkPujiuSkill(std::int64_t skillId) {
	return effectOf(skillId, Kind::Keeper);
}

// Flights

bool QiuSkillStateFactory::hasState(std::int64_t skillId) {
	const SkillFlight* flight = SkillFlight::find(skillId);
	return flight && SkillStateClasses<QiuSkillState>::has(flight->state);
}

QiuState* QiuSkillStateFactory::getState(Qiu& qiu, const engine::Vec3& sudu, const engine::Vec3& mudi,
	bool isSheMenSuccess, const FootballerSkillView& skill) {
	const SkillFlight* flight = SkillFlight::find(skill.skillId);
	QiuSkillState* state = flight ? SkillStateClasses<QiuSkillState>::take(flight->state) : nullptr;
	if (!state) return nullptr;
	state->qiu = &qiu;
	state->velocity = sudu;
	state->mudi = mudi;
	state->isShemenSuccess = isSheMenSuccess;
	state->skill = &skill;
	return state;
}

engine::Vec3 QiuSkillStateFactory::getOffset(std::int64_t skillId) {
	const SkillFlight* flight = SkillFlight::find(skillId);
	return flight ? flight->offset : engine::Vec3{};
}

} // namespace zuqiu

#include "game/match/skill/SkillFactories.h"

namespace zuqiu {

// No skill is known yet.

QiuyuanSkillState* ConditionSkillStateFactory::getQiuyuanConditionSkillState(Qiuyuan&, const FootballerSkillView*) {
	return nullptr;
}

ShoumenyuanSkillState* ConditionSkillStateFactory::getShoumenyuanConditionSkillState(
	Shoumenyuan&, const FootballerSkillView*) {
	return nullptr;
}

QiuyuanSkillState* StatusSkillStateFactory::getKongzhijiasuState(Qiuyuan&) {
	return nullptr;
}

QiuyuanSkillState* StatusSkillStateFactory::getQingzhuState(Qiuyuan&) {
	return nullptr;
}

QiuyuanSkillState* StatusSkillStateFactory::getJusangState(Qiuyuan&) {
	return nullptr;
}

QiuyuanSkillState* JingongSkillStateFactory::getEffectQiuyuanSkillState(Qiuyuan&, const FootballerSkillView*) {
	return nullptr;
}

ShoumenyuanSkillState* ShoumenyuanSkillStateFactory::getStatusShoumenyuanSkillState(
	std::int64_t, Shoumenyuan&, const FootballerSkillView*) {
	return nullptr;
}

ShoumenyuanSkillState* ShoumenyuanSkillStateFactory::getQingzhuState(Shoumenyuan&) {
	return nullptr;
}

ShoumenyuanSkillState* ShoumenyuanSkillStateFactory::getJusangState(Shoumenyuan&) {
	return nullptr;
}

bool QiuSkillStateFactory::hasState(std::int64_t) {
	return false;
}

QiuState* QiuSkillStateFactory::getState(
	Qiu&, const engine::Vec3&, const engine::Vec3&, bool, const FootballerSkillView&) {
	return nullptr;
}

engine::Vec3 QiuSkillStateFactory::getOffset(std::int64_t) {
	return {};
}

} // namespace zuqiu

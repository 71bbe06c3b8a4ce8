#pragma once

#include "engine/core/Vector.h"

#include <cstdint>

struct FootballerSkillView;

namespace zuqiu {

class Qiu;
class Qiudui;
class QiuState;
class Qiuyuan;
class QiuyuanSkillState;
class ShifangSkillState;
class Shoumenyuan;
class ShoumenyuanSkillState;

// What play asks of the skills. Each answers none for a skill or an id that it doesn't know, and whoever asks plays on
// without it.

// The watcher that triggers a skill.
struct ConditionSkillStateFactory {
	static QiuyuanSkillState* getQiuyuanConditionSkillState(Qiuyuan& qiuyuan, const FootballerSkillView* skill);
	static ShoumenyuanSkillState* getShoumenyuanConditionSkillState(
		Shoumenyuan& shoumenyuan, const FootballerSkillView* skill);
};

struct StatusSkillStateFactory {
	static QiuyuanSkillState* getKongzhijiasuState(Qiuyuan& qiuyuan); // the sprint
	static QiuyuanSkillState* getQingzhuState(Qiuyuan& qiuyuan);      // celebrates
	static QiuyuanSkillState* getJusangState(Qiuyuan& qiuyuan);       // hangs his head
};

struct JingongSkillStateFactory {
	static QiuyuanSkillState* getEffectQiuyuanSkillState(Qiuyuan& qiuyuan, const FootballerSkillView* skill);
};

struct ShoumenyuanSkillStateFactory {
	static ShoumenyuanSkillState* getStatusShoumenyuanSkillState(
		std::int64_t statusId, Shoumenyuan& shoumenyuan, const FootballerSkillView* skill);
	static ShoumenyuanSkillState* getQingzhuState(Shoumenyuan& shoumenyuan);
	static ShoumenyuanSkillState* getJusangState(Shoumenyuan& shoumenyuan);
};

// How the ball flies after a skill shot.
struct QiuSkillStateFactory {
	static bool hasState(std::int64_t skillId);
	static QiuState* getState(Qiu& qiu, const engine::Vec3& sudu, const engine::Vec3& mudi, bool isSheMenSuccess,
		const FootballerSkillView& skill);
	static engine::Vec3 getOffset(std::int64_t skillId); // from the shooter
};

} // namespace zuqiu

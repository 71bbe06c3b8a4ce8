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

// Where skill states come from: taken from their pools and given their owner, but not yet entered. Each function
// returns null for a skill or an id that it doesn't know; the match then goes on without it.

// The watcher that triggers a skill.
struct ConditionSkillStateFactory {
	static QiuyuanSkillState* getQiuyuanConditionSkillState(Qiuyuan& qiuyuan, const FootballerSkillView* skill);
	static ShoumenyuanSkillState* getShoumenyuanConditionSkillState(
		Shoumenyuan& shoumenyuan, const FootballerSkillView* skill);
};

// What holds a triggered skill until it is released.
struct ShifangSkillStateFactory {
	static ShifangSkillState* getState(Qiudui& qiudui, const FootballerSkillView* skill);
};

// What a skill, or the match itself, leaves on a field player.
struct StatusSkillStateFactory {
	static QiuyuanSkillState* getState(std::int64_t statusId, Qiuyuan& qiuyuan, const FootballerSkillView* skill);
	static QiuyuanSkillState* getKongzhijiasuState(Qiuyuan& qiuyuan); // the sprint
	static QiuyuanSkillState* getShoujiState(Qiuyuan& qiuyuan, const FootballerSkillView* skill);
	static QiuyuanSkillState* getBeiqiujifeiState(Qiuyuan& qiuyuan); // knocked flying by the ball
	static QiuyuanSkillState* getQingzhuState(Qiuyuan& qiuyuan);     // celebrates
	static QiuyuanSkillState* getJusangState(Qiuyuan& qiuyuan);      // hangs his head
};

// How a skill plays, and what kind of skill a number means.
struct JingongSkillStateFactory {
	static QiuyuanSkillState* getEffectQiuyuanSkillState(Qiuyuan& qiuyuan, const FootballerSkillView* skill);
	static bool checkShemenSkill(std::int64_t skillId); // a shot
	static bool checkDaiqiuSkill(std::int64_t skillId); // a dribble
	static bool checkShunyiSkill(std::int64_t skillId); // a dribble in which he vanishes
};
struct FangshouSkillStateFactory {
	static QiuyuanSkillState* getEffectQiuyuanSkillState(Qiuyuan& qiuyuan, const FootballerSkillView* skill);
	static bool checkFangshouSkill(std::int64_t skillId);
};
struct ShoumenyuanSkillStateFactory {
	static ShoumenyuanSkillState* getEffectShoumenyuanSkillState(
		Shoumenyuan& shoumenyuan, const FootballerSkillView* skill);
	static ShoumenyuanSkillState* getStatusShoumenyuanSkillState(
		std::int64_t statusId, Shoumenyuan& shoumenyuan, const FootballerSkillView* skill);
	static ShoumenyuanSkillState* getQingzhuState(Shoumenyuan& shoumenyuan);
	static ShoumenyuanSkillState* getJusangState(Shoumenyuan& shoumenyuan);
	static bool checkPujiuSkill(std::int64_t skillId);
};

// How the ball flies after a skill shot.
struct QiuSkillStateFactory {
	static bool hasState(std::int64_t skillId);
	static QiuState* getState(Qiu& qiu, const engine::Vec3& sudu, const engine::Vec3& mudi, bool isSheMenSuccess,
		const FootballerSkillView& skill);
	static engine::Vec3 getOffset(std::int64_t skillId); // from the shooter
};

} // namespace zuqiu

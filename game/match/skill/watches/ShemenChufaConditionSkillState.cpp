#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/watches/SituationWatch.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

namespace {

// Draws once for each shot on the goalkeeper's goal whether his skill triggers.
class ShemenChufaConditionSkillState
	: public PooledState<ShemenChufaConditionSkillState, ShoumenyuanConditionSkillState> {
public:
	void enter() override {
		isShemen = hasCheck = cd = false;
		time = 0;
	}
	void excute() override;

private:
	void rest();

	bool isShemen = false; // a shot is on its way
	bool hasCheck = false; // and has had its draw
	double time = 0;
	bool cd = false; // resting
};

void ShemenChufaConditionSkillState::excute() {
	if (cd) return rest();
	const Qiu& qiu = *shoumenyuan->qiu;
	if (!isShemen) {
		if (qiu.group == shoumenyuan->group || !qiu.status.sheMenStatus) return;
		isShemen = true;
	}
	if (!qiu.status.sheMenStatus) {
		isShemen = hasCheck = false;
		return;
	}
	if (hasCheck) return;
	hasCheck = true;
	if (!drawTrigger(*skill, *shoumenyuan->qiudui)) return;
	shoumenyuan->qiudui->addSkill(skill, shoumenyuan);
	cd = true;
	time = 0;
}

void ShemenChufaConditionSkillState::rest() {
	if (!shoumenyuan->qiuchang->stop) time += deltaTime;
	if (time <= skill->triggerInterval) return;
	cd = false;
	time = 0;
}

const SkillStateClass<ShoumenyuanSkillState, ShemenChufaConditionSkillState> shot("ShemenChufaConditionSkillState");

} // namespace

} // namespace zuqiu

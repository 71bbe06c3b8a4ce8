#include "game/match/skill/watches/SituationWatch.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

bool drawTrigger(const FootballerSkillView& skill, const Qiudui& qiudui) {
	const float chance = qiudui.yuanfenBuff.currentJinengchufa(float(skill.triggerPercent) / 100);
	return chance > randomBetween(0, 1);
}

void SituationWatch::enter() {
	time = 0;
	cd = false;
}

bool SituationWatch::isHalted() const {
	return qiuyuan->qiuchang->stop;
}

void SituationWatch::excute() {
	if (isHalted()) return;
	time += deltaTime;
	if (cd) {
		if (time > skill->triggerInterval) enter();
	} else if (time > Config::TIME_SKILL_CD) {
		time = 0;
		checkChufaJineng();
	}
}

void SituationWatch::checkChufaJineng() {
	if (!holds() || !drawTrigger(*skill, *qiuyuan->qiudui)) return;
	qiuyuan->qiudui->addSkill(skill, qiuyuan);
	cd = true;
}

} // namespace zuqiu

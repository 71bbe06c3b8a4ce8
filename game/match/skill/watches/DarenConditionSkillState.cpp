#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/watches/SituationWatch.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

namespace {

// Watches for a duel: the player has challenged the same carrier for half a second.
class DarenConditionSkillState : public PooledState<DarenConditionSkillState, QiuyuanConditionSkillState> {
public:
	void enter() override {
		time = 0;
		cd = startSkill = false;
		lastOwner = nullptr;
	}
	void excute() override;

private:
	void checkDuel();

	double time = 0;
	bool cd = false;              // resting
	bool startSkill = false;      // the duel has begun
	Qiuyuan* lastOwner = nullptr; // the carrier of the last frame
};

void DarenConditionSkillState::excute() {
	if (qiuyuan->qiuchang->stop || qiuyuan->buff.jingzhi) return;
	time += deltaTime;
	if (!cd) return checkDuel();
	if (time <= skill->triggerInterval) return;
	cd = startSkill = false;
	time = 0;
}

void DarenConditionSkillState::checkDuel() {
	Qiuyuan* const owner = qiuyuan->qiu->owner;
	if (!lastOwner || owner != lastOwner || owner->group == qiuyuan->group) {
		startSkill = false;
		lastOwner = owner;
		time = 0;
	} else if (!startSkill) {
		startSkill = qiuyuan->buff.duikang;
		time = 0;
	} else if (time > Config::TIME_SKILL_CD) {
		time = 0;
		if (engine::distance(qiuyuan->position(), lastOwner->position()) > qiuyuan->fangshouBanjing) {
			startSkill = false;
		} else if (drawTrigger(*skill, *qiuyuan->qiudui)) {
			qiuyuan->qiudui->addSkill(skill, qiuyuan);
			cd = true;
		}
	}
}

const SkillStateClass<QiuyuanSkillState, DarenConditionSkillState> daren("DarenConditionSkillState");

} // namespace

} // namespace zuqiu

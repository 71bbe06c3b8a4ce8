#include "game/match/skill/SkillStates.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillTables.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void EffectSkillState::enter() {
	const SkillEffect& effect = *SkillEffect::find(skill->skillId);
	material = effect.material;
	texiaoAnimations = effect.animations;
	SkeletonFactory::loadQiuyuanMaterail(material);
}

void EffectSkillState::exit() {
	material.clear();
	texiaoAnimations.clear();
}

void KongzhiStatusSkillState::enter() {
	qiuyuan->clearAllButThisState(this);
}

void KongzhiStatusSkillState::exit() {
	qiuyuan->clearJingongSkillState();
}

// Releases

Qiuyuan* ShifangSkillState::focus() const {
	return qiudui->getFocusQiuyuan();
}

Qiuyuan* ShifangSkillState::rivalFocus() const {
	const Qiuchang& pitch = *qiudui->qiuchang;
	return (qiudui == pitch.leftQiudui.get() ? pitch.rightQiudui : pitch.leftQiudui)->getFocusQiuyuan();
}

static bool isPlaying(const Qiuchang& pitch) {
	return !pitch.stop && !pitch.wait;
}

bool ShifangSkillState::checkJingong() const {
	return isPlaying(*qiudui->qiuchang) && focus() && qiudui->qiu->owner == focus();
}

bool ShifangSkillState::checkFangshou() const {
	const Qiuyuan* const owner = qiudui->qiu->owner;
	return isPlaying(*qiudui->qiuchang) && owner && focus() && owner->group != focus()->group;
}

bool ShifangSkillState::checkShoumen() const {
	const Qiu& qiu = *qiudui->qiu;
	return isPlaying(*qiudui->qiuchang) && qiu.group != qiudui->group && qiu.status.sheMenStatus &&
		!qiu.status.menqianPanding && !qiudui->shoumenyuan->isInLanjieState();
}

} // namespace zuqiu

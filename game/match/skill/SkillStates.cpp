#include "game/match/skill/SkillStates.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/YundongyuanModel.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillModel.h"
#include "game/match/skill/SkillTables.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void SkillState::leave() {
	disuse = true;
	stopListening();
	exit();
	for (const auto& [picture, effect] : std::exchange(shown, {}))
		if (picture) picture->removeSkillModel(effect.get());
}

SkillModel& SkillState::show(const Yundongyuan& player, float zIndex) {
	SkillModel* const effect = SkillModel::generateModel(zIndex);
	player.picture().addSkillModel(effect);
	shown.push_back({&player.picture(), effect});
	return *effect;
}

// Effects

void EffectSkillState::enter() {
	const SkillEffect& effect = *SkillEffect::find(skill->skillId);
	material = effect.material;
	texiaoAnimations = effect.animations;
	SkeletonFactory::loadQiuyuanMaterail(material);
	shout.begin(*qiuyuan, *skill);
	prepare();
}

void EffectSkillState::excute() {
	if (shout.isOver()) return afterShout();
	if (!shout.advance()) return;
	qiuyuan->qiuchang->playSound(SkillEffect::find(skill->skillId)->sound);
	strike();
}

void EffectSkillState::exit() {
	shout.end();
	material.clear();
	texiaoAnimations.clear();
}

void EffectSkillState::finish() {
	goon();
	qiuyuan->removeSkillState(this);
}

void EffectSkillState::giveStatuses(Qiuyuan& target) const {
	for (const std::int64_t statusId : {skill->effectOneId, skill->effectTwoId})
		target.addSkillState(StatusSkillStateFactory::getState(statusId, target, skill));
}

// Control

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

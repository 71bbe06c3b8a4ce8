#include "game/match/skill/SkillStates.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ShuaidaoState.h"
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

engine::Figure& SkillState::show(
	const Yundongyuan& player, float zIndex, const std::string& animation, bool isRepeated) {
	SkillModel* const effect = SkillModel::generateModel(zIndex);
	player.picture().addSkillModel(effect);
	shown.push_back({&player.picture(), effect});
	effect->skeletonAnimation->set(0, animation, isRepeated);
	return *effect->skeletonAnimation;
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
	if (shout.isStuck()) return finish();
	if (shout.advance()) {
		qiuyuan->qiuchang->playSound(SkillEffect::find(skill->skillId)->sound, soundRepeats());
		strike();
	} else if (shout.isOver()) {
		afterShout();
	}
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

Qiuyuan* EffectSkillState::carrier() const {
	return qiuyuan->qiu->owner;
}

std::vector<Qiuyuan*> EffectSkillState::aim(Whom whom) const {
	if (whom == Whom::Carrier) return carrier() ? std::vector{carrier()} : std::vector<Qiuyuan*>{};
	std::vector<Qiuyuan*> found;
	for (Qiuyuan* opponent : *qiuyuan->qiudui->duishou) {
		const float distance = engine::distance(opponent->position(), qiuyuan->position());
		if (whom == Whom::InRange ? distance <= float(skill->effectRange) : opponent->id == qiuyuan->buff.darenId)
			found.push_back(opponent);
	}
	return found;
}

// Statuses

void giveStatuses(const FootballerSkillView& skill, Qiuyuan& target) {
	for (const std::int64_t statusId : {skill.effectOneId, skill.effectTwoId})
		target.addSkillState(StatusSkillStateFactory::getState(statusId, target, &skill));
}

const std::string& StatusSkillState::part(std::size_t index) const {
	return SkillStatus::ofPlayer(statusId)->parts.at(index);
}

bool StatusSkillState::isPlaying() const {
	return !qiuyuan->qiuchang->stop;
}

bool StatusSkillState::hasLasted(double seconds) {
	if (!isPlaying()) return false;
	time += deltaTime;
	return time > seconds;
}

// A player who has fallen meanwhile lies there until he gets up by himself.
void StatusSkillState::letGo() {
	if (!qiuyuan->isIn<ShuaidaoState>()) qiuyuan->buff.jingzhi = false;
}

void KongzhiStatusSkillState::enter() {
	StatusSkillState::enter();
	qiuyuan->clearAllButThisState(this);
	qiuyuan->buff.jingzhi = true;
	qiuyuan->qiudui->removeKongxianQiuyuan(qiuyuan);
}

// Again in every frame: a status that this one has replaced lets go of him a frame later.
void KongzhiStatusSkillState::excute() {
	qiuyuan->buff.jingzhi = true;
}

void KongzhiStatusSkillState::exit() {
	qiuyuan->clearJingongSkillState();
	qiuyuan->qiuyuanModel->pao();
	if (!isBackAtOnce()) return;
	letGo();
	qiuyuan->qiudui->addKongxianQiuyuan(qiuyuan);
}

// Releases

Qiuyuan* ShifangSkillState::focus() const {
	return qiudui->getFocusQiuyuan();
}

Qiuyuan* ShifangSkillState::rivalFocus() const {
	const Qiuchang& pitch = *qiudui->qiuchang;
	return (qiudui == pitch.leftQiudui.get() ? pitch.rightQiudui : pitch.leftQiudui)->getFocusQiuyuan();
}

// Until the kick-off is taken, nobody may rob its taker or waste a shot skill on his pass.
static bool isPlaying(const Qiuchang& pitch) {
	return pitch.kaichang && !pitch.stop && !pitch.wait;
}

// A player who is held still can't use a skill: what holds him could move him away meanwhile.
bool ShifangSkillState::canFocusAct() const {
	return isPlaying(*qiudui->qiuchang) && focus() && !focus()->buff.jingzhi;
}

bool ShifangSkillState::checkJingong() const {
	return canFocusAct() && qiudui->qiu->owner == focus();
}

bool ShifangSkillState::checkFangshou() const {
	const Qiuyuan* const owner = qiudui->qiu->owner;
	return canFocusAct() && owner && owner->group != focus()->group;
}

bool ShifangSkillState::checkShoumen() const {
	const Qiu& qiu = *qiudui->qiu;
	return isPlaying(*qiudui->qiuchang) && qiu.group != qiudui->group && qiu.status.sheMenStatus &&
		!qiu.status.menqianPanding && !qiudui->shoumenyuan->isInLanjieState();
}

} // namespace zuqiu

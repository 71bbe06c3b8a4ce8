#include "game/match/skill/SkillButton.h"

#include "engine/widgets/Motion.h"
#include "game/app/services/MusicManager.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/YundongyuanModel.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/team/Qiudui.h"

#include <utility>

namespace zuqiu {

// A match that nobody watches has a button without a layout: it holds and releases skills all the same.
void SkillButton::onStart() {
	if (skillAnimation) {
		skillAnimation->order = 1;
		skillAnimation->end.add({this, &SkillButton::animationEnded});
	}
	refresh();
}

void SkillButton::onDestroy() {
	if (lastState) lastState->recycle();
	if (currentState) currentState->recycle();
}

void SkillButton::refresh() {
	if (!imageSprite) return;
	const FootballerSkillView* skill = currentState ? currentState->skill : nullptr;
	skillAnimation->setActive(skill);
	imageSprite->setActive(!skill);
	if (!skill) {
		imageSprite->setSprite("");
		nameLabel->setText("");
		levelLabel->setText("");
		return;
	}
	const std::string icon = YundongyuanModel::generateSkillSkin(skill->id);
	imageSprite->setSprite(icon);
	nameLabel->setText(CachObject::localized(skill->name));
	levelLabel->setText("lv" + std::to_string(skill->level));
	SkeletonFactory::initSkillSkin(icon);
	skillAnimation->setSkin(icon);
	skillAnimation->queue(0, "jinengtubiao_1_1_2", false);
}

void SkillButton::animationEnded() {
	imageSprite->setActive(true);
	skillAnimation->setActive(false);
}

void SkillButton::excute() {
	if (!imageSprite) return;
	constexpr float dark = 0.5f;
	const bool isReady = checkSkillEnable();
	imageSprite->color = skillAnimation->color = isReady ? engine::Color{} : engine::Color{dark, dark, dark};
	readyRim->setActive(isReady);
}

bool SkillButton::checkSkillEnable() const {
	return currentState && currentState->check();
}

bool SkillButton::checkTuoguanSkillEnable() const {
	return canAutoTrigger && checkSkillEnable();
}

// The state that leaves may still be running: it returns to its pool only at the next change.
void SkillButton::changeSkill(const FootballerSkillView* skill) {
	if (lastState) std::exchange(lastState, nullptr)->recycle();
	if (currentState) {
		currentState->exit();
		lastState = std::exchange(currentState, nullptr);
	}
	currentState = ShifangSkillStateFactory::getState(qiuchang->myQiudui(), skill);
	if (currentState) {
		currentState->enter();
		start("tuoguan", refreshTuoguan());
	}
	refresh();
}

engine::Routine SkillButton::refreshTuoguan() {
	canAutoTrigger = false;
	co_await engine::seconds(0.5);
	canAutoTrigger = true;
}

// The user's finger

void SkillButton::pressed() {
	if (checkSkillEnable()) imageSprite->node().setScale(0.9f);
}

void SkillButton::released() {
	imageSprite->node().setScale(1);
}

void SkillButton::OnClick() {
	if (!qiuchang->tuoguan && !inDrag && checkSkillEnable()) triggerSkill();
}

// Bonds may empty the slot on hearing of the release; the skill acts all the same.
void SkillButton::triggerSkill() {
	ShifangSkillState* const state = currentState;
	Qiudui& mine = qiuchang->myQiudui();
	mine.yuanfenExcute(MainType::WhenUseSkill, {.skill = state->skill});
	qiuchang->opponentQiudui().yuanfenExcute(MainType::WhenDuishouUseSkill, {.skill = state->skill});
	state->excute();
	mine.removeSkill(index);
	MusicManager::Instance().playQiuchangEffect("sound_shiyongjineng", false);
}

void SkillButton::dragStarted() {
	if (!qiuchang->tuoguan && !inDrag && currentState) inDrag = true;
}

void SkillButton::dragged(const engine::Pointer& pointer) {
	if (!inDrag) return;
	engine::Node& icon = imageSprite->node();
	icon.setPosition(icon.position() + engine::Vec3(pointer.movement));
}

void SkillButton::dragEnded() {
	if (!inDrag) return;
	constexpr float thrownAway = 50, springStrength = 20;
	engine::Node& icon = imageSprite->node();
	if (icon.position().y > thrownAway) qiuchang->myQiudui().removeSkill(index);
	engine::Spring::begin(icon, {}, springStrength, {this, &SkillButton::sprungBack});
}

void SkillButton::sprungBack() {
	inDrag = false;
}

} // namespace zuqiu

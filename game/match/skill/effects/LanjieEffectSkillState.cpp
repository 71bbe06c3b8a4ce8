#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/DingQiuState.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SkillTables.h"

namespace zuqiu {

namespace {

// The goalkeeper's intercept: he waits at his place, shouts once the shot is near, and parries even a sure goal.
class LanjieEffectSkillState : public PooledState<LanjieEffectSkillState, ShoumenyuanEffectSkillState> {
public:
	bool isIntercept() const override { return true; }
	void enter() override;
	void excute() override;
	void exit() override;

private:
	enum class Phase : std::uint8_t { Waiting, Shouting, Opening, Guarding, Parrying };
	// How far from the centre spot the shot is when he begins to shout, and when he parries.
	static constexpr float nearBy = 412, within = 482;

	void animationStep(engine::Figure& figure, int trackIndex) override;
	void openUp();
	void parry();

	Phase phase = Phase::Waiting;
	const SkillEffect* look = nullptr;
	Shout shout;
	Ref<engine::Figure> effect;
};

void LanjieEffectSkillState::enter() {
	phase = Phase::Waiting;
	look = SkillEffect::find(skill->skillId);
	SkeletonFactory::loadQiuyuanMaterail(look->material);
	shoumenyuan->buff.jingzhi = true;
	shoumenyuan->setPosition(shoumenyuan->initPosition);
	shoumenyuan->clearStatusSkillState();
	for (const std::int64_t statusId : {skill->effectOneId, skill->effectTwoId})
		shoumenyuan->addSkillState(
			ShoumenyuanSkillStateFactory::getStatusShoumenyuanSkillState(statusId, *shoumenyuan, skill));
	shoumenyuan->changeState(generateState<DingQiuState>(*shoumenyuan));
}

void LanjieEffectSkillState::excute() {
	const Qiu& qiu = *shoumenyuan->qiu;
	const bool isShotOver = !qiu.status.sheMenStatus || qiu.status.menqianPanding;
	const bool hasShouted = shout.advance();
	if ((isShotOver && phase != Phase::Parrying) || shout.isStuck()) return shoumenyuan->removeSkillState(this);
	if (phase == Phase::Waiting && qiu.isBeyond(nearBy)) {
		phase = Phase::Shouting;
		shout.begin(*shoumenyuan, *skill);
	} else if (phase == Phase::Shouting && hasShouted) {
		openUp();
	} else if (phase == Phase::Guarding && qiu.isBeyond(within)) {
		parry();
	}
}

void LanjieEffectSkillState::openUp() {
	phase = Phase::Opening;
	shoumenyuan->shoumenyuanModel->skeletonAnimation->set(0, look->animations[0], false);
	effect = &show(*shoumenyuan, 1, look->animations[1], false);
	effect->queue(0, look->animations[2], true);
	// In front of him, where the shot will arrive.
	effect->node().setPosition({100, shoumenyuan->qiu->targetPosition().y});
	listenTo(*effect);
	shoumenyuan->qiuchang->playSound(look->sound);
}

void LanjieEffectSkillState::parry() {
	phase = Phase::Parrying;
	effect->set(1, look->animations[3], false);
	shoumenyuan->pandingQiu();
	shoumenyuan->tanQiu();
}

void LanjieEffectSkillState::animationStep(engine::Figure&, int trackIndex) {
	if (trackIndex == 1) return shoumenyuan->removeSkillState(this);
	phase = Phase::Guarding;
	shout.goon();
}

void LanjieEffectSkillState::exit() {
	shout.end();
	shoumenyuan->buff.jingzhi = false;
	engine::Figure& body = *shoumenyuan->shoumenyuanModel->skeletonAnimation;
	body.set(0, "run", true);
	body.queue(1, "Standing", false);
}

const SkillStateClass<ShoumenyuanSkillState, LanjieEffectSkillState> intercept("LanjieEffectSkillState");

} // namespace

} // namespace zuqiu

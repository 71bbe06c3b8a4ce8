#include "game/data/squad/FootballerSkillView.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"

#include <cmath>
#include <numbers>

// Statuses that take control of a player where he stands.

namespace zuqiu {

namespace {

// Holds a pose, with an effect around him, for as long as the skill says.
class Posed : public KongzhiStatusSkillState {
public:
	void enter() override {
		KongzhiStatusSkillState::enter();
		qiuyuan->qiuyuanModel->skeletonAnimation->set(0, part(1), true);
		show(*qiuyuan, 1, part(2), true);
	}
	void excute() override {
		KongzhiStatusSkillState::excute();
		if (hasLasted(skill->effectDuration)) qiuyuan->removeSkillState(this);
	}
};
class XuanyunState : public PooledState<XuanyunState, Posed> {};   // stunned
class BingdongState : public PooledState<BingdongState, Posed> {}; // frozen
class ShimingState : public PooledState<ShimingState, Posed> {     // blinded
	bool isBackAtOnce() const override { return false; }
};

// Lies on the ground.
class DiedaoState : public PooledState<DiedaoState, KongzhiStatusSkillState> {
public:
	void enter() override {
		KongzhiStatusSkillState::enter();
		qiuyuan->qiuyuanModel->skeletonAnimation->set(0, part(0), false);
	}
	void excute() override {
		KongzhiStatusSkillState::excute();
		if (hasLasted(skill->effectDuration)) qiuyuan->removeSkillState(this);
	}
};

// Is whirled around, then lies on the ground.
class XuanzhuandiedaoState : public PooledState<XuanzhuandiedaoState, KongzhiStatusSkillState> {
public:
	void enter() override {
		KongzhiStatusSkillState::enter();
		hasCountdown = false;
		qiuyuan->qiuyuanModel->skeletonAnimation->set(0, part(1), false);
		effect = &show(*qiuyuan, 1, part(3), false);
		listenTo(*effect);
	}
	void excute() override {
		KongzhiStatusSkillState::excute();
		if (hasCountdown && hasLasted(skill->effectDuration)) qiuyuan->removeSkillState(this);
	}

private:
	void animationStep(engine::Figure&, int trackIndex) override {
		if (trackIndex != 0) return;
		hasCountdown = true;
		engine::Figure& body = *qiuyuan->qiuyuanModel->skeletonAnimation;
		body.set(0, part(2), false);
		body.queue(0, "Standing", true); // until he is let go
		effect->set(1, part(4), false);
	}

	bool hasCountdown = false;
	Ref<engine::Figure> effect;
};

// Wanders about, a few steps this way and a few that way.
class HunluanState : public PooledState<HunluanState, KongzhiStatusSkillState> {
public:
	void enter() override {
		KongzhiStatusSkillState::enter();
		mudi = nextMudi();
		qiuyuan->qiuyuanModel->skeletonAnimation->set(0, "run", true);
		qiuyuan->qiuyuanModel->hideMarker();
		show(*qiuyuan, 1, part(1), true);
	}
	void excute() override {
		KongzhiStatusSkillState::excute();
		if (hasLasted(skill->effectDuration)) return qiuyuan->removeSkillState(this);
		if (isPlaying()) luanPao();
	}

private:
	bool isBackAtOnce() const override { return false; }

	Vec3 nextMudi() const {
		constexpr float step = 20;
		const float angle = randomBetween(0, 2 * std::numbers::pi_v<float>);
		const Vec3 way{step * std::cos(angle), step * std::sin(angle)};
		qiuyuan->fangxiang = way;
		return qiuyuan->position() + way;
	}
	void luanPao() {
		if (engine::distance(qiuyuan->position(), mudi) <= 1) {
			mudi = nextMudi();
			return;
		}
		qiuyuan->buff.jingzhi = false; // a player who is held still has no speed
		qiuyuan->stepTowards(mudi);
		qiuyuan->buff.jingzhi = true;
	}

	Vec3 mudi;
};

// Reels from a blow. The skill's own statuses follow.
class ShoujiState : public PooledState<ShoujiState, KongzhiStatusSkillState> {
public:
	void enter() override {
		KongzhiStatusSkillState::enter();
		engine::Figure& body = *qiuyuan->qiuyuanModel->skeletonAnimation;
		listenTo(body);
		body.queue(2, "ren_shouji_1_1_1", false);
	}

private:
	void animationStep(engine::Figure&, int trackIndex) override {
		if (trackIndex != 2) return;
		qiuyuan->removeSkillState(this);
		giveStatuses(*skill, *qiuyuan);
	}
};

template <class State>
using Status = SkillStateClass<QiuyuanSkillState, State>;
const Status<XuanyunState> stunned("XuanyunState");
const Status<BingdongState> frozen("BingdongState");
const Status<ShimingState> blinded("ShimingState");
const Status<DiedaoState> fallen("DiedaoState");
const Status<XuanzhuandiedaoState> whirled("XuanzhuandiedaoState");
const Status<HunluanState> confused("HunluanState");
const Status<ShoujiState> hit("ShoujiState");

} // namespace

} // namespace zuqiu

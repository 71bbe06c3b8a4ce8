#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/team/Qiudui.h"

// Statuses that throw a player across the pitch. He flies on even while a skill halts play.

namespace zuqiu {

namespace {

// The place `distance` farther away from `source`. If he stands right on it there is no direction: he stays.
Vec3 awayFrom(const Vec3& source, const Qiuyuan& player, float distance) {
	return player.position() + (player.position() - source).normalized() * distance;
}

// Skills knock a player away from whoever has the ball.
Vec3 awayFromCarrier(const Qiuyuan& player, float distance) {
	const Qiuyuan* const carrier = player.qiu->owner;
	return carrier ? awayFrom(carrier->position(), player, distance) : player.position();
}

// Whether he has arrived; else he flies on for one frame.
bool hasLanded(Qiuyuan& player, const Vec3& mudi, float speed) {
	if (engine::distance(player.position(), mudi) < 1) return true;
	player.setPosition(engine::moveTowards(player.position(), mudi, speed * MatchObject::deltaTime));
	return false;
}

// Flies through the air and then lies there for a while.
class Thrown : public KongzhiStatusSkillState {
protected:
	void fly(const Vec3& to, float unitsPerSecond, double secondsOnGround) {
		mudi = to;
		speed = unitsPerSecond;
		rest = secondsOnGround;
		qiuyuan->qiuyuanModel->skeletonAnimation->set(0, "ren_beijifei_2_1_1", false);
		show(*qiuyuan, 1, "texiao_beijifei_2_1_1", false);
	}

public:
	void excute() override {
		KongzhiStatusSkillState::excute();
		if (hasLanded(*qiuyuan, mudi, speed) && hasLasted(rest)) qiuyuan->removeSkillState(this);
	}

private:
	Vec3 mudi;
	float speed = 0;
	double rest = 0;
};

class JifeiState : public PooledState<JifeiState, Thrown> {
public:
	void enter() override {
		KongzhiStatusSkillState::enter();
		const auto range = float(skill->effectRange);
		fly(awayFromCarrier(*qiuyuan, range), range, skill->effectDuration);
	}
};

// Thrown by the ball of a special shot that passes close by.
class BeiqiujifeiState : public PooledState<BeiqiujifeiState, Thrown> {
public:
	void enter() override {
		KongzhiStatusSkillState::enter();
		qiuyuan->buff.beiqiuJifei = true;
		qiuyuan->qiuchang->playSound("sound_shemenjifei");
		constexpr float jifeiJuli = 60;
		constexpr double jifeiTime = 2;
		fly(awayFrom(qiuyuan->qiu->position(), *qiuyuan, jifeiJuli), jifeiJuli, jifeiTime);
	}
	void exit() override {
		KongzhiStatusSkillState::exit();
		qiuyuan->buff.beiqiuJifei = false;
		qiuyuan->qiuyuanModel->skeletonAnimation->queue(1, "Standing", false);
	}
	void settle() override {
		KongzhiStatusSkillState::settle();
		qiuyuan->qiudui->addKongxianQiuyuan(qiuyuan);
	}

private:
	bool isBackAtOnce() const override { return false; }
};

// Is pushed back. Whatever else skills do to him goes on.
class JituiState : public PooledState<JituiState, ChixuStatusSkillState> {
public:
	void enter() override {
		mudi = awayFromCarrier(*qiuyuan, float(skill->effectRange));
		qiuyuan->buff.jingzhi = true;
		qiuyuan->qiuyuanModel->skeletonAnimation->queue(2, part(0), false);
	}
	void excute() override {
		qiuyuan->buff.jingzhi = true;
		if (hasLanded(*qiuyuan, mudi, float(skill->effectRange) * 1.5f)) qiuyuan->removeSkillState(this);
	}
	void settle() override { letGo(); }

private:
	Vec3 mudi;
};

const SkillStateClass<QiuyuanSkillState, JifeiState> knocked("JifeiState");
const SkillStateClass<QiuyuanSkillState, BeiqiujifeiState> knockedByBall("BeiqiujifeiState");
const SkillStateClass<QiuyuanSkillState, JituiState> pushed("JituiState");

} // namespace

} // namespace zuqiu

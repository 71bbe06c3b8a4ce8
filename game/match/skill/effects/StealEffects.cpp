#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"

// Skills that take the ball from whoever has it, or knock it loose. Play stays halted until then: only the player
// moves.

namespace zuqiu {

namespace {

class StealEffect : public EffectSkillState {
protected:
	engine::Figure& body() const { return *qiuyuan->qiuyuanModel->skeletonAnimation; }

	// Runs for one frame; true once he is within `near` units.
	bool runsTo(const Vec3& place, float speed, float near) {
		if (engine::distance(qiuyuan->position(), place) < near) return true;
		qiuyuan->setPosition(engine::moveTowards(qiuyuan->position(), place, speed * deltaTime));
		return false;
	}

	// Takes the ball and calls `robbed` for whoever had it, if anybody. Winning it ends everything that the player did
	// as a defender, this effect included.
	void takeBall(void (*robbed)(const FootballerSkillView& skill, Qiuyuan& victim)) {
		const FootballerSkillView& its = *skill;
		Qiuyuan& thief = *qiuyuan;
		Qiuyuan* const victim = carrier();
		if (victim) victim->diuQiu();
		thief.huodeQiu();
		if (victim) robbed(its, *victim);
		finish();
	}

	// Stops the ball first: a pass would otherwise go on to its receiver.
	void stopAndTakeBall(void (*robbed)(const FootballerSkillView& skill, Qiuyuan& victim)) {
		qiuyuan->qiu->tingzhi();
		takeBall(robbed);
	}

	// The ball rolls free.
	void knockLoose() {
		Qiuyuan* const victim = carrier();
		qiuyuan->qiu->free();
		if (victim) giveStatuses(*skill, *victim);
		finish();
	}
};

// A shoulder charge: he rushes up to the carrier and pushes him off the ball.
class ZhuangjiSkillEffectState : public PooledState<ZhuangjiSkillEffectState, StealEffect> {
	void strike() override {
		listenTo(body());
		body().queue(2, texiaoAnimations[0], false);
	}
	void animationStep(engine::Figure&, int trackIndex) override {
		if (trackIndex == 2) rush();
		if (trackIndex == 3) {
			body().queue(4, texiaoAnimations[2], false);
			takeBall(giveStatuses);
		}
	}
	void rush() {
		const Qiuyuan* const target = carrier();
		if (!target) return finish();
		constexpr float gap = 10;
		const float way = engine::distance(qiuyuan->position(), target->position());
		qiuyuan->setPosition(engine::moveTowards(qiuyuan->position(), target->position(), way > gap ? way - gap : way));
		body().queue(3, texiaoAnimations[1], false);
		show(*qiuyuan, 1, texiaoAnimations[3], false);
	}
};

// Runs right through the carrier.
class ZhuangyunSkillEffectState : public PooledState<ZhuangyunSkillEffectState, StealEffect> {
	void prepare() override {
		startMove = false;
		const Qiuyuan* const target = carrier();
		const Vec3 way = target ? target->position() - qiuyuan->position() : Vec3{};
		constexpr float beyond = 50;
		constexpr float perSecond = 1.5f; // times the whole way
		mudi = qiuyuan->position() + way.normalized() * (way.length() + beyond);
		speed = (way.length() + beyond) * perSecond;
	}
	void strike() override {
		listenTo(body());
		body().queue(2, texiaoAnimations[0], false);
	}
	void afterShout() override {
		if (startMove) runsTo(mudi, speed, 5);
	}
	void animationStep(engine::Figure&, int trackIndex) override {
		if (trackIndex == 2) {
			body().queue(3, texiaoAnimations[1], false);
			show(*qiuyuan, 1, texiaoAnimations[3], false).order = -4;
			startMove = true;
		} else if (trackIndex == 3) {
			body().queue(4, texiaoAnimations[2], false);
			knockLoose();
		}
	}

	bool startMove = false;
	Vec3 mudi;
	float speed = 0;
};

constexpr float creeping = 100; // units per second, while nobody else moves

// Slides to the ball, fast enough to be there within a second. The victim first reels from the blow; the skill's
// statuses follow.
class QiangduanEffectSkillState : public PooledState<QiangduanEffectSkillState, StealEffect> {
	void prepare() override { startMove = false; }
	void strike() override {
		body().queue(2, texiaoAnimations[0], false);
		effect = &show(*qiuyuan, 1, texiaoAnimations[2], false);
		listenTo(*effect);
	}
	void animationStep(engine::Figure&, int) override {
		stopListening();
		effect->set(1, texiaoAnimations[3], true);
		startMove = true;
		speed = std::max(creeping, engine::distance(qiuyuan->position(), qiuyuan->qiu->position()));
	}
	void afterShout() override {
		if (!startMove || !runsTo(qiuyuan->qiu->position(), speed, 10)) return;
		stopAndTakeBall([](const FootballerSkillView& skill, Qiuyuan& victim) {
			victim.addSkillState(StatusSkillStateFactory::getShoujiState(victim, &skill));
		});
	}

	bool startMove = false;
	float speed = 0;
	Ref<engine::Figure> effect;
};

// Vanishes, appears in front of the carrier and slips away with the ball.
class ShunyiDuanqiuSkillEffectState : public PooledState<ShunyiDuanqiuSkillEffectState, StealEffect> {
	void prepare() override {
		startMove = false;
		const Vec3& place = qiuyuan->position();
		const Vec3 way = qiuyuan->qiu->position() - place;
		mudi1 = place + way.normalized() * (way.length() - 10) - offset;
		mudi2 = place + way.normalized() * (way.length() + 20) - offset;
	}
	void strike() override {
		body().set(0, texiaoAnimations[0], false);
		effect = &show(*qiuyuan, 1, texiaoAnimations[3], false);
		listenTo(*effect);
	}
	void animationStep(engine::Figure&, int trackIndex) override {
		if (trackIndex == 0) {
			qiuyuan->setPosition(mudi1);
			body().set(0, texiaoAnimations[1], false);
			effect->set(1, texiaoAnimations[4], false);
		} else {
			body().set(0, texiaoAnimations[2], false);
			startMove = true;
		}
	}
	void afterShout() override {
		if (!startMove) return;
		if (runsTo(mudi2, creeping, 10)) return stopAndTakeBall(giveStatuses);
		Qiu& qiu = *qiuyuan->qiu;
		qiu.setPosition(engine::moveTowards(qiu.position(), mudi2 + offset, creeping * deltaTime));
	}

	static inline const Vec3 offset{0, 10}; // how much nearer to the camera than the ball he stays
	bool startMove = false;
	Vec3 mudi1, mudi2; // where he appears; where he runs with the ball
	Ref<engine::Figure> effect;
};

// A blade of wind that flies across the pitch.
class DaoqiEffectSkillState : public PooledState<DaoqiEffectSkillState, StealEffect> {
	// The blade flies in the space of his picture, which is mirrored if he has to turn round to the carrier now.
	void prepare() override {
		startMove = false;
		targetP = {};
		const Qiuyuan* const target = carrier();
		if (!target) return;
		const Vec3 place = qiuyuan->picture().model->toLocal(target->picture().model->worldPosition());
		const Vec3 way = target->position() - qiuyuan->position();
		targetP = {way.x * qiuyuan->fangxiang.x < 0 ? -place.x : place.x, place.y};
		qiuyuan->fangxiang = way;
	}
	void strike() override {
		body().set(0, texiaoAnimations[0], false);
		blade = &show(*qiuyuan, 1, texiaoAnimations[1], false);
		listenTo(*blade);
	}
	void animationStep(engine::Figure&, int) override {
		stopListening();
		blade->set(1, texiaoAnimations[2], true);
		startMove = true;
	}
	void afterShout() override {
		if (!startMove) return;
		constexpr float speed = 500;
		engine::Node& place = blade->node();
		if (engine::distance(place.position(), targetP) < 5) return knockLoose();
		place.setPosition(engine::moveTowards(place.position(), targetP, speed * deltaTime));
	}
	void exit() override {
		StealEffect::exit();
		qiuyuan->qiuyuanModel->pao();
	}

	bool startMove = false;
	Vec3 targetP;
	Ref<engine::Figure> blade;
};

template <class State>
using Effect = SkillStateClass<QiuyuanSkillState, State>;
const Effect<ZhuangjiSkillEffectState> charge("ZhuangjiSkillEffectState");
const Effect<ZhuangyunSkillEffectState> runThrough("ZhuangyunSkillEffectState");
const Effect<QiangduanEffectSkillState> slide("QiangduanEffectSkillState");
const Effect<ShunyiDuanqiuSkillEffectState> slip("ShunyiDuanqiuSkillEffectState");
const Effect<DaoqiEffectSkillState> blade("DaoqiEffectSkillState");

} // namespace

} // namespace zuqiu

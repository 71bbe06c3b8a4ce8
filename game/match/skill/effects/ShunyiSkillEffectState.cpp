#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/ball/QiuModel.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SpeedChange.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

namespace {

// Vanishes with the ball and appears nearer to the goal.
class ShunyiSkillEffectState : public PooledState<ShunyiSkillEffectState, EffectSkillState> {
	void prepare() override { speed.begin(*qiuyuan, skill->additionPercent); }

	void strike() override {
		qiuyuan->face(goal());
		qiuyuan->qiu->tingzhi();
		showBall(false);
		body().set(0, texiaoAnimations[0], false);
		effect = &show(*qiuyuan, 1, texiaoAnimations[2], false);
		listenTo(*effect);
	}

	void animationStep(engine::Figure&, int trackIndex) override {
		if (trackIndex != 0) return finish();
		qiuyuan->setPosition(engine::moveTowards(qiuyuan->position(), goal(), float(skill->effectRange)));
		qiuyuan->qiu->setPosition(qiuyuan->position());
		body().set(1, texiaoAnimations[1], false);
		effect->set(1, texiaoAnimations[3], false);
	}

	void exit() override {
		EffectSkillState::exit();
		speed.end();
		showBall(true);
		qiuyuan->qiuyuanModel->pao();
	}

	void showBall(bool shown) {
		qiuyuan->qiu->qiuModel->showBall(shown);
		qiuyuan->qiu->qiuyingModel->setActive(shown);
	}
	const Vec3& goal() const { return qiuyuan->qiudui->jingongQiumen->position(); }
	engine::Figure& body() const { return *qiuyuan->qiuyuanModel->skeletonAnimation; }

	SpeedChange speed;
	Ref<engine::Figure> effect;
};

const SkillStateClass<QiuyuanSkillState, ShunyiSkillEffectState> teleport("ShunyiSkillEffectState");

} // namespace

} // namespace zuqiu

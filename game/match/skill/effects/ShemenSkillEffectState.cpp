#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

namespace {

// Charges a special shot. The ball waits for it, and flies when he has kicked.
class ShemenSkillEffectState : public PooledState<ShemenSkillEffectState, EffectSkillState> {
	void prepare() override {
		qiuyuan->buff.clearBuff();
		qiuyuan->buff.jingzhi = true;
		qiuyuan->qiu->status.xuliStatus = true;
		qiuyuan->clearAllButThisState(this);
		if (!qiuyuan->qiudui->yuanfenBuff.isShemenJinengShixiao()) giveStatuses(*skill, *qiuyuan);
	}

	void strike() override {
		listenTo(body());
		body().queue(charging, texiaoAnimations[0], false);
		for (const auto& [index, zIndex] : {std::pair{2, 1.f}, {3, -1.f}}) // in front of him, behind him
			if (const std::string& animation = texiaoAnimations[std::size_t(index)]; !animation.empty())
				show(*qiuyuan, zIndex, animation, false);
	}

	// Losing the ball ends everything that he did as its carrier, this effect included.
	void animationStep(engine::Figure&, int trackIndex) override {
		if (trackIndex != charging) return;
		body().queue(5, texiaoAnimations[1], false);
		goon();
		Qiu& qiu = *qiuyuan->qiu;
		qiu.status.sheMenStatus = true;
		qiu.status.xuliStatus = false;
		qiu.free();
		finish();
	}

	void exit() override {
		EffectSkillState::exit();
		qiuyuan->buff.jingzhi = false;
		qiuyuan->qiu->status.xuliStatus = false; // even if he never kicked, the ball waits no longer
	}

	static constexpr int charging = 4; // the track
	engine::Figure& body() const { return *qiuyuan->qiuyuanModel->skeletonAnimation; }
};

const SkillStateClass<QiuyuanSkillState, ShemenSkillEffectState> shot("ShemenSkillEffectState");

} // namespace

} // namespace zuqiu

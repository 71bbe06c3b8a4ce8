#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"

// What players feel after a goal. It lasts until play goes on.

namespace zuqiu {

namespace {

struct Feeling {
	const char* body;
	bool isRepeated;
	const char* around;
};
constexpr Feeling joy{"ren_qingzhu_1_1_1", true, "texiao_qingzhu_1_1_1"};
constexpr Feeling grief{"ren_jusang_1_1_1", false, "texiao_jusang_1_1_1"};

template <const Feeling& feeling>
class PlayerFeeling : public ChixuStatusSkillState {
public:
	void enter() override {
		qiuyuan->qiuyuanModel->skeletonAnimation->set(0, feeling.body, feeling.isRepeated);
		show(*qiuyuan, 1, feeling.around, true);
	}
	void exit() override {
		qiuyuan->qiuyuanModel->pao();
		if (&feeling == &grief) qiuyuan->qiuyuanModel->skeletonAnimation->queue(1, "Standing", false);
	}
};

template <const Feeling& feeling>
class KeeperFeeling : public ShoumenyuanStatusSkillState {
public:
	void enter() override {
		shoumenyuan->shoumenyuanModel->resetFangxiang();
		shoumenyuan->shoumenyuanModel->skeletonAnimation->set(0, feeling.body, feeling.isRepeated);
		show(*shoumenyuan, 1, feeling.around, true);
	}
	void exit() override {
		shoumenyuan->shoumenyuanModel->dingQiu();
		shoumenyuan->shoumenyuanModel->skeletonAnimation->queue(1, "Standing", false);
	}
};

class QingzhuState : public PooledState<QingzhuState, PlayerFeeling<joy>> {};
class JusangState : public PooledState<JusangState, PlayerFeeling<grief>> {};
class QingzhuShoumenyuanState : public PooledState<QingzhuShoumenyuanState, KeeperFeeling<joy>> {};
class JusangShoumenyuanState : public PooledState<JusangShoumenyuanState, KeeperFeeling<grief>> {};

const SkillStateClass<QiuyuanSkillState, QingzhuState> playersJoy("QingzhuState");
const SkillStateClass<QiuyuanSkillState, JusangState> playersGrief("JusangState");
const SkillStateClass<ShoumenyuanSkillState, QingzhuShoumenyuanState> keepersJoy("QingzhuShoumenyuanState");
const SkillStateClass<ShoumenyuanSkillState, JusangShoumenyuanState> keepersGrief("JusangShoumenyuanState");

} // namespace

} // namespace zuqiu

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/team/Qiudui.h"

#include <cmath>

namespace zuqiu {

namespace {

// The sprint that the user orders: fast, but costly in energy.
class KongzhiJiasuState : public PooledState<KongzhiJiasuState, ChixuStatusSkillState> {
public:
	bool isSprint() const override { return true; }
	void enter() override;
	void excute() override;
	void exit() override { qiuyuan->buff.kongzhiJiasu = false; }

private:
	Ref<engine::Figure> streaks;
};

void KongzhiJiasuState::enter() {
	constexpr float behind = -0.5f;
	qiuyuan->buff.kongzhiJiasu = true;
	streaks = &show(*qiuyuan, behind, "texiao_jiasu_1_1_1", true);
	streaks->setActive(!qiuyuan->qiuyuanModel->stands());
}

void KongzhiJiasuState::excute() {
	streaks->setActive(!qiuyuan->qiuyuanModel->stands());
	if (qiuyuan->qiuchang->stop) return;
	Qiudui& team = *qiuyuan->qiudui;
	if (team.getFocusQiuyuan() != qiuyuan || qiuyuan->buff.jingzhi) return qiuyuan->controlJiasu(false);
	const bool hasBall = qiuyuan->qiu->owner == qiuyuan;
	if (team.secondWindLeft == 0) team.addNuqi((hasBall ? Config::NUQI_JIASU_DAIQIU : Config::NUQI_JIASU) * deltaTime);
	const float perSecond =
		Config::NENGLIANG_JIASU_XIAOHAO_1 * std::log(qiuyuan->currentTili() / Config::NENGLIANG_JIASU_XIAOHAO_2) +
		Config::NENGLIANG_JIASU_XIAOHAO_3;
	if (!qiuyuan->xiaohao(deltaTime * perSecond, team.yuanfenBuff.currentJiasuXiaohao(), true, nullptr))
		return team.yuanfenExcute(MainType::WhenJiasu);
	qiuyuan->controlJiasu(false);
	if (hasBall) team.yuanfenExcute(MainType::WhenMeinengliang);
}

const SkillStateClass<QiuyuanSkillState, KongzhiJiasuState> sprint("KongzhiJiasuState");

} // namespace

} // namespace zuqiu

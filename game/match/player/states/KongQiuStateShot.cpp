#include "game/match/player/states/KongQiuState.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/PuQiuState.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>

namespace zuqiu {

// Whether the shot scores is drawn here; ball and goalkeeper then play it out.
void KongQiuState::sheMen() {
	Qiudui& team = *qiuyuan->qiudui;
	Qiu& qiu = *qiuyuan->qiu;
	team.yuanfenExcute(MainType::WhenShemen, {.qiuyuan = qiuyuan});
	team.yuanfenBuff.flag_1045 = true;

	const FootballerSkillView* skill = qiuyuan->buff.chufaShemenSkill;
	if (skill && !QiuSkillStateFactory::hasState(skill->skillId)) skill = nullptr; // no flight: a plain shot
	if (skill) {
		qiuyuan->addSkillState(JingongSkillStateFactory::getEffectQiuyuanSkillState(*qiuyuan, skill));
		qiu.shengGao(QiuSkillStateFactory::getOffset(skill->skillId));
	} else {
		qiuyuan->qiuyuanModel->tiQiu();
	}

	Shoumenyuan& keeper = *qiuyuan->qiuchang->qiudui(1 - qiuyuan->group).shoumenyuan;
	const bool success = drawSheMenSuccess(keeper);
	keeper.changeState(generateState<PuQiuState>(keeper));

	const Vec3 start = qiu.targetPosition();
	const Vec3 target = qiumen->randomShemenPosition();
	const Vec3 velocity = (target - start) / calculateDistance(start, target) * Config::SPEED_SHEMEN;
	qiu.sheMen(velocity, target, success, skill);
	prepareKeeper(keeper, skill);
	qiuyuan->face(target);
}

bool KongQiuState::drawSheMenSuccess(const Shoumenyuan& keeper) const {
	const Qiudui& team = *qiuyuan->qiudui;
	if (keeper.buff.jifeiShoumenyuan) return true;
	if (qiuyuan->qiuchang->isInTutorial()) return team.isMyTeam;

	const float ability = Config::K_SHEMEN_SUCCESS_1 * qiuyuan->currentLiliang() +
		Config::K_SHEMEN_SUCCESS_2 * qiuyuan->currentJiqiao() - Config::K_SHEMEN_SUCCESS_3 * keeper.currentPujiu();
	const float chance = (Config::K_SHEMEN_SUCCESS_5 - qiuyuan->doorDist) / Config::K_SHEMEN_SUCCESS_6 *
		(ability / 10000 + Config::K_SHEMEN_SUCCESS_4);
	const float bonus = qiuyuan->buff.jinqiulv + team.yuanfenBuff.currentJinqiulv(qiuyuan->type) +
		team.qiuduiBuff.currentJinqiulv(qiuyuan->id) - keeper.qiudui->qiuduiBuff.currentPuqiulv(keeper.id);
	return randomBetween(0, 1) < std::clamp(chance, Config::K_SHEMEN_SUCCESS_7, 1.f) + bonus;
}

// What bonds and the shot's skill do to the goalkeeper who dives for it.
void KongQiuState::prepareKeeper(Shoumenyuan& keeper, const FootballerSkillView* skill) const {
	const YuanfenBuff& bonds = keeper.qiudui->yuanfenBuff;
	YuanfenBuff& shooters = qiuyuan->qiudui->yuanfenBuff;
	if (skill && bonds.isLanjieJinengShemen())
		keeper.changeState(generateState<LanjieQiuState>(keeper));
	else if (bonds.isLanjieShemen(qiuyuan->type))
		keeper.changeState(generateState<DangQiuState>(keeper));
	else if (skill && !shooters.isShemenJinengShixiao())
		for (const std::int64_t statusId : {skill->effectOneId, skill->effectTwoId})
			keeper.addSkillState(ShoumenyuanSkillStateFactory::getStatusShoumenyuanSkillState(statusId, keeper, skill));
	if (skill) shooters.resetShemenJinengShixiao();
}

} // namespace zuqiu

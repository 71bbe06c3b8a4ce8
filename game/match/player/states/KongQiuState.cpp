#include "game/match/player/states/KongQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/team/Qiudui.h"

#include <cmath>

namespace zuqiu {

void KongQiuState::enter() {
	BusyQiuyuanState::enter();
	qiumen = qiuyuan->qiudui->jingongQiumen;
	nextSheMen = false;
	daiqiuOnetime = qiuyuan->currentDaiqiuGailv() <= 0;
	qiuyuan->buff.darenId = 0;
	qiuyuan->clearFangshouSkillState();
}

void KongQiuState::exit() {
	BusyQiuyuanState::exit();
	qiuyuan->buff.chufaShemenSkill = nullptr;
	qiuyuan->clearJingongSkillState();
}

void KongQiuState::excute() {
	BusyQiuyuanState::excute();
	const Qiu& qiu = *qiuyuan->qiu;
	qiuyuan->face(qiu.targetPosition());
	if (qiuyuan->buff.jingzhi) return;

	Qiudui& team = *qiuyuan->qiudui;
	team.yuanfenExcute(MainType::WhenDaiqiu);
	team.yuanfenExcute(MainType::WhenDaiqiuOrDaren, {.footballerId = qiuyuan->footballerId, .time = deltaTime});
	if (qiuyuan->qiuDist > Config::BANJIN_KONGQIU || qiu.status.feixing)
		zuiQiu();
	else
		randomAction();
}

void KongQiuState::zuiQiu() {
	qiuyuan->stepTowards(
		qiuyuan->qiu->targetPosition(), qiuyuan->qiudui->yuanfenBuff.currentDaiqiuSudu() + Config::K_SPEED_KONGQIU);
}

void KongQiuState::randomAction() {
	if (!qiuyuan->qiuchang->kaichang) return kaiQiu();
	if (nextSheMen || qiuyuan->buff.chufaShemenSkill) return sheMen();

	const float draw = randomBetween(0, 1);
	const float chance = sheMenGailv();
	if (qiuyuan->buff.kongzhiJiasu) return chance >= 1 ? sheMen() : daiQiu(true);
	if (draw < chance) return sheMen();
	if (!wantsToPass()) return daiQiu(false);
	const bool isExhausted = qiuyuan->dangqiannengliang <= Config::NENGLIANG_BEIPO_CHUANQIU;
	chuanQiu(isExhausted && randomBetween(0, 1) < Config::GAILV_BEIPO_CHUANQIU);
}

// The user's players leave the shooting to the user: by themselves they shoot only from near the goal.
float KongQiuState::sheMenGailv() const {
	return qiuyuan->qiudui->isMyTeam
		? (Config::K_SHEMEN_2 - qiuyuan->doorDist) * Config::K_SHEMEN_1 / Config::K_SHEMEN_3
		: (Config::K_SHEMEN_4 - qiuyuan->doorDist) * Config::K_SHEMEN_1 / Config::K_SHEMEN_5;
}

bool KongQiuState::wantsToPass() const {
	if (qiuyuan->buff.wufaChuanqiu || qiuyuan->fangshouQiuyuan.empty() || !daiqiuOnetime) return false;
	return randomBetween(0, 1) >= qiuyuan->currentDaiqiuGailv();
}

static bool isOutside(const Vec3& place) {
	return std::abs(place.x) > Config::HALF_QIUCHANG_WIDTH || std::abs(place.y) > Config::HALF_QIUCHANG_HEIGHT;
}

void KongQiuState::daiQiu(bool toQiumen) {
	daiqiuOnetime = true;
	Qiu& qiu = *qiuyuan->qiu;
	const Vec3 ball = qiu.position();
	const Vec3 toGoal = (qiumen->randomDaiqiuPosition(*qiuyuan) - ball).normalized();
	const Vec3 toMouth = (qiumen->randomShemenPosition() - ball).normalized();
	Vec3 direction = toQiumen ? toGoal : daiqiuDirection(toGoal);
	if (isOutside(ball + direction * (Config::DIST_DAIQIU * 1.5f))) direction = toMouth;
	qiu.daiQiu(direction * Config::SPEED_DAIQIU, ball + direction * Config::DIST_DAIQIU);
}

// Towards the goal or an open team-mate (the latter more often the farther back he is), and away from his markers.
Vec3 KongQiuState::daiqiuDirection(const Vec3& toGoal) const {
	const float draw = randomBetween(0, 1);
	const Qiuyuan* mate = searchKongdangQiuyuan(false);
	Vec3 direction =
		!mate || draw < qiuyuan->progress() ? toGoal : (mate->position() - qiuyuan->qiu->position()).normalized();
	for (const Qiuyuan* marker : qiuyuan->fangshouQiuyuan)
		if (!marker->buff.jingzhi)
			direction -= (marker->position() - qiuyuan->position()).normalized() * DAIQIU_DUOSHAN_QUANZHONG;
	return direction.normalized();
}

} // namespace zuqiu

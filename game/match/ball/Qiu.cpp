#include "game/match/ball/Qiu.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/ball/GaoQiuState.h"
#include "game/match/ball/GroundStates.h"
#include "game/match/ball/QiuModel.h"
#include "game/match/ball/SheMenState.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/team/Qiudui.h"

#include <cmath>

namespace zuqiu {

BOUND_MEMBERS(Qiu)
BOUND_HANDLERS(Qiu)

void Qiu::init() {
	status = {};
	velocity = {};
	qiuModel = &qiuchang->createPicture<QiuModel>("Prefabs/qiuchang/qiu_model");
	qiuyingModel = &qiuchang->createPicture<QiuYingModel>("Prefabs/qiuchang/qiuying_model");
	tingzhi();
}

void Qiu::reStart() {
	velocity = {};
	setPosition({});
	tPosition = {};
	tingzhi();
	free();
}

void Qiu::free() {
	if (!owner) return;
	owner->diuQiu();
	owner = nullptr;
}

void Qiu::onUpdate() {
	if (qiuchang->stop) return;
	if (!status.sheMenStatus) checkBoundaries();
	stateMachine.update();
}

// These rules apply again in every frame until somebody has brought the ball back.
void Qiu::checkBoundaries() {
	const Vec3& place = position();
	const bool isOverGoalLine = std::abs(place.x) > Config::HALF_QIUCHANG_WIDTH;
	if (std::abs(place.y) > Config::HALF_QIUCHANG_HEIGHT) {
		tingzhi();
		qiuchang->jiewaiQiu();
	} else if (isOverGoalLine && std::abs(place.y) <= Config::HALF_QIUMEN_HEIGHT) {
		qiuchang->goal();
	} else if (isOverGoalLine) {
		const int defenders = place.x > 0 ? Qiuchang::GROUP_LEFT : Qiuchang::GROUP_RIGHT;
		if (group == defenders) {
			changeState(generateState<QiuJiaoQiuState>(*this));
			qiuchang->jiaoQiu();
		} else {
			tingzhi();
			qiuchang->shoumenyuanQiu();
		}
	}
}

void Qiu::onLateUpdate() {
	if (!qiuchang->isSeen()) return;
	const BallView view{.place = position(),
		.velocity = velocity,
		.isInFront = status.gaokongQiu || (qiuchang->stop && qiuchang->kaichang),
		.isShot = status.sheMenStatus,
		.isCharging = status.xuliStatus,
		.isSpinning = status.feixing};
	qiuModel->follow(*qiuchang, view);
	qiuyingModel->follow(*qiuchang, view);
}

// Kicks

void Qiu::tiQiu(const Vec3& sudu, const Vec3& mudi, bool isGaoQiu, bool loseOwner) {
	if (owner) owner->fangxiang = sudu;
	if (isGaoQiu) {
		auto* lob = generateState<GaoQiuState>(*this);
		lob->velocity = sudu;
		lob->mudi = mudi;
		changeState(lob);
		for (const int side : {Qiuchang::GROUP_LEFT, Qiuchang::GROUP_RIGHT})
			qiuchang->qiudui(side).yuanfenExcute(MainType::WhenGaokongqiu);
	} else {
		auto* roll = generateState<DiQiuState>(*this);
		roll->velocity = sudu;
		roll->mudi = mudi;
		changeState(roll);
	}
	if (loseOwner) free();
}

void Qiu::daiQiu(const Vec3& sudu, const Vec3& mudi) {
	tiQiu(sudu, mudi, false, false);
}

void Qiu::chuanDiQiu(const Vec3& sudu, const Vec3& mudi) {
	qiuchang->playSound("sound_tiqiu");
	tiQiu(sudu, mudi, false, true);
}

void Qiu::chuanGaoQiu(const Vec3& sudu, const Vec3& mudi) {
	qiuchang->playSound("sound_tiqiu");
	tiQiu(sudu, mudi, true, true);
}

void Qiu::kaiQiu(const Vec3& sudu, const Vec3& mudi) {
	tiQiu(sudu, mudi, true, true);
}

void Qiu::puQiu(const Vec3& sudu, const Vec3& mudi) {
	status.menqianPanding = false;
	tiQiu(sudu, mudi, false, true);
}

void Qiu::tingzhi() {
	changeState(generateState<JingzhiState>(*this));
}

// A skill shot stays with the shooter until he has charged it.
void Qiu::sheMen(const Vec3& sudu, const Vec3& mudi, bool isSheMenSuccess, const FootballerSkillView* triggerSkill) {
	if (triggerSkill)
		return changeState(QiuSkillStateFactory::getState(*this, sudu, mudi, isSheMenSuccess, *triggerSkill));
	qiuchang->playSound("sound_tiqiu");
	auto* shot = generateState<SheMenState>(*this);
	shot->velocity = sudu;
	shot->mudi = mudi;
	shot->isShemenSuccess = isSheMenSuccess;
	changeState(shot);
	free();
}

void Qiu::shengGao(const Vec3& offset) {
	const float forwards = owner->group == Qiuchang::GROUP_RIGHT ? offset.x : -offset.x;
	setPosition(owner->position() + Vec3{forwards, offset.y, offset.z});
}

bool Qiu::isBeyond(float x) const {
	return group == Qiuchang::GROUP_RIGHT ? position().x > x : position().x < -x;
}

// It peaks at TOP_HIGHT.
Vec3 Qiu::lobSudu(const Vec3& from, const Vec3& to) {
	static const float up = std::sqrt(2 * Config::G * Config::TOP_HIGHT);
	static const float flightTime = 2 * up / Config::G;
	return {(to.x - from.x) / flightTime, (to.y - from.y) / flightTime, up};
}

} // namespace zuqiu

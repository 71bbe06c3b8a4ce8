#include "game/match/keeper/Shoumenyuan.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/DingQiuState.h"
#include "game/match/keeper/ShoumenyuanModel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/team/Qiudui.h"

#include <cmath>
#include <numbers>

namespace zuqiu {

BOUND_MEMBERS(Shoumenyuan)
BOUND_HANDLERS(Shoumenyuan)

void Shoumenyuan::init() {
	Yundongyuan::init();
	shoumenyuanModel = &qiuchang->createPicture<ShoumenyuanModel>("Prefabs/qiuchang/shoumenyuan_model");
	shoumenyuanModel->shoumenyuan = this;
	shoumenyuanModel->initWithSkin(skin, generateSkinName());
	stateMachine.shoumenyuan = this;
	stateMachine.globalState = generateState<ShoumenyuanGlobalState>(*this);
	changeState(generateState<DingQiuState>(*this));
	initShoumenyuanSkill();
	if (!qiudui->isMyTeam) return;
	if (skillOne) shoumenyuanModel->initWithSkill(skillOne->id);
	if (skillTwo) shoumenyuanModel->initWithSkill(skillTwo->id);
}

void Shoumenyuan::initShoumenyuanSkill() {
	clearEffectSkillState();
	for (const auto* skill : {skillOne.get(), skillTwo.get()})
		addSkillState(ConditionSkillStateFactory::getShoumenyuanConditionSkillState(*this, skill));
}

void Shoumenyuan::popSkill(std::int64_t skillId) {
	shoumenyuanModel->popSkill(skillId);
}

void Shoumenyuan::hanhua(const std::string& message) {
	shoumenyuanModel->showHanhua(message);
}

YundongyuanModel& Shoumenyuan::picture() const {
	return *shoumenyuanModel;
}

void Shoumenyuan::calculateDist() {
	qiuDist = engine::distance(position(), qiu->position());
}

void Shoumenyuan::pandingQiu() {
	qiu->status.menqianPanding = true;
	const bool isBehindLine = std::abs(qiu->position().x) > Config::HALF_QIUCHANG_WIDTH;
	if (qiu->status.sheMenSuccess || isBehindLine) qiu->setPosition(qiu->targetPosition());
	if (!qiu->status.sheMenSuccess) qiuchang->qiudui(1 - group).yuanfenExcute(MainType::WhenPuqiu);
}

// At most 63° to either side.
void Shoumenyuan::tanQiu() {
	constexpr float pi = std::numbers::pi_v<float>;
	const float angle = (randomBetween(0, pi) - pi / 2) * 0.7f;
	const Vec3 inward = Vec3{std::cos(angle), std::sin(angle)} * (qiu->position().x > 0 ? -1.f : 1.f);
	qiu->puQiu(inward * Config::SPEED_SHEMEN, qiu->position() + inward * Config::DIST_PUQIU_FANTAN);
}

void Shoumenyuan::reStart() {
	setPosition(initPosition);
	group = qiudui->group;
	clearAllSkillState();
	changeState(generateState<DingQiuState>(*this));
}

void Shoumenyuan::onLateUpdate() {
	if (qiuchang->isSeen()) shoumenyuanModel->follow();
}

} // namespace zuqiu

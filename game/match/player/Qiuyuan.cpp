#include "game/match/player/Qiuyuan.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/KongQiuState.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

BOUND_MEMBERS(Qiuyuan)
BOUND_HANDLERS(Qiuyuan)

void Qiuyuan::init() {
	Yundongyuan::init();
	face(qiudui->jingongQiumen->centre);
	recover();
	fangshouQiuyuan.clear();

	qiuyuanModel = &qiuchang->createPicture<QiuyuanModel>("Prefabs/qiuchang/qiuyuan_model");
	qiuyuanModel->qiuyuan = this;
	qiuyuanModel->initWithSkin(skin, generateSkinName());
	stateMachine.qiuyuan = this;
	changeState(generateState<ManPaoState>(*this));
	initQiuyuanSkill();
	if (!qiudui->isMyTeam) return;
	if (skillOne) qiuyuanModel->initWithSkill(skillOne->id);
	if (skillTwo) qiuyuanModel->initWithSkill(skillTwo->id);
}

void Qiuyuan::initQiuyuanSkill() {
	for (const auto* skill : {skillOne.get(), skillTwo.get()})
		addSkillState(ConditionSkillStateFactory::getQiuyuanConditionSkillState(*this, skill));
}

void Qiuyuan::popSkill(std::int64_t skillId) {
	qiuyuanModel->popSkill(skillId);
}

void Qiuyuan::hanhua(const std::string& message) {
	qiuyuanModel->showHanhua(message);
}

YundongyuanModel& Qiuyuan::picture() const {
	return *qiuyuanModel;
}

void Qiuyuan::calculateDist() {
	const Vec3& place = position();
	qiuDist = engine::distance(place, qiu->targetPosition());

	// Straight to the goal line if he is between the posts, else to the nearer post.
	const Vec3& goal = qiudui->jingongQiumen->centre;
	const float post = place.y > 0 ? Config::HALF_QIUMEN_HEIGHT : -Config::HALF_QIUMEN_HEIGHT;
	doorDist = std::abs(place.y) < Config::HALF_QIUMEN_HEIGHT
		? std::abs(place.x - goal.x)
		: engine::distance(place, Vec3{goal.x, goal.y + post, goal.z});
}

float Qiuyuan::progress() const {
	const float own = qiudui->fangshouQiumen->centre.x;
	return (position().x - own) / (qiudui->jingongQiumen->centre.x - own);
}

bool Qiuyuan::hasBall() const {
	return qiu->owner == this && !qiuchang->wait;
}

void Qiuyuan::huodeQiu() {
	if (qiu->status.gaokongQiu || qiu->status.sheMenStatus) return;
	qiu->owner = this;
	qiu->group = group;
	changeState(generateState<KongQiuState>(*this));
}

void Qiuyuan::diuQiu() {
	changeState(generateState<ManPaoState>(*this));
}

void Qiuyuan::reStart(bool clearAllState) {
	setPosition(initPosition);
	group = qiudui->group;
	clearAllSkillState(clearAllState);
	face(qiudui->jingongQiumen->centre);
	changeState(generateState<ManPaoState>(*this));
	qiuyuanModel->pao(); // whoever lay there at the goal, too
}

float Qiuyuan::currentDaiqiuGailv() const {
	return 1 - std::max(1 - daiqiuGailv, qiudui->yuanfenBuff.currentChuanqiulv());
}

void Qiuyuan::showNengliang(bool show) {
	qiuyuanModel->showInfo(show, show && qiudui->isMyTeam && !buff.jingzhi);
}

void Qiuyuan::onLateUpdate() {
	if (qiuchang->isSeen()) qiuyuanModel->follow();
}

// Energy

bool Qiuyuan::xiaohao(double nengliangxiaohaodanci, float changePercent, bool addNuqi, const Qiuyuan* daren) {
	if (qiudui->secondWindLeft > 0) return false;
	const float bonds = qiudui->yuanfenBuff.currentXiaohao(daren ? std::string_view(daren->type) : "", type);
	const double spent = std::max(double(1 + changePercent + bonds) * nengliangxiaohaodanci, 0.0);
	if (addNuqi) qiudui->addNuqi(static_cast<float>(spent / Config::NUQI_NENGLIANG));

	pilaoxiaohaoleiji = std::min(pilaoxiaohaoleiji + spent / Config::XIAOHAO_K_1, double(Config::PILAO_XIAOHAO_MAX));
	const double tired = Config::XIAOHAO_K_2 * 100 * pilaoxiaohaoleiji / (currentTili() / 100 + Config::XIAOHAO_K_3);
	dangqianpilao = std::clamp(
		1 - tired + qiudui->qiuduiBuff.currentPilao(id), double(Config::PILAO_MIN), double(Config::PILAO_MAX));
	dangqiannengliangshangxian = dangqianpilao;

	dangqiannengliang = std::max(dangqiannengliang - spent, 0.0);
	return dangqiannengliang == 0;
}

void Qiuyuan::huifuNengliang() {
	dangqiannengliang += (currentTili() / Config::HUIFU_K_2 + Config::HUIFU_K_1) * 2 * deltaTime;
	dangqiannengliang = std::min(dangqiannengliang, dangqiannengliangshangxian);
}

void Qiuyuan::recover() {
	pilaoxiaohaoleiji = 0;
	dangqianpilao = 0;
	dangqiannengliang = dangqiannengliangshangxian = 1;
}

double Qiuyuan::beidaXiaohao(const Qiuyuan& challenger) const {
	const float advantage =
		(challenger.currentFangshou() + challenger.currentPujiu() * Config::DUIKANG_K_4) * Config::DUIKANG_K_1 -
		Config::DUIKANG_K_2 * currentLiliang();
	const double cost = std::clamp(
		double(advantage) / 10000 + Config::DUIKANG_K_3, double(Config::DUIKANG_MIN), double(Config::DUIKANG_MAX));
	const float modifiers = buff.xiaohao + challenger.buff.xiaohao + qiudui->qiuduiBuff.currentXiaohao(id) +
		challenger.qiudui->qiuduiBuff.currentXiaohao(challenger.id);
	return std::max(cost * (1 + modifiers), 0.0);
}

bool Qiuyuan::shentiDuikang(double nengliangxiaohaodanci, const Qiuyuan& daren) {
	const double cost = nengliangxiaohaodanci + qiudui->yuanfenBuff.valueXiaohao();
	if (!xiaohao(cost, 0, true, &daren)) return false;
	qiudui->yuanfenExcute(MainType::WhenMeinengliang);
	return true;
}

} // namespace zuqiu

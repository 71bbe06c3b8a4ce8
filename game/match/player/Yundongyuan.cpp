#include "game/match/player/Yundongyuan.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/data/squad/Formation.h"
#include "game/match/Config.h"
#include "game/match/pitch/QiuyuanRect.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>

namespace zuqiu {

Yundongyuan::Yundongyuan() = default;
Yundongyuan::~Yundongyuan() = default;

void Yundongyuan::init() {
	dangqiannengliang = 1;
	buff = {};
	texiaoState = false;
}

void Yundongyuan::hanhua() {
	if (!hanhuaList.empty()) hanhua(hanhuaList[engine::Random::current().index(hanhuaList.size())]);
}

void Yundongyuan::takeSlot(const QiuyuanRect& slot) {
	initPosition = {slot.x, slot.y};
	resetPosition = {slot.rX, slot.rY};
	bianjieXmin = slot.minX;
	bianjieXmax = slot.maxX;
	bianjieYmin = slot.minY;
	bianjieYmax = slot.maxY;
}

void Yundongyuan::stepTowards(const Vec3& target, float speedFactor) {
	setPosition(engine::moveTowards(position(), target, speed() * speedFactor * deltaTime));
}

// Attributes

float Yundongyuan::suppressed(float attribute) const {
	return std::max(attribute - float(Config::ZHANLI_K * qiudui->zhanliyazhi), float(Config::ZHANLI_ATTRIBUTE_MIN));
}

float Yundongyuan::equipped(float equipment) const {
	return equipment * (1 + qiudui->yuanfenBuff.currentEquipment(type));
}

static float share(std::int32_t percent) {
	return float(percent) / 100;
}

float Yundongyuan::currentTili() const {
	const YuanfenBuff& bonds = qiudui->yuanfenBuff;
	const float bonus =
		share(qiudui->formation->bodyAdd) + qiudui->qiuduiBuff.currentTili(id) + bonds.currentTili(footballerId, type);
	return baseTili() * (1 + bonus) + buff.tili + equipped(eTili) + bonds.valueTili();
}

float Yundongyuan::currentMinjie() const {
	const YuanfenBuff& bonds = qiudui->yuanfenBuff;
	const float bonus = share(qiudui->formation->speedAdd) + qiudui->qiuduiBuff.currentMinjie(id) +
		bonds.currentMinjie(footballerId, type);
	return baseMinjie() * (1 + bonus) + buff.minjie + equipped(eMinjie) + bonds.valueMinjie();
}

float Yundongyuan::currentLiliang() const {
	const YuanfenBuff& bonds = qiudui->yuanfenBuff;
	const float bonus = share(qiudui->formation->powerAdd) + qiudui->qiuduiBuff.currentLiliang(id) +
		bonds.currentLiliang(footballerId, type);
	return baseLiliang() * (1 + bonus) + buff.liliang + equipped(eLiliang) + bonds.valueLiliang();
}

float Yundongyuan::currentJiqiao() const {
	const YuanfenBuff& bonds = qiudui->yuanfenBuff;
	const float bonus = share(qiudui->formation->skillAdd) + qiudui->qiuduiBuff.currentJiqiao(id) +
		bonds.currentJiqiao(footballerId, type);
	return baseJiqiao() * (1 + bonus) + buff.jiqiao + equipped(eJiqiao) + bonds.valueJiqiao();
}

float Yundongyuan::currentPujiu() const {
	const YuanfenBuff& bonds = qiudui->yuanfenBuff;
	const float bonus = share(qiudui->formation->saveAdd) + qiudui->qiuduiBuff.currentPujiu(id) + bonds.currentPujiu();
	return basePujiu() * (1 + bonus) + buff.pujiu + equipped(ePujiu) + bonds.valuePujiu();
}

float Yundongyuan::currentFangshou() const {
	const YuanfenBuff& bonds = qiudui->yuanfenBuff;
	const float bonus = share(qiudui->formation->defenseAdd) + qiudui->qiuduiBuff.currentFangshou(id) +
		bonds.currentFangshou(footballerId, type);
	return baseFangshou() * (1 + bonus) + buff.fangshou + equipped(eFangshou) + bonds.valueFangshou() +
		baseJiqiao() * bonds.zhuahuaJiqiaoFangshou(type);
}

float Yundongyuan::speed() const {
	if (buff.jingzhi || buff.jifeiShoumenyuan) return 0;
	const YuanfenBuff& bonds = qiudui->yuanfenBuff;
	const float factor = (buff.suduPercent - 1) * (1 + bonds.currentjinengSudu()) + 1 + bonds.currentSudu() +
		qiudui->qiuduiBuff.currentSudu(id);
	const float running = (currentMinjie() * Config::K_SPEED + Config::SPEED_JICHU) * std::max(factor, 0.f);
	return buff.kongzhiJiasu ? running * (1 + bonds.currentJiasu()) * Config::K_SPEED_JIASU : running;
}

std::string Yundongyuan::generateSkinName() const {
	return "skin_" + std::to_string(group) + "_" + std::to_string(footballerId);
}

} // namespace zuqiu

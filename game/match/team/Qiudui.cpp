#include "game/match/team/Qiudui.h"

#include "engine/core/InterfaceText.h"
#include "game/data/player/UserBuff.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/data/squad/Formation.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/KaiQiuState.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Zhenrong.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/states/JiaoQiuState.h"
#include "game/match/player/states/JiewaiQiuState.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/player/states/PaoweiState.h"
#include "game/match/player/states/ResetState.h"
#include "game/match/player/states/ShuaidaoState.h"
#include "game/match/player/states/ZuiQiuState.h"
#include "game/match/player/states/ZuiRenState.h"
#include "game/match/skill/SkillFactories.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

BOUND_MEMBERS(Qiudui)
BOUND_HANDLERS(Qiudui)

static bool contains(const std::vector<Qiuyuan*>& list, const Qiuyuan* player) {
	return std::ranges::find(list, player) != list.end();
}

Qiudui::Qiudui() = default;
Qiudui::~Qiudui() = default;

void Qiudui::init(const std::vector<YuanfenView>& yuanfens, const std::vector<UserBuff>& buffs) {
	paoweiQiuyuan.clear();
	kongxianQiuyuan.clear();
	zhixingQiuyuan.clear();
	nuqi = secondWindLeft = 0;
	qiuduiBuff.reset();
	qiuduiBuff.init(buffs);
	yuanfenBuff.reset();
	yuanfenStateMachine.init(*this, yuanfens);
}

void Qiudui::onStart() {
	start("kongdang", calculateKongdang());
}

void Qiudui::onUpdate() {
	if (qiuchang->stop) return;
	yuanfenStateMachine.excuteEveryFrame();
	secondWindLeft = std::max(secondWindLeft - deltaTime, 0.f);
	if (chufaNuqiJineng()) getSecondWind();
}

void Qiudui::calculateDist() {
	for (Qiuyuan* player : qiuyuan) player->calculateDist();
}

// Who goes for the ball

void Qiudui::checkZuiQiu() {
	std::ranges::sort(kongxianQiuyuan, {}, &Qiuyuan::qiuDist);
	const std::size_t idle = kongxianQiuyuan.size();
	Qiuyuan* const first = idle > 0 ? kongxianQiuyuan[0] : nullptr;
	Qiuyuan* const second = idle > 1 ? kongxianQiuyuan[1] : nullptr;

	std::vector<Qiuyuan*> chasers;
	if (Qiuyuan* owner = qiu->owner) {
		std::erase(zhixingQiuyuan, owner);
		if (owner->group != group) {
			if (first) chasers.push_back(first);
			if (second && second->qiuDist < second->fangshouBanjing) chasers.push_back(second);
		}
		for (Qiuyuan* chaser : chasers) chaser->changeState(generateState<ZuiRenState>(*chaser));
	} else if (first) {
		chasers.push_back(first);
		first->changeState(generateState<ZuiQiuState>(*first));
	}

	for (Qiuyuan* former : zhixingQiuyuan)
		if (!contains(chasers, former) && !former->isIn<ShuaidaoState>())
			former->changeState(generateState<ManPaoState>(*former));
	zhixingQiuyuan = std::move(chasers);
	for (Qiuyuan* chaser : zhixingQiuyuan) qiuchang->addFocus(chaser);
}

// Who runs into space

bool Qiudui::wantsRunners() const {
	return !qiuchang->stop && !qiuchang->wait && qiu->group == group;
}

engine::Routine Qiudui::calculateKongdang() {
	while (true) {
		const bool wanted = wantsRunners();
		co_await engine::seconds(1);
		if (wanted) sendRunners();
	}
}

// The spaces that the fewest opponents watch come first; among equals chance decides.
void Qiudui::sendRunners() {
	paoweiQiuyuan.clear();
	std::vector<std::vector<Vec3>> byWatchers(duishou->size() + 1);
	for (const Vec3& point : kongdang) {
		const auto watchers = std::ranges::count_if(*duishou, [&](const Qiuyuan* opponent) {
			return engine::distance(opponent->position(), point) < opponent->fangshouBanjing;
		});
		byWatchers[std::size_t(watchers)].push_back(point);
	}
	std::vector<Vec3> picked;
	for (auto& points : byWatchers) {
		while (!points.empty() && picked.size() < Config::RENSHU_PAOWEI) {
			const auto point = points.begin() + std::ptrdiff_t(engine::Random::current().index(points.size()));
			picked.push_back(*point);
			points.erase(point);
		}
	}
	for (const Vec3& point : picked) {
		Qiuyuan* runner = runnerFor(point);
		if (!runner) continue;
		auto* run = generateState<PaoweiState>(*runner);
		run->mudi = point;
		runner->changeState(run);
	}
}

Qiuyuan* Qiudui::runnerFor(const Vec3& point) const {
	Qiuyuan* nearest = nullptr;
	float shortest = 0;
	for (Qiuyuan* player : kongxianQiuyuan) {
		const bool isNeeded = player == qiu->owner || player->qiuDist <= player->fangshouBanjing;
		if (isNeeded || contains(paoweiQiuyuan, player)) continue;
		const float way = engine::distance(player->position(), point);
		if (nearest && way >= shortest) continue;
		nearest = player;
		shortest = way;
	}
	return nearest;
}

void Qiudui::addKongxianQiuyuan(Qiuyuan* player) {
	if (player->buff.jingzhi) return removeKongxianQiuyuan(player);
	if (!contains(kongxianQiuyuan, player)) kongxianQiuyuan.push_back(player);
}

void Qiudui::removeKongxianQiuyuan(Qiuyuan* player) {
	if (std::erase(kongxianQiuyuan, player) > 0) removePaoweiQiuyuan(player);
}

void Qiudui::addPaoweiQiuyuan(Qiuyuan* player) {
	if (!contains(paoweiQiuyuan, player)) paoweiQiuyuan.push_back(player);
}

void Qiudui::removePaoweiQiuyuan(Qiuyuan* player) {
	std::erase(paoweiQiuyuan, player);
}

// Restarts

void Qiudui::giveSlots(Zhenrong& zhenrong) {
	shoumenyuan->takeSlot(zhenrong.nextQiuyuanRect());
	for (Qiuyuan* player : qiuyuan) player->takeSlot(zhenrong.nextQiuyuanRect());
}

void Qiudui::reStart(bool kaichang, bool clearAllState) {
	Zhenrong zhenrong = Zhenrong::loadZhenrong(*formation, group, kaichang);
	giveSlots(zhenrong);
	shoumenyuan->reStart();
	for (Qiuyuan* player : qiuyuan) player->reStart(clearAllState);
}

template <class State>
void Qiudui::orderAll() {
	for (Qiuyuan* player : qiuyuan) player->changeState(generateState<State>(*player));
}

void Qiudui::reset() {
	orderAll<ResetState>();
}

void Qiudui::goon() {
	orderAll<ManPaoState>();
}

void Qiudui::shoumenyuanQiu() {
	orderAll<ResetState>();
	shoumenyuan->changeState(generateState<ShoumenyuanQiuState>(*shoumenyuan));
}

Qiuyuan* Qiudui::nearestToBall() const {
	const auto nearest = std::ranges::min_element(qiuyuan, {}, &Qiuyuan::qiuDist);
	return nearest == qiuyuan.end() ? nullptr : *nearest;
}

// A corner is ordered in every frame until the ball is at the flag; the player who has set out for it takes it.
void Qiudui::jiaoQiu() {
	const auto onHisWay = std::ranges::find_if(qiuyuan, &Qiuyuan::isIn<JiaoQiuState>);
	Qiuyuan* const taker = onHisWay == qiuyuan.end() ? nearestToBall() : *onHisWay;
	for (Qiuyuan* player : qiuyuan) {
		if (player == taker)
			player->changeState(generateState<JiaoQiuState>(*player));
		else if (player->type == Yundongyuan::TYPE_HOUWEI)
			player->changeState(generateState<ResetState>(*player));
		else
			player->changeState(generateState<JiaoQiuPaoweiState>(*player));
	}
}

void Qiudui::jiaoQiuPaowei() {
	for (Qiuyuan* player : qiuyuan) {
		if (player->type == Yundongyuan::TYPE_QIANFENG)
			player->changeState(generateState<ResetState>(*player));
		else
			player->changeState(generateState<JiaoQiuPaoweiState>(*player));
	}
}

void Qiudui::jiewaiQiu() {
	Qiuyuan* const taker = nearestToBall();
	for (Qiuyuan* player : qiuyuan) {
		if (player == taker)
			player->changeState(generateState<JiewaiQiuState>(*player));
		else
			player->changeState(generateState<ResetState>(*player));
	}
}

// Goals

void Qiudui::qingzhu() {
	for (Qiuyuan* player : qiuyuan) player->addSkillState(StatusSkillStateFactory::getQingzhuState(*player));
	shoumenyuan->addSkillState(ShoumenyuanSkillStateFactory::getQingzhuState(*shoumenyuan));
}

void Qiudui::jusang() {
	for (Qiuyuan* player : qiuyuan) player->addSkillState(StatusSkillStateFactory::getJusangState(*player));
	shoumenyuan->addSkillState(ShoumenyuanSkillStateFactory::getJusangState(*shoumenyuan));
}

// Skills, bonds, rage

void Qiudui::addSkill(const FootballerSkillView* skill, Yundongyuan* yundongyuan) {
	if (yuanfenBuff.isJinmo()) return;
	if (!isMyTeam) return qiuchang->addRobotSkill(skill);
	if (skill && yundongyuan) yundongyuan->popSkill(skill->id);
	qiuchang->playSound("sound_chufajineng");
	qiuchang->addSkill(skill);
}

void Qiudui::removeSkill(int index) {
	if (isMyTeam)
		qiuchang->removeSkill(index);
	else
		qiuchang->removeRobotSkill(index);
}

void Qiudui::endSkills() {
	for (Qiuyuan* player : qiuyuan) player->clearAllSkillState(true);
	shoumenyuan->clearAllSkillState();
}

void Qiudui::addNuqi(float amount) {
	nuqi = std::min(nuqi + amount, Config::MAX_NUQI);
}

bool Qiudui::chufaNuqiJineng() {
	if (std::abs(nuqi - Config::MAX_NUQI) > 0.01f) return false;
	nuqi = 0;
	return true;
}

// Makes all players as fresh as at the kick-off, for a while. The harder a team runs, the sooner it gets this.
void Qiudui::getSecondWind() {
	secondWindLeft = Config::TIME_NUQI;
	for (Qiuyuan* player : qiuyuan) player->recover();
	if (!isMyTeam) return;
	qiuchang->playSound("sound_qiumi");
	const std::size_t idle = kongxianQiuyuan.size();
	if (idle > 0) kongxianQiuyuan[idle / 2]->hanhua(engine::interfaceText("qiuchang.nuqi")); // not too near the ball
}

void Qiudui::yuanfenExcute(MainType mainType, const MatchEvent& event) {
	yuanfenStateMachine.excuteOnce(mainType, event);
}

std::vector<const YuanfenView*> Qiudui::allDynamicYuanfen() const {
	return yuanfenStateMachine.allDynamicYuanfen();
}

void Qiudui::clearQiudui() {
	for (Qiuyuan* player : qiuyuan) player->clearAllState();
	if (shoumenyuan) shoumenyuan->clearAllState();
	yuanfenStateMachine.clearStates();
	yuanfenBuff.reset();
	qiuduiBuff.reset();
}

// In a team of fewer than eleven, some numbers belong to nobody.
void Qiudui::hanhua(int random) {
	constexpr int goalkeeper = 10;
	if (random == goalkeeper)
		shoumenyuan->hanhua();
	else if (std::size_t(random) < qiuyuan.size())
		qiuyuan[std::size_t(random)]->hanhua();
}

} // namespace zuqiu

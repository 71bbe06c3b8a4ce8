#include "game/match/pitch/Qiuchang.h"

#include "engine/input/Keys.h"
#include "engine/storage/Preferences.h"
#include "engine/widgets/Motion.h"
#include "game/app/MainController.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/pitch/Zhenrong.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/screens/GameReadyView.h"
#include "game/match/skill/SkillButton.h"
#include "game/match/skill/SkillRobot.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>

// How a match is put together, from the line-ups to the kick-off, and taken apart again.

namespace zuqiu {

constexpr std::size_t slotsOfTeam = 11; // any further players stay out

void Qiuchang::initQiuchang() {
	if (qiuchangView) input = MatchInput(*qiuchangView);
	tuoguan = input.canTuoguan && engine::Preferences::getInt(FLAG_TUOGUAN_ON) > 0;
	gameStatus = GAME_STATUS_INIT;
	stop = true;
	wait = kaichang = isJiasuHeld = false;
	lastFocus.clear();
	focusQiuyuan.clear();
	if (panel) {
		panel->prepare(input);
		panel->showTuoguan(tuoguan);
	}

	MainController& main = MainController::instance();
	if (main.popView("gameReadyView", {this, &Qiuchang::gameReady})) {
		auto* ready = main.currentViewAs<GameReadyView>();
		ready->qiuchang = this;
		engine::AlphaTween::begin(ready->node(), 0, 1).from = 1; // opaque at once, or the empty pitch flashes up
	}
}

engine::Routine Qiuchang::initDataAndView() {
	Zhenrong left = Zhenrong::loadZhenrong(input.opponent.formation, GROUP_LEFT, false);
	Zhenrong right = Zhenrong::loadZhenrong(input.mine.formation, GROUP_RIGHT, true);
	co_await engine::nextFrame();
	initQiumen();
	co_await engine::nextFrame();
	initQiu();
	co_await engine::nextFrame();
	initQiudui(left, right);
	co_await engine::nextFrame();
	tellBoth(MainType::WhenKaichang); // before the players exist: bonds may lower the level of their skills
	co_await engine::nextFrame();
	initQiuyuan(*leftQiudui, input.opponent, left);
	initQiuyuan(*rightQiudui, input.mine, right);
	co_await engine::nextFrame();
	kongzhiQiudui = rightQiudui;
}

void Qiuchang::initQiu() {
	qiu = &addObject<Qiu>("qiu");
	ball = &qiu->node();
	qiu->qiuchang = this;
	qiu->group = GROUP_RIGHT; // the user kicks off
}

void Qiuchang::initQiudui(const Zhenrong& left, const Zhenrong& right) {
	leftQiudui = &addQiudui(input.opponent, left, GROUP_LEFT);
	rightQiudui = &addQiudui(input.mine, right, GROUP_RIGHT);
	leftQiudui->duishou = &rightQiudui->qiuyuan;
	rightQiudui->duishou = &leftQiudui->qiuyuan;
}

Qiudui& Qiuchang::addQiudui(const SideInput& side, const Zhenrong& zhenrong, int group) {
	const std::int64_t mine = input.mine.fightCapacity;
	const std::int64_t opponent = input.opponent.fightCapacity;
	const bool isMine = group == GROUP_RIGHT;
	const bool isWeaker = isMine == (mine < opponent);
	auto& team = addObject<Qiudui>("qiudui");
	team.qiuchang = this;
	team.qiu = qiu.get();
	team.group = group;
	team.isMyTeam = isMine;
	team.jingongQiumen = isMine ? rightQiumen.get() : leftQiumen.get();
	team.fangshouQiumen = isMine ? leftQiumen.get() : rightQiumen.get();
	team.kongdang = zhenrong.kongdang;
	team.formation = std::make_unique<Formation>(side.formation);
	team.zhanliyazhi = isWeaker ? suppressionLevel(mine, opponent, input.isPve) : 0;
	team.init(side.yuanfens, side.buffs);
	return team;
}

void Qiuchang::initQiuyuan(Qiudui& qiudui, const SideInput& side, Zhenrong& zhenrong) {
	const std::size_t count = std::min(side.players.size(), slotsOfTeam);
	for (std::size_t i = 0; i < count; ++i) {
		const YundongyuanProfile& profile = side.players[i];
		if (i == 0) {
			qiudui.shoumenyuan = &addPlayer<Shoumenyuan>(qiudui, profile);
			continue;
		}
		auto& player = addPlayer<Qiuyuan>(qiudui, profile);
		player.daiqiuGailv = player.type == Yundongyuan::TYPE_HOUWEI ? Config::GAILV_DAIQIU_HOUWEI
			: player.type == Yundongyuan::TYPE_ZHONGCHANG            ? Config::GAILV_DAIQIU_ZHONGCHANG
			: player.type == Yundongyuan::TYPE_QIANFENG              ? Config::GAILV_DAIQIU_QIANFENG
																	 : 0;
		qiudui.qiuyuan.push_back(&player);
	}
	qiudui.giveSlots(zhenrong);
	qiudui.shoumenyuan->setPosition(qiudui.shoumenyuan->initPosition);
	for (Qiuyuan* player : qiudui.qiuyuan) player->setPosition(player->initPosition);
}

template <class Player>
Player& Qiuchang::addPlayer(Qiudui& qiudui, const YundongyuanProfile& profile) {
	auto& player = engine::Node::create("player", &qiudui.node()).add<Player>();
	static_cast<YundongyuanProfile&>(player) = profile;
	player.qiuchang = this;
	player.qiudui = &qiudui;
	player.qiu = qiu.get();
	player.group = qiudui.group;
	player.fangshouBanjing = Config::loadFangshouBanjing(player.type);
	player.skillOne = generateSkill(player.skillOneId, player.skillOneLevel, qiudui);
	player.skillTwo = generateSkill(player.skillTwoId, player.skillTwoLevel, qiudui);
	return player;
}

std::unique_ptr<FootballerSkillView> Qiuchang::generateSkill(
	std::int64_t skillId, std::int64_t skillLevel, const Qiudui& qiudui) const {
	if (skillId == 0) return nullptr;
	const std::int64_t lowest = Config::ZHANLI_SKILL_MIN;
	const std::int64_t shownLevel = skillLevel - qiudui.yuanfenBuff.currentJinengJianshao();
	const std::int64_t usedLevel = std::max(shownLevel - qiudui.zhanliyazhi, lowest);
	const auto skill = DaoManager::footballerSkillDao->getFootballerSkillById(skillId, std::int32_t(usedLevel));
	if (!skill) return nullptr;
	auto generated = std::make_unique<FootballerSkillView>(*skill);
	generated->level = std::max(shownLevel, lowest);
	return generated;
}

void Qiuchang::gameReady() {
	start("readyToStart", readyToStart());
}

engine::Routine Qiuchang::readyToStart() {
	time = hanhuaTime = 0;
	myScore = opponentScore = 0;
	canSkip = isClosing = false;
	if (panel) {
		panel->showTeams(input);
		panel->showTime("00:00");
		panel->showScore(0, 0);
		panel->showSkip(false);
	}
	initSkillSlots();
	co_await engine::seconds(1);
	stop = wait = kaichang = false;
	gameStatus = GAME_STATUS_FIRST_HALF;
	if (engine::Keys::current().isDown(engine::Key::J)) isJiasuHeld = true; // since before the kick-off
}

void Qiuchang::initSkillSlots() {
	const int count = myQiudui().skillNumber;
	engine::Node& parent = panel ? panel->skillButtons->node() : node();
	for (int index = 0; index < count; ++index) {
		auto& button = engine::Layout::create<SkillButton>("Prefabs/qiuchang/skillButton", &parent);
		button.qiuchang = this;
		button.index = index;
		skillBtns.emplace_back(&button);
	}
	if (!skillRobot) skillRobot = &node().add<SkillRobot>();
	skillRobot->qiuchang = this;
	skillRobot->init(count);
}

void Qiuchang::clearQiuchang() {
	stopAll();
	wait = false; // so that a player who was about to take a throw-in or a corner doesn't restart play
	for (const auto* team : {&leftQiudui, &rightQiudui})
		if (*team) (*team)->clearQiudui();
	if (qiu) qiu->clearAllState();
	lastFocus.clear();
	focusQiuyuan.clear();
	for (const auto& button : skillBtns) button->node().destroy();
	skillBtns.clear();
	if (skillRobot) skillRobot->Clear();
	if (screen) screen->destroyChildren();
	if (panel) panel->clear();
	node().destroyChildren();
}

} // namespace zuqiu

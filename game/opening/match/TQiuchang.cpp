#include "game/opening/match/TQiuchang.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Numbers.h"
#include "engine/core/Resources.h"
#include "engine/core/Text.h"
#include "engine/device/Device.h"
#include "game/app/services/MusicManager.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillModel.h"
#include "game/opening/PiantouView.h"
#include "game/opening/match/Script.h"
#include "game/opening/match/TJieshuo.h"
#include "game/opening/match/TQiu.h"
#include "game/opening/match/TQiuyuan.h"
#include "game/opening/match/TShemendian.h"
#include "game/platform/PlatformUtil.h"

#include <utility>

namespace zuqiu {

BOUND_MEMBERS(TQiuchang, pitch, saichangView, readyView, myScoreLabel, opponentScoreLabel, timeLabel, myNameLabel,
	opponentNameLabel, myIconBgSprite, myIconSprite, opponentIconBgSprite, opponentIconSprite, jiasuButton,
	shemenButton, skillAnimation, skillName, skillLevel, goalSkeletonAnimation, shemendian, zhedang, colliderView,
	tipContainer, blackPanel)
BOUND_HANDLERS(TQiuchang, onPressJiasu, onReleaseJiasu, onClickShemen, onClickSkill, clickSkip)

TQiuchang::TQiuchang() = default;
TQiuchang::~TQiuchang() = default;

static const std::string folder = "Prefabs/tutorial/dianfengzhizhan/";

void TQiuchang::onStart() {
	engine::Device::setFocusNeeded(true);
	goalSkeletonAnimation->setActive(false);
	shemendian->shemendianModel->setActive(false);
	skillName->setText("");
	skillLevel->setText("");
	SkeletonFactory::init();
	showTeams();
	script = std::make_unique<Script>(*this);
}

void TQiuchang::onDestroy() {
	engine::Device::setFocusNeeded(false);
}

// The user's club, years before they came.
void TQiuchang::showTeams() {
	const User user = currentPlayer();
	myNameLabel->setText(user.teamName);
	myIconBgSprite->setSprite(user.iconBg);
	myIconSprite->setSprite(user.icon);
	opponentNameLabel->setText(engine::interfaceText("dianfengzhizhan.opponent"));
	opponentIconBgSprite->setSprite("iconBg_3");
	opponentIconSprite->setSprite("icon_5");
}

void TQiuchang::onUpdate() {
	if (!script) return; // it has a mistake, which has been logged
	if (!stop) showClock();
	placeFinger();
	answerKeys();
	script->advance();
}

void TQiuchang::showClock() {
	constexpr double timeScale = 69.230774; // the clock's seconds in one of the match
	const int seconds = int(time * timeScale);
	timeLabel->setText(engine::formatText("{0:00}:{1:00}", seconds / 60, seconds % 60));
}

// Setting up

void TQiuchang::initQiumen() {
	pitch->initQiumen();
}

void TQiuchang::initQiu() {
	qiu = &pitch->addObject<TQiu>("qiu");
	qiu->qiuchang = this;
	pitch->ball = &qiu->node();
}

static std::vector<std::string> linesOf(const std::string& file) {
	return engine::split(engine::Resources::read(folder + file), "\n");
}

void TQiuchang::initQiuyuan() {
	constexpr std::size_t players = 22, playersOfTeam = players / 2;
	for (const std::string& line : linesOf("t_data"))
		if (!line.empty()) steps.push_back(readKeyframe(line));
	const std::vector<std::string> footballers = linesOf("t_footballer");
	for (std::size_t number = 0; number < players; ++number) {
		const std::vector<std::string> fields = engine::split(footballers.at(number), ";");
		auto& player = pitch->addObject<TQiuyuan>("qiuyuan");
		player.qiuchang = this;
		player.isMyTeam = number < playersOfTeam;
		player.group = player.isMyTeam ? Pitch::GROUP_RIGHT : Pitch::GROUP_LEFT;
		player.nickName = fields.at(1);
		player.type = fields.at(2);
		player.quality = fields.at(3);
		player.initSkin(fields.at(4));
		qiuyuan.emplace_back(&player);
	}
	nextStepData();
	placeAll();
	for (const auto& player : qiuyuan) player->velocity = {player->isMyTeam ? 1.f : -1.f, 0};
}

void TQiuchang::initSkill(const std::string& skinName) {
	SkeletonFactory::initSkillSkin(skinName);
}

// Keyframes

// "12.5;x,y;…;x,y,z": the time, 22 players, the ball.
TQiuchang::Keyframe TQiuchang::readKeyframe(const std::string& line) {
	const std::vector<std::string> fields = engine::split(line, ";");
	Keyframe keyframe{.time = std::stof(fields.front())};
	for (std::size_t i = 1; i < fields.size(); ++i) {
		const std::vector<std::string> place = engine::split(fields[i], ",");
		keyframe.places.push_back(
			{std::stof(place.at(0)), std::stof(place.at(1)), place.size() > 2 ? std::stof(place[2]) : 0});
	}
	return keyframe;
}

bool TQiuchang::doMove() {
	if (stop) return false;
	time += MatchObject::deltaTime;
	if (nextTime != 0) {
		for (std::size_t i = 0; i < qiuyuan.size(); ++i) qiuyuan[i]->approach(nextPs[i]);
		qiu->approach(nextPs.back());
		if (time < double(nextTime)) return false;
	}
	nextStepData();
	return true;
}

void TQiuchang::nextStepData() {
	if (steps.empty()) {
		nextTime = 0;
		nextPs.clear();
		return;
	}
	const float duration = steps.front().time - std::exchange(nextTime, steps.front().time);
	nextPs = std::move(steps.front().places);
	steps.pop_front();
	for (std::size_t i = 0; i < qiuyuan.size(); ++i) qiuyuan[i]->headFor(nextPs[i], duration);
	qiu->headFor(nextPs.back(), duration);
}

void TQiuchang::placeAll() {
	for (std::size_t i = 0; i < qiuyuan.size(); ++i) qiuyuan[i]->setPosition(nextPs[i]);
	qiu->setPosition(nextPs.back());
}

// On top of the match

void TQiuchang::showJieshuo(const std::string& msg, float showTime, int mmNumber, const engine::Handler<>& closed) {
	hideJieshuo();
	currentJieshuo = &engine::Layout::create<TJieshuo>(folder + "t_jieshuo", tipContainer.get());
	mmNumber == 1 ? currentJieshuo->showMm2(msg) : currentJieshuo->showMm1(msg);
	currentJieshuo->showTime = showTime;
	currentJieshuo->_closeHandler.add(closed);
}

void TQiuchang::hideJieshuo() {
	if (currentJieshuo) currentJieshuo->destroy();
}

void TQiuchang::showFinger(bool showBig, engine::Node& control, const Vec3& offset) {
	hideFinger();
	const char* const size = showBig ? "big" : "small";
	currentFinger = &engine::Layout::create(std::string("Prefabs/tutorial/finger_click_") + size, tipContainer.get());
	pointedControl = &control;
	fingerOffset = offset;
	placeFinger();
}

void TQiuchang::placeFinger() {
	if (currentFinger && pointedControl)
		currentFinger->setPosition(tipContainer->toLocal(pointedControl->worldPosition()) + fingerOffset);
}

void TQiuchang::hideFinger() {
	if (currentFinger) currentFinger->destroy();
}

// The user's controls

constexpr int sprintStep = 900;

// The same as in any match.
void TQiuchang::answerKeys() {
	const engine::Keys& keys = engine::Keys::current();
	if (keys.wentDown(engine::Key::J)) onPressJiasu();
	if (keys.wentUp(engine::Key::J)) onReleaseJiasu();
	if (keys.wentDown(engine::Key::K)) onClickShemen();
	if (keys.wentDown(engine::Key::One)) onClickSkill();
}

static void record(const std::string& content, const std::string& step, const char* operation) {
	PlatformUtil::submitTutorialRecord("dianfengzhizhan", content, step, operation);
}

void TQiuchang::onPressJiasu() {
	if (stepIndex != sprintStep) return;
	record("按住加速按钮", "1", "1");
	stop = false;
	if (currentJieshuo) currentJieshuo->setActive(false);
	SkeletonFactory::loadQiuyuanMaterail("jiasu_1");
	SkillModel* const dust = SkillModel::generateModel(-0.5f);
	TQiuyuanModel& runner = *qiuyuan[striker]->qiuyuanModel;
	runner.addSkillModel(dust);
	runner.skeletonAnimation->set(0, TQiuyuanModel::sprint, true);
	dust->skeletonAnimation->set(0, "texiao_jiasu_1_1_1", true);
}

void TQiuchang::onReleaseJiasu() {
	if (stepIndex != sprintStep) return;
	stop = true;
	if (currentJieshuo) currentJieshuo->setActive(true); // whoever only taps is told again to hold the button
	qiuyuan[striker]->qiuyuanModel->clearSkillModels();
}

void TQiuchang::onClickShemen() {
	script->tap("shot");
}

void TQiuchang::onClickSkill() {
	script->tap("skill");
}

void TQiuchang::clickSkip() {
	record("跳过", std::to_string(stepIndex), "0");
	MusicManager::Instance().stopQiuchangAllEffect();
	SkeletonFactory::clearQiuyuanSkin();
	piantouView->closePiantou();
}

} // namespace zuqiu

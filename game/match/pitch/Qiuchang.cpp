#include "game/match/pitch/Qiuchang.h"

#include "engine/core/Clock.h"
#include "engine/device/Device.h"
#include "engine/input/Keys.h"
#include "engine/storage/Preferences.h"
#include "game/app/MainController.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/services/MusicManager.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/MatchLessons.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ShuaidaoState.h"
#include "game/match/skill/SkillButton.h"
#include "game/match/skill/SkillRobot.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>

// What happens in every frame, and what the user can do. QiuchangSetUp.cpp puts a match together; QiuchangRules.cpp has
// the clock, restarts and goals.

using engine::Key;
using engine::Keys;

namespace zuqiu {

BOUND_MEMBERS(Qiuchang)
BOUND_HANDLERS(Qiuchang)

Qiuchang::Qiuchang() = default;
Qiuchang::~Qiuchang() = default;

void Qiuchang::onStart() {
	if (!qiuchangView) return;
	if (!qiuchangView->hasTeams()) {
		qiuchangView->clickClose();
		return MainController::instance().showAlert(engine::interfaceText("request.network.error"));
	}
	engine::Device::setSleepAllowed(false);
	engine::Device::onClose.add({this, &Qiuchang::askBeforeClosing});
	initQiuchang();
	start("sounds", MusicManager::Instance().readQiuchangEffects());
}

// A match also ends when the session does. Then no button of the result screen cleans up.
void Qiuchang::onDestroy() {
	MusicManager::Instance().stopQiuchangAllEffect(); // a special shot may still be on its way
	engine::Device::setSleepAllowed(true);
	engine::Device::setFocusNeeded(false);
	engine::Device::onClose.remove({this, &Qiuchang::askBeforeClosing});
}

void Qiuchang::onUpdate() {
	if (isSeen()) engine::Device::setFocusNeeded(isUnderWay() && !tuoguan);
	if (!isUnderWay()) return;
	checkShemen();
	if (panel) {
		panel->showNuqi(*kongzhiQiudui);
		panel->setLeavable(!stop);
	}
	leftQiudui->calculateDist();
	rightQiudui->calculateDist();
	for (const auto& button : skillBtns) button->excute();
	if (!stop) {
		countDown();
		hanhua();
		checkCanSkip();
	}
	if (!stop && !wait) {
		checkFangshou();
		checkZuiQiu();
		checkFocus();
		focus();
		holdJiasu();
		if (skillRobot) skillRobot->excute();
	}
	keyOper();
}

void Qiuchang::setZhedang(bool shown) {
	if (panel) panel->zhedang->setActive(shown);
}

void Qiuchang::playSound(const std::string& name, bool loop) const {
	if (isSeen() && !name.empty()) MusicManager::Instance().playQiuchangEffect(name, loop);
}

void Qiuchang::stopSound(const std::string& name) const {
	if (isSeen()) MusicManager::Instance().stopQiuchangEffect(name);
}

Qiudui& Qiuchang::opponentQiudui() const {
	return kongzhiQiudui == leftQiudui ? *rightQiudui : *leftQiudui;
}

void Qiuchang::addFocus(Qiuyuan* qiuyuan) {
	if (std::ranges::find(focusQiuyuan, qiuyuan) == focusQiuyuan.end()) focusQiuyuan.push_back(qiuyuan);
}

// The frame's steps

// The user may shoot while their side has the ball in the half it attacks; the rim shows when it is worth a try.
void Qiuchang::checkShemen() {
	if (!panel) return;
	const Qiudui& mine = myQiudui();
	panel->setShemenEnabled(qiu->group == mine.group && qiu->position().x * mine.jingongQiumen->centre.x > 0);
	const Qiuyuan* const owner = qiu->owner && qiu->owner->group == mine.group ? qiu->owner : nullptr;
	panel->showShemen(owner && !stop && owner->doorDist < Config::DIST_SHEMEN, owner && owner->isAboutToShoot());
}

void Qiuchang::hanhua() {
	constexpr int playersOfTeam = 11;
	hanhuaTime += deltaTime;
	if (hanhuaTime <= 1) return;
	hanhuaTime = 0;
	const int drawn = int(engine::Random::current().integer(0, 2 * playersOfTeam - 1));
	if (drawn >= playersOfTeam)
		rightQiudui->hanhua(drawn - playersOfTeam);
	else
		leftQiudui->hanhua(drawn);
}

void Qiuchang::checkFangshou() {
	for (const auto* team : {&leftQiudui, &rightQiudui})
		for (Qiuyuan* player : (*team)->qiuyuan) player->clearFangshouQiuyuan();
	for (Qiuyuan* left : leftQiudui->qiuyuan) {
		for (Qiuyuan* right : rightQiudui->qiuyuan) {
			const float distance = engine::distance(left->position(), right->position());
			if (distance < right->fangshouBanjing) right->addFangshouQiuyuan(left);
			if (distance < left->fangshouBanjing) left->addFangshouQiuyuan(right);
		}
	}
}

void Qiuchang::checkZuiQiu() {
	leftQiudui->checkZuiQiu();
	rightQiudui->checkZuiQiu();
	zhengQiu();
}

// Two opponents who wait for a high ball push each other.
void Qiuchang::zhengQiu() {
	Qiuyuan* const left = leftQiudui->getFocusQiuyuan();
	Qiuyuan* const right = rightQiudui->getFocusQiuyuan();
	const auto isThere = [](const Qiuyuan* player) { return player && player->qiuDist < Config::BANJIN_KONGQIU; };
	if (!qiu->status.gaokongQiu || !isThere(left) || !isThere(right)) {
		zhengQiuTime = 0;
		return;
	}
	addFocus(left);
	addFocus(right);
	if (zhengQiuTime <= Config::TIME_ZHENGGQIU) {
		zhengQiuTime += deltaTime;
		return;
	}
	zhengQiuTime = 0;
	const bool leftLost = left->shentiDuikang(*right);
	const bool rightLost = right->shentiDuikang(*left);
	left->qiuyuanModel->qiangQiu();
	right->qiuyuanModel->qiangQiu();
	if (leftLost && !leftQiudui->yuanfenBuff.currentDikang()) left->changeState(generateState<ShuaidaoState>(*left));
	if (rightLost && !rightQiudui->yuanfenBuff.currentDikang())
		right->changeState(generateState<ShuaidaoState>(*right));
}

void Qiuchang::checkFocus() {
	if (!qiu->owner) return;
	qiudui(qiu->owner->group).zhixingQiuyuan.push_back(qiu->owner);
	addFocus(qiu->owner);
}

void Qiuchang::focus() {
	const auto contains = [](const auto& list, Qiuyuan* player) {
		return std::ranges::find(list, player) != list.end();
	};
	for (Qiuyuan* player : lastFocus)
		if (!contains(focusQiuyuan, player)) player->showNengliang(false);
	for (Qiuyuan* player : focusQiuyuan)
		if (!contains(lastFocus, player)) player->showNengliang(true);
	lastFocus = std::move(focusQiuyuan);
	focusQiuyuan.clear();
}

// While the sprint button is held, whoever comes to the ball next sprints too, if he has the energy.
void Qiuchang::holdJiasu() {
	const Qiuyuan* const player = myQiudui().getFocusQiuyuan();
	if (!isJiasuHeld || !player || player->buff.kongzhiJiasu) return;
	if (player->dangqiannengliang > Config::NENGLIANG_JIASU_MIN) jiasu(true);
}

static constexpr double reading = 2; // seconds of real time to read the question; they pass even if the game hangs

void Qiuchang::keyOper() {
	const Keys& keys = Keys::current();
	if (MainController::exists()) {
		MainController& main = MainController::instance();
		if ((keys.wentUp(Key::Escape) || (isClosing && !isAsking)) && !main.isBackKeyTaken()) abandon();
		// A question that had to wait for play to go on is unexpected: Enter may have been meant for something else.
		const bool isReading = isAsking && isClosing && engine::Clock::realTime() - toldToClose < reading;
		if (keys.wentDown(Key::Return) && !isReading) {
			if (main.dialog().isActive())
				main.dialog().clickOk();
			else if (canSkip && !main.isBackKeyTaken()) // not behind a lesson
				skip();
		}
	}
	if (keys.wentDown(Key::J)) pressJiasu();
	if (keys.wentUp(Key::J)) releaseJiasu();
	if (keys.wentDown(Key::K) && panel && panel->shemenButton->isUsable()) shemen(); // same as the button
	constexpr Key numbers[] = {Key::One, Key::Two, Key::Three};
	for (std::size_t i = 0; i < skillBtns.size() && i < std::size(numbers); ++i)
		if (keys.wentDown(numbers[i])) skillBtns[i]->OnClick();
}

// Asks only once: closing the window again goes through, unless there was no time yet to read the question.
void Qiuchang::askBeforeClosing(bool& asks) {
	constexpr double waiting = 10; // seconds that the question may take to appear: a goal is celebrated first
	if (!isUnderWay()) return;
	const double now = engine::Clock::realTime();
	if (isClosing) {
		asks = now - toldToClose < (isAsking ? reading : waiting);
	} else if (!isAsking && !MainController::instance().isBackKeyTaken()) {
		asks = isClosing = true;
		toldToClose = now;
	}
}

// The user's commands

void Qiuchang::shemen() {
	Qiuyuan* const owner = qiu ? qiu->owner : nullptr;
	if (stop || !owner || owner->group != myQiudui().group) return;
	MatchLessons::current().updateShemenState(true);
	owner->controlShemen();
}

void Qiuchang::jiasu(bool isJiasu) {
	Qiuyuan* const player = kongzhiQiudui ? kongzhiQiudui->getFocusQiuyuan() : nullptr;
	if (!player) return;
	MatchLessons::current().updateJiasuState(true);
	player->controlJiasu(isJiasu);
}

void Qiuchang::pressJiasu() {
	isJiasuHeld = true;
	playSound("sound_sprint");
	jiasu(true);
}

void Qiuchang::releaseJiasu() {
	isJiasuHeld = false;
	jiasu(false);
}

void Qiuchang::clickTuoguan() {
	tuoguan = !tuoguan;
	engine::Preferences::setInt(FLAG_TUOGUAN_PRE + std::to_string(input.userId), 1);
	engine::Preferences::setInt(FLAG_TUOGUAN_ON, tuoguan ? 1 : 0);
	if (!panel) return;
	panel->tuoguanTip->setActive(false);
	panel->showTuoguan(tuoguan);
}

// Skill slots

void Qiuchang::addSkill(const FootballerSkillView* skill) {
	MatchLessons::current().updateSkillState(true);
	const auto empty = std::ranges::find_if(skillBtns, [](const auto& button) { return !button->currentState; });
	if (empty != skillBtns.end()) (*empty)->changeSkill(skill);
}

void Qiuchang::removeSkill(int index) {
	for (const auto& button : skillBtns)
		if (button->index == index) button->changeSkill(nullptr);
}

bool Qiuchang::removeAllSkill() {
	bool any = false;
	for (const auto& button : skillBtns) {
		any = any || button->currentState;
		removeSkill(button->index);
	}
	return any;
}

void Qiuchang::addRobotSkill(const FootballerSkillView* skill) {
	skillRobot->addSkill(skill);
}

void Qiuchang::removeRobotSkill(int index) {
	skillRobot->removeSkill(index);
}

bool Qiuchang::removeAllRobotSkill() {
	if (!skillRobot) return false; // before the kick-off
	bool any = false;
	for (int slot = 0; slot < int(skillRobot->states.size()); ++slot) {
		any = any || skillRobot->states[slot];
		removeRobotSkill(slot);
	}
	return any;
}

} // namespace zuqiu

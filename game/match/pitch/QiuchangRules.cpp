#include "game/match/pitch/Qiuchang.h"

#include "engine/core/Clock.h"
#include "engine/core/Numbers.h"
#include "engine/storage/Preferences.h"
#include "game/app/MainController.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/services/MusicManager.h"
#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/MatchFinish.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/pitch/Zhenrong.h"
#include "game/match/scenery/QiumenModel.h"
#include "game/match/team/Qiudui.h"

#include <iterator>
#include <utility>

// Clock, half-time, restarts, goals and the end of the match.

namespace zuqiu {

void Qiuchang::tellBoth(MainType event) {
	leftQiudui->yuanfenExcute(event);
	rightQiudui->yuanfenExcute(event);
}

// The clock

void Qiuchang::countDown() {
	if (!kaichang) return;
	time += deltaTime;
	const bool isFirstHalf = gameStatus == GAME_STATUS_FIRST_HALF;
	const double end = isFirstHalf ? gameTime * 0.5f : gameTime;
	const bool isShotFlying = qiu->status.sheMenStatus; // it is played out first
	if (time < end) {
		const int seconds = engine::roundToZero(time * timeScale);
		if (panel) panel->showTime(engine::formatText("{0:00}:{1:00}", seconds / 60, seconds % 60));
	} else if (isFirstHalf) {
		time = end;
		if (panel) panel->showTime("45:00");
		if (!isShotFlying) {
			stop = true;
			start("halfTime", halfTime());
		}
	} else {
		if (panel) panel->showTime("90:00");
		if (!isShotFlying) gameOver(GameFinishType::NORMAL);
	}
	tellBoth(MainType::WhenCountdown);
}

engine::Routine Qiuchang::halfTime() {
	if (panel) panel->showHalf("rest");
	co_await engine::seconds(1);
	readySecondHalf();
	if (panel) panel->showHalf("second_half");
	co_await engine::seconds(1);
	if (panel) panel->showHalf("");
	startSecondHalf();
}

void Qiuchang::readySecondHalf() {
	qiu->reStart();
	std::swap(leftQiudui, rightQiudui);
	for (const int side : {GROUP_LEFT, GROUP_RIGHT}) {
		Qiudui& team = qiudui(side);
		const bool isLeft = side == GROUP_LEFT;
		team.group = side;
		team.kongdang = Zhenrong::loadZhenrong(*team.formation, side, !isLeft).kongdang;
		team.jingongQiumen = isLeft ? leftQiumen.get() : rightQiumen.get();
		team.fangshouQiumen = isLeft ? rightQiumen.get() : leftQiumen.get();
	}
	leftQiudui->reStart(false, true);
	rightQiudui->reStart(true, true);
}

void Qiuchang::startSecondHalf() {
	qiu->group = GROUP_RIGHT;
	gameStatus = GAME_STATUS_SECOND_HALF;
	qiu->reStart();
	stop = wait = kaichang = false;
}

// A user who leads by this much may skip the rest.
void Qiuchang::checkCanSkip() {
	if (canSkip) return;
	struct Lead {
		int minute, goals;
	};
	constexpr Lead leads[] = {{40, 3}, {35, 4}, {30, 5}, {25, 6}, {20, 7}};
	const double minute = time * timeScale / 60;
	const auto* needed = std::ranges::find_if(leads, [&](const Lead& lead) { return minute > lead.minute; });
	canSkip = needed != std::end(leads) && myScore - opponentScore >= needed->goals;
	if (canSkip && panel) panel->showSkip(true);
}

// Restarts go to the side that did not touch the ball last.

void Qiuchang::jiewaiQiu() {
	if (stop) return;
	wait = true;
	qiudui(1 - qiu->group).jiewaiQiu();
	qiudui(qiu->group).reset();
}

void Qiuchang::jiaoQiu() {
	if (stop) return;
	wait = true;
	qiudui(qiu->group).jiaoQiuPaowei();
	qiudui(1 - qiu->group).jiaoQiu();
}

void Qiuchang::shoumenyuanQiu() {
	if (stop) return;
	wait = true;
	qiudui(1 - qiu->group).shoumenyuanQiu();
	qiudui(qiu->group).reset();
}

void Qiuchang::reset() {
	if (stop) return;
	wait = true;
	leftQiudui->reset();
	rightQiudui->reset();
}

void Qiuchang::goon() {
	wait = false;
	leftQiudui->goon();
	rightQiudui->goon();
}

// Goals

void Qiuchang::goal() {
	if (gameStatus == GAME_STATUS_OVER) return;
	playSound("sound_jinqiu");
	qiu->group = qiu->position().x > 0 ? GROUP_RIGHT : GROUP_LEFT;
	Qiudui& scorers = qiudui(qiu->group);
	if (!scorers.isMyTeam) playSound("sound_groan"); // over the other side's cheers
	const bool isJueSha = scorers.isMyTeam && checkIsJueSha();
	++(scorers.isMyTeam ? myScore : opponentScore);
	if (panel) panel->showScore(myScore, opponentScore);
	tellBoth(MainType::WhenJinqiu);
	qiudui(1 - qiu->group).addNuqi(Config::NUQI_SHIQIU);

	qiu->tingzhi();
	stop = cheers = true;
	kaichang = false;
	for (const int side : {GROUP_LEFT, GROUP_RIGHT}) {
		if (side == qiu->group)
			qiudui(side).qingzhu();
		else
			qiudui(side).jusang();
	}
	if (panel)
		panel->showGoal(scorers.isMyTeam, isJueSha, {this, &Qiuchang::goalShown});
	else
		goalShown();
}

// A late winner: the user breaks a tie just before the end.
bool Qiuchang::checkIsJueSha() const {
	constexpr int lastMinutes = 86;
	return myScore == opponentScore && engine::roundToZero(time * timeScale / 60) > lastMinutes;
}

void Qiuchang::goalShown() {
	start("restartAfterGoal", restartAfterGoal());
}

engine::Routine Qiuchang::restartAfterGoal() {
	qiu->reStart();
	leftQiudui->reStart(qiu->group != GROUP_LEFT, false);
	rightQiudui->reStart(qiu->group != GROUP_RIGHT, false);
	co_await engine::seconds(1);
	for (const auto& goal : {leftQiumen, rightQiumen}) goal->qiumenModel->mend();
	qiu->group = 1 - qiu->group; // those who conceded kick off
	stop = wait = kaichang = cheers = false;
}

// The end

void Qiuchang::skip() {
	if (stop || gameStatus == GAME_STATUS_OVER) return;
	engine::Preferences::setInt(FLAG_SKIP_PRE + std::to_string(input.userId), 1);
	gameOver(GameFinishType::SKIP);
}

void Qiuchang::abandon() {
	if (stop) return;
	isAsking = true;
	stop.hold(); // nobody concedes a goal while reading
	toldToClose = engine::Clock::realTime();
	MainController::instance().showConfirm(engine::interfaceText("qiuchang.giveup.confirm.msg"),
		{this, &Qiuchang::toAbandon}, {this, &Qiuchang::endQuestion});
}

void Qiuchang::endQuestion() {
	isAsking = isClosing = false;
	stop.letGo();
}

void Qiuchang::toAbandon() {
	endQuestion();
	gameOver(GameFinishType::ABANDON);
}

void Qiuchang::gameOver(const std::string& finishType) {
	if (gameStatus == GAME_STATUS_OVER) return;
	stop = true;
	gameStatus = GAME_STATUS_OVER;
	if (isAsking) MainController::instance().dialog().clickCancel();
	stopAll();
	if (panel) panel->hideBanners();
	for (const auto* team : {&leftQiudui, &rightQiudui})
		if (*team) (*team)->endSkills();
	if (qiu) qiu->tingzhi(); // a special shot ends too
	MusicManager::Instance().stopQiuchangAllEffect();
	if (finishType == GameFinishType::NORMAL) playSound("sound_full_time");
	if (finishType == GameFinishType::ABANDON) myScore = opponentScore = 0;
	lastFinishType = finishType;
	if (finish) finish->toFinishMatch();
}

} // namespace zuqiu

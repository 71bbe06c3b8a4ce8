#include "game/data/time/GameTime.h"

#include "engine/core/Clock.h"
#include "game/data/player/UserDao.h"

#include <algorithm>
#include <utility>

using engine::Clock;
using engine::DateTime;

GameTime::GameTime() : lastSystemTime(Clock::realTime()), _syncServerTime(DateTime::now()) {}

GameTime& GameTime::instance() {
	static GameTime time;
	return time;
}

void GameTime::resetSyncTime(DateTime serverTime) {
	_syncClientTime = Clock::realTime();
	_syncServerTime = serverTime;
}

DateTime GameTime::currentTime() const {
	return _syncServerTime + (Clock::realTime() - _syncClientTime);
}

CountdownResult GameTime::countDown() {
	CountdownResult result;
	if (!user) user = DaoManager::userDao->currentUser();
	if (!user) return result;

	const double now = Clock::realTime();
	const double elapsed = now - std::exchange(lastSystemTime, now);
	if (elapsed < 0) return result;

	result.pvePowerChange = powerIsDue(pvePowerTime, elapsed, TIME_PVE_POWER, &User::autoIncreasePvePower);
	result.pvpPowerChange = powerIsDue(pvpPowerTime, elapsed, TIME_PVP_POWER, &User::autoIncreasePvpPower);
	result.primarySecond = nextPrimarySecond = std::max(nextPrimarySecond - elapsed, 0.0);
	result.middleSecond = nextMiddleSecond = std::max(nextMiddleSecond - elapsed, 0.0);
	result.seniorSecond = nextSeniorSecond = std::max(nextSeniorSecond - elapsed, 0.0);
	return result;
}

// Adds at most one point, however much time has passed, and restarts the timer with the overshoot added to it.
bool GameTime::powerIsDue(double& time, double elapsed, double period, void (User::*increase)()) {
	time -= elapsed;
	if (time >= 0) return false;
	time = period - time;
	user = DaoManager::userDao->currentUser();
	if (!user) return false;
	(*user.*increase)();
	DaoManager::userDao->update(*user);
	return true;
}

void GameTime::refreshGameTime(double pvePowerTime_, double pvpPowerTime_, double nextPrimarySecond_,
	double nextMiddleSecond_, double nextSeniorSecond_) {
	pvePowerTime = pvePowerTime_;
	pvpPowerTime = pvpPowerTime_;
	nextPrimarySecond = nextPrimarySecond_;
	nextMiddleSecond = nextMiddleSecond_;
	nextSeniorSecond = nextSeniorSecond_;
	lastSystemTime = Clock::realTime();
}

#pragma once

#include "engine/core/DateTime.h"
#include "game/data/player/User.h"

#include <optional>

// What one tick of the countdowns brought.
struct CountdownResult {
	bool pvePowerChange = false; // a point was due
	bool pvpPowerChange = false;
	double primarySecond = 0; // seconds left until the free recruit
	double middleSecond = 0;
	double seniorSecond = 0;
};

// The game's current time, which follows the game server rather than the device, and the five timers that run on it:
// the two powers and the three free recruits. The server's answers set the timers; in between they count down here,
// even while the game is in the background.
class GameTime {
public:
	static constexpr double TIME_PVE_POWER = 300;
	static constexpr double TIME_PVP_POWER = 300;
	static constexpr double TIME_PRIMARY = 14400;
	static constexpr double TIME_MIDDLE = 86400;
	static constexpr double TIME_SENIOR = 259200;

	GameTime();
	static GameTime& instance();

	void resetSyncTime(engine::DateTime serverTime);
	engine::DateTime currentTime() const;

	CountdownResult countDown();
	void refreshGameTime(double pvePowerTime, double pvpPowerTime, double nextPrimarySecond, double nextMiddleSecond,
		double nextSeniorSecond);

private:
	bool powerIsDue(double& time, double elapsed, double period, void (User::*increase)());

	double lastSystemTime;
	double pvePowerTime = TIME_PVE_POWER;
	double pvpPowerTime = TIME_PVP_POWER;
	double nextPrimarySecond = TIME_PRIMARY;
	double nextMiddleSecond = TIME_MIDDLE;
	double nextSeniorSecond = TIME_SENIOR;
	std::optional<User> user;
	double _syncClientTime = 0;
	engine::DateTime _syncServerTime;
};

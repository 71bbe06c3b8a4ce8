#pragma once

#include "game/app/Toolkit.h"

#include <string>
#include <vector>

class RewardDetailCell;
struct UserOnlineReward;

// The present for staying in the game, and how long until it is due. A part of the home screen, which passes in its own
// reward and marks it as finished when the time is up.
class OnlineRewardWindow : public Component {
public:
	Handlers<> refreshHandler; // called once, when the reward was received

	void initView(const UserOnlineReward* uOnlineReward); // null hides the window
	void closeMyWindow() { setActive(false); }

	// Seconds until a reward is due, at least 0. They count from the game's start, or from the last one received.
	static double secondsUntil(const UserOnlineReward& reward);
	static std::string countdownText(double seconds); // "05:59"; whole hours are left out

private:
	BOUND(OnlineRewardWindow)

	void clickReceive();
	Routine countDown();
	static Routine receive(Ref<OnlineRewardWindow> window, std::int64_t id, std::int64_t rewardId);

	Ref<Button> receiveButton;
	Ref<Label> receiveButtonLabel;
	std::vector<Ref<RewardDetailCell>> rewards;
	const UserOnlineReward* uOnlineReward = nullptr;
};

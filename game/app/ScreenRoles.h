#pragma once

#include "game/app/PlatformServices.h"

#include <cstdint>

struct ListCoseResponse;
struct UserArenaWithRank;
struct UserEvent;
struct UserFootballer;

// What the shell asks of particular screens when one of them is open. The screen derives from its role as well.

// "login"
class LoginScreen {
public:
	virtual ~LoginScreen() = default;
	virtual void hideNotice() = 0; // the size of the screen has changed
	// The partner's SDK has signed somebody in, or not: "user id|result code".
	virtual void znSdkLoginCallback(const std::string& callbackMsg) = 0;
};

// "welcome"
class HomeScreen {
public:
	virtual ~HomeScreen() = default;
	virtual void updateReminderStatus() = 0;
	virtual void clickNews() {}
};

// "train"
class TrainScreen {
public:
	virtual ~TrainScreen() = default;
	virtual void clickTrain() = 0;
};

// "trainListView": whom to train. The choice stands in SceneParameters::TRAIN_FOOTBALLER_ID then.
class TrainListScreen {
public:
	virtual ~TrainListScreen() = default;
	engine::Handlers<> selectHandler;
};

// "coseView", the chat
class ChatScreen {
public:
	virtual ~ChatScreen() = default;
	virtual void autoRefreshView(const ListCoseResponse& response) = 0;
};

// "charactorDetail": a footballer's card. With user footballer id 0 it shows a card that the player may not own.
class FootballerDetailScreen {
public:
	virtual ~FootballerDetailScreen() = default;
	virtual void preInit(
		std::int64_t userFootballerId, std::int64_t cardId, bool canUpgradeSkill, bool showOperations) = 0;
};

// "skillDetailView": the first or second skill of a footballer, or of a card that the player may not own.
class SkillDetailScreen {
public:
	virtual ~SkillDetailScreen() = default;
	virtual void preInit(
		const UserFootballer* footballer, std::int64_t cardId, int skillIndex, bool canUpgradeSkill) = 0;
};

// "powerConfirmView": offers to refill the energy of campaign or of rival matches.
class PowerDialog {
public:
	virtual ~PowerDialog() = default;
	virtual void initView(bool isPvePower) = 0;
};

// "popBuyView": buys several of one thing for cash. Whoever opens it says what; `bought` is called after a purchase.
class PurchaseDialog {
public:
	virtual ~PurchaseDialog() = default;
	virtual void preinit4BuyProp(std::int64_t propId) = 0;
	virtual void preinit4BuyTollgateChance(std::int64_t tollgateId, engine::Handler<> bought) = 0;
	virtual void preinit4BuyTrainChance(engine::Handler<> bought) = 0;
	virtual void preinit4BuyArenaChance(
		const UserArenaWithRank& userArena, engine::Handler<const UserArenaWithRank&> bought) = 0;
	virtual void preinit4BuyConsortiumTaskTimes(engine::Handler<> bought) = 0;
};

// "loadingViewProgress": runs its bar to the end while data is loaded, then calls back.
class LoadingProgressScreen {
public:
	static constexpr std::int32_t SPEED_SLOW = 1, SPEED_MID = 10, SPEED_FAST = 30; // percent a second
	// Gets what `init` was given, and the result.
	using ProgressFinish = engine::Handler<const LoginCallback&, const LoginResult&>;

	virtual ~LoadingProgressScreen() = default;
	virtual void init(ProgressFinish handler, LoginCallback resultDelegate) = 0;
	virtual void loadDataFinish(const LoginResult& result) = 0;
	virtual void changeSpeed(std::int32_t speed) = 0;
};

// The layout "Prefabs/fightCapacityChangeAnimatiion": counts from the old to the new team strength and removes itself.
class FightCapacityChange {
public:
	virtual ~FightCapacityChange() = default;
	virtual void initAnimationView(std::int32_t preCapacity, std::int32_t finalCapacity) = 0;
};

// "eventTriggerView": a match or a sweep has triggered an event.
class EventTriggerScreen {
public:
	virtual ~EventTriggerScreen() = default;
	virtual void showEvent(const UserEvent& event) = 0;
};

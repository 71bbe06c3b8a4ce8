#pragma once

#include "game/app/BaseController.h"
#include "game/app/BaseView.h"
#include "game/app/Navigation.h"
#include "game/app/PlatformServices.h"
#include "game/app/roles/GuidedTutorial.h"
#include "game/app/roles/LoadingProgressScreen.h"

#include <cstdint>
#include <string>
#include <vector>

struct ListCoseResponse;
struct RewardDetail;

// The one controller of the game: opens and closes screens, and does what concerns all of them.
class MainController : public BaseController {
public:
	static MainController& instance();
	static bool exists();

	// Opens a screen in place of all open ones. Returns false if the player's level is too low, and tells the player.
	bool gotoView(const std::string& viewName);
	bool gotoView(const std::string& viewName, const std::string& returnBackViewName); // closing it leads there
	// Opens a screen on top of the current one. Returns false as above.
	bool popView(const std::string& viewName, CloseViewHandler closeHandler = {});

	// Whether that screen can be opened now. `mayOpen` also tells the player why not.
	static bool canOpen(const std::string& viewName);
	bool mayOpen(const std::string& viewName);

	// `popView` for a screen that is to be told something before it starts. Null if none of that kind has opened.
	//	if (auto* detail = main.popViewAs<FootballerDetailScreen>(VHConstanString::VIEW_CHARACTOR_DETAIL))
	//		detail->preInit(0, cardId, false, false);
	template <class Screen>
	Screen* popViewAs(const std::string& viewName, CloseViewHandler closeHandler = {}) {
		return popView(viewName, std::move(closeHandler)) ? currentViewAs<Screen>() : nullptr;
	}

	// The screen on top, or null. Right after a screen was opened it is that one, created but not yet started.
	BaseView* currentView() const { return _currentView.get(); }
	template <class T>
	T* currentViewAs() const {
		return dynamic_cast<T*>(currentView());
	}
	const std::vector<Ref<BaseView>>& views() const { return _views; } // the open ones, bottom first
	const Navigation& navigation() const { return history; }

	void gotoRecharge();
	void showRechargeConfirm(const std::string& message);
	bool isPlayerReadable = true; // false if the player's data on this device was lost
	bool bShowFormation = false;  // the home screen opens the formation once

	// The popup of what the player has received.
	void showRewardAnimation(std::int64_t rewardId, float delay);
	void showRewardAnimation(const std::vector<std::int64_t>& rewardIds, float delay);
	void showRewardAnimation(const std::vector<RewardDetail>& rewardDetails, float delay);

	// Login
	std::string accountText; // typed on the login panel
	void handleLoginResult(const LoginResult& result);
	void showLoadingProgress(LoadingProgressScreen::ProgressFinish progressFinish, LoginCallback resultDelegate);
	void loadingProgressFinish(const LoginResult& result);
	void changeLoadingSpeed(std::int32_t speed);

	// The guided first steps run while their controller is switched on.
	Ref<GuidedTutorial> tutorialController;
	void openTutorial();
	void closeTutorial();

	void updateWelcomeReminderStatus();
	void refreshTopWalletInfoController(); // on every open screen
	void refreshCose(const ListCoseResponse& response);
	void recordPlayTime();
	void quit();

	// What the distribution channel reports.
	void channelInitCallback(const std::string& message);
	void channelLoginMessage(const std::string& message);
	void channelLoginCallback();
	void channelLogoutCallback(const std::string& message);
	void channelCloseCallback(const std::string& message);
	void channelPayCallback(const std::string& message);

	// The phone's own events.
	void applicationPause();
	void applicationResume();

	// What answers of the server have changed.
	void playerDataChanged() override;
	void playerLoadedAnew() override;
	void gameTablesChanged() override;
	void rewardsWillBeLoaded() override { PlatformServices::current().setPushTags(); }

	// Whether a description or a question is open, or was until the back key closed it in this frame: the key is meant
	// for that, even if a slow frame holds both its press and its release.
	bool isAnythingToAnswer() const { return hasAnswered || isAnythingOpen(); }
	// Whether the back key closes no screen in this frame: it has answered a question, a request is under way, or the
	// tutorial is pointing at something.
	bool isBackKeyTaken() const { return backKeyTaken; }

protected:
	void onCreate() override;
	void onStart() override;
	void onUpdate() override;
	void onDestroy() override;

private:
	friend class BaseView;
	BOUND(MainController)

	BaseView* _addView(const std::string& viewName);
	void _clearViews(const BaseView& except);
	void _removeView(BaseView& view);
	static void leave(BaseView& view);
	void hideOrShowMidPopView();
	bool isAnythingOpen() const; // that the back key closes before a screen

	Routine countDown();
	Routine resume();
	Routine showAnew();
	static void refreshWallet(BaseView& view);
	Routine checkPayment();

	static constexpr const char* layoutFolder = "Prefabs/mainView/";
	static constexpr std::size_t popViewRetainCount = 2; // how many screens above the topmost base screen stay visible

	Ref<Node> screens;  // parent of all open screens
	Ref<Node> tutorial; // parent of the tutorial's pieces, above the screens
	std::vector<Ref<BaseView>> _views;
	Ref<BaseView> _currentView;
	Navigation history;
	std::string channelMessage; // of the last channel login
	bool backKeyTaken = false;
	bool hasAnswered = false; // the back key, in this frame
};

// Creates the scene and with it the game, on the current stage: the login screen opens in the next frame.
MainController& startGame();

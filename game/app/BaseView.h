#pragma once

#include "game/app/Toolkit.h"

#include <string>

using CloseViewHandler = Handler<>;

// A screen. It is described by the layout "Prefabs/mainView/" + its view name, whose outermost element names the class
// that derives from this one; with that file in place, MainController opens it by its name. A base screen stands alone,
// a pop screen on top of others.
class BaseView : public Component {
public:
	~BaseView() override;

	static constexpr int QUIT_BETWEEN_TIMES = 2000; // milliseconds in which a second back press quits

	std::string viewName;
	std::string _returnBackView; // where closing leads; empty for a pop screen
	bool _isPopView = false;
	Handlers<> _closeHandler; // run first when it closes

	// What a screen may react to.
	virtual void _autoRefreshRecruitTime(double /*primarySecond*/, double /*middleSecond*/, double /*seniorSecond*/) {}
	virtual void _autoRefreshWalletInfoController() {} // power values or the wallet have changed
	virtual void beforeAppQuit() {}
	virtual void leaving() {} // it closes, or another screen takes its place: time to send what was changed here
	virtual bool canShowScrollMessage() const { return true; }
	virtual Vec3 scrollMessagePosition() const { return marqueeAt; }
	// The player's data was reloaded, after a resume or a purchase, perhaps before the screen's first answer. Whatever
	// the player has chosen, typed or been asked stays. So the screen itself asks: its cells may be gone by the answer.
	virtual void refreshAfterReload() {}

	// The ways out, for buttons of the layout.
	void _clickClose();
	void _clickHome();
	void clickClose() { _clickClose(); }
	void clickHome() { _clickHome(); }

	// Closes the current screen when the back key is released. A screen with its own onUpdate can call it there.
	void closeOnBackKey();
	virtual void answerBackKey() { _clickClose(); }
	// The first press of the back key warns, a second one soon after quits the game.
	void checkAndroidBackPress();

	// Empties a list before it is filled again.
	static void resetGrid(engine::Arrangement& grid) { grid.node().destroyChildren(); }
	static void resetTable(engine::Arrangement& table) { table.node().destroyChildren(); }

protected:
	void onUpdate() override { closeOnBackKey(); }

private:
	BOUND(BaseView)

	Vec3 marqueeAt{0, 205};         // where it covers nothing on this screen; the layout may set a better place
	double lastQuitMillisecond = 0; // of the last press that warned; 0 for none yet
};

// A screen during which the player's data stays as it is when the game resumes, and which the back key does not close.
class NoRefreshView : public BaseView {
protected:
	void onUpdate() override {}

private:
	BOUND(NoRefreshView)
};

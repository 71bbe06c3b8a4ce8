#pragma once

#include "game/app/Toolkit.h"
#include "game/data/player/UserTutorial.h"

#include <string>
#include <vector>

class TutorialDialog;
class TwoRectCollider;

// A tutorial's own layer in front of all screens. It can lift a control out of its screen, which can then be pressed
// while nothing else can, and show one speech bubble and one finger.
class TutorialView : public Component {
public:
	UserTutorial userTutorial;   // the one that it plays
	Handlers<bool> _endHandler;  // the player has been through it; true if it closes by itself
	Handlers<bool> _stopHandler; // it closes; true for at once

	// The screen below is out of reach. While the tutorial waits for another screen, the player is free.
	bool isPointing() const { return blocker->isActive(); }
	void holdScreen() { blocker->setActive(true); } // before its first step, too
	void downButtons();                             // puts back everything it has lifted

protected:
	void _endTutorial(bool autoStopTutorial) { _endHandler(autoStopTutorial); }
	void _stopTutorial() { _stopHandler(false); }

	// Lifts a control. `callBack` runs on a tap, before the control's own actions; with an `innerCollider` such as
	// "bg|hammer", only on a tap on one of the parts with these names. Without a callback, it is only to be looked at.
	void upButton(Node& button, const Action& callBack = {}, const std::string& innerCollider = {});
	void downButton(Node& button); // puts it back in its place; does nothing if it isn't lifted
	bool areScreensOpen() const;   // those that the lifted controls belong to

	// In the layout's corner, or in another one if it would hide the places on the screen that it speaks of.
	void showDialog(const std::string& layout, const std::string& key, bool showNext,
		const std::vector<engine::Rect>& spokenOf = {});
	void hideDialog();

	// At a place in the container, which holds the lifted controls, too. A finger that is already there is only moved.
	void showSmallFinger(const Vec3& place) { showFinger("finger_click_small", place); }
	void showBigFinger(const Vec3& place) { showFinger("finger_click_big", place); }
	void showDragFinger(const Vec3& from, const Vec3& to);
	void hideFinger();

	// A text for the player to read now: it is reported, and the second half of a double tap doesn't skip it.
	static std::string getTutorialText(const std::string& key);

	Ref<Node> blocker;   // blocks touches on the screens
	Ref<Node> bgObject;  // darkens them
	Ref<Node> exhibits;  // holds lifted controls that can't be pressed
	Ref<Node> container; // holds those that can, the bubble and the finger

private:
	BOUND(TutorialView)

	Node& showFinger(const std::string& layout, const Vec3& place);

	struct Lifted {
		Ref<Node> button;
		Ref<Node> gap; // keeps its place on its screen
		Action callBack;
		std::string innerCollider;
		bool canDrag = false; // not while it is lifted: it would land on its screen, out of reach
	};
	std::vector<Lifted> lifted;
	Ref<TutorialDialog> _currentDialog;
	Ref<Node> _currentFinger;
};

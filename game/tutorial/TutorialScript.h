#pragma once

#include "game/tutorial/TutorialView.h"

#include <functional>
#include <string>
#include <vector>

// A tutorial written as a list of steps, one after the other:
//
//	Routine Tutorial12::play() {
//		co_await press("tutorial_1_1").topRight("tutorial_12_2").bigFinger();
//		co_await press("tutorial_12_1").bigFinger();
//		co_await press("tutorial_12_2").bottomRight("tutorial_12_3").smallFinger();
//		_endTutorial(true);
//	}
//
// A step waits until what it names has been on the screen for two frames. Meanwhile the player is free.
class TutorialScript : public TutorialView {
public:
	class Step;

protected:
	using Find = std::function<Node*()>; // null as long as it isn't there

	virtual Routine play() = 0;
	void onStart() override;
	void onUpdate() override;

	// The steps. `tag` is that of a control in the layouts of the screens.
	Step press(const std::string& tag);             // the player has to tap it
	Step press(Find find);                          // the same for one without a tag of its own
	Step show(const std::string& tag);              // it is only shown; a tap anywhere goes on
	Step say();                                     // only a bubble; a tap anywhere goes on
	Routine until(std::function<bool()> condition); // checked once a frame; the player is free
	// The player has to drag one thing onto another, on the current screen. `key` is what the guide says meanwhile.
	Routine drag(Find what, Find where, std::string key, std::function<bool()> done);

	Routine leadHome(std::string key);               // from wherever the player is, with these words
	Routine leadFromHome(std::string key, Step way); // the same, and on from there; the words are said once

	static bool isOn(const std::string& viewName); // that screen is on top
	static void goHome();                          // unless the player is there
	static Node* tagged(const std::string& tag);   // null unless it is on the screen
	static Node* childOf(const std::string& tag, std::size_t index);
	static bool canPress(const std::string& tag); // it is there, and takes a tap

private:
	BOUND(TutorialScript)

	void clickNext(); // a tap outside all controls
	Routine carryOut(Step step);
	Routine waitFor(const Step& step, const std::function<bool()>& done = {}); // or until `done`
	void show(const Step& step);
	void tapped();
	void clear();
	void openForDrag(const Node& what, const Node& where);

	Ref<Node> catcher; // takes all taps outside the lifted controls
	Ref<TwoRectCollider> twoRectCollider;
	Step* current = nullptr; // the step being shown
};

// What a step shows, and what the player has to do.
class TutorialScript::Step {
public:
	// More controls to be shown, or pressed, at the same time.
	Step& press(const std::string& tag, const std::string& innerCollider = {}); // only these parts: "bg|hammer"
	Step& press(Find find, const std::string& innerCollider = {});
	Step& show(const std::string& tag, std::size_t count = 1); // as soon as there are `count`
	Step& show(Find find);
	Step& on(const std::string& viewName); // only while that screen is on top

	// What the guide says, by the key of its text.
	Step& topRight(const std::string& key) { return say("dialog_topRight", key); }
	Step& bottomRight(const std::string& key) { return say("dialog_bottomRight", key); }
	Step& bottomLeft(const std::string& key) { return say("dialog_bottomLeft", key); }

	Step& clearOf(const std::string& tag); // something that isn't lifted but spoken of: the words don't hide it

	// Points at the middle of the first control, or that far from it.
	Step& smallFinger(float x = 0, float y = 0) { return point(false, {x, y}); }
	Step& bigFinger(float x = 0, float y = 0) { return point(true, {x, y}); }

	Step& then(std::function<void()> work); // with the tap, before the control's own action
	Step& orGoOn();                         // a tap anywhere else goes on, too
	Step& undimmed();                       // the screens are not darkened

	Routine operator co_await() const { return script->carryOut(*this); }

private:
	friend class TutorialScript;
	bool isThere() const;
	bool asksForPress() const;
	explicit Step(TutorialScript& script) : script(&script) {}
	Step& say(const char* layout, const std::string& key);
	Step& point(bool big, Vec2 offset);

	struct Control {
		Find find;
		bool isPressed;
		std::string innerCollider;
	};
	enum class Finger { None, Small, Big };

	TutorialScript* script;
	std::vector<Control> controls;
	std::vector<std::string> spokenOf; // tags
	std::string viewName;
	std::string dialog;
	std::string key;
	Finger finger = Finger::None;
	Vec2 offset;
	std::function<void()> work;
	bool dims = true;
	bool insists = true; // on a press
};

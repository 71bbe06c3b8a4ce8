#include "game/tutorial/TutorialScript.h"

#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/tutorial/TwoRectCollider.h"

#include <algorithm>

using Step = TutorialScript::Step;

namespace {

// Where a control is on the screen.
engine::Rect placeOf(const Node& node) {
	const auto* widget = node.get<Widget>();
	return engine::onScreen(node, widget ? widget->bounds() : engine::contentBounds(node));
}

float screenWidth() {
	return engine::Screen::exists() ? engine::Screen::current().width() : 0;
}

// The player must not get stuck at a control that does nothing or can't be seen.
bool takesTap(const Node& control) {
	const auto* button = control.getBelow<Button>();
	return control.isShown() && (!button || button->isUsable()) &&
		(!engine::Screen::exists() || engine::Screen::current().visible().contains(placeOf(control).centre()));
}

} // namespace

BOUND_MEMBERS(TutorialScript, catcher, twoRectCollider)
BOUND_HANDLERS(TutorialScript, clickNext)

void TutorialScript::onStart() {
	start("play", play());
}

// A script that breaks off must not leave the player stuck behind it.
void TutorialScript::onUpdate() {
	if (!isStarted("play")) _stopHandler(true);
}

// The course of a step

Routine TutorialScript::carryOut(Step step) {
	while (true) {
		co_await waitFor(step);
		show(step);
		current = &step;
		const float width = screenWidth();
		while (current && areScreensOpen() && screenWidth() == width) co_await nextFrame();
		if (!current) co_return;
		current = nullptr; // what it pointed at has gone with its screen and may come back, or has moved
		clear();
		if (screenWidth() != width) co_await seconds(0.2f); // lists are refilled when the window changes its shape
	}
}

Routine TutorialScript::waitFor(const Step& step, const std::function<bool()>& done) {
	constexpr int settling = 2; // frames in which a new screen finds its place
	constexpr int patience = 6; // frames until the player is free to go anywhere
	for (int there = 0, waited = 0; !done || !done(); co_await nextFrame()) {
		there = step.isThere() ? there + 1 : 0;
		if (there > settling) co_return;
		// Behind the veil nobody is free, and the screen would only light up for a moment.
		if (!MainController::instance().isVeiled() && ++waited > patience) blocker->setActive(false);
	}
}

void TutorialScript::show(const Step& step) {
	blocker->setActive(true);
	bgObject->setActive(step.dims);
	const Action tap(this, "tap", [this](Node&) { tapped(); });
	std::vector<Node*> nodes; // all of them before the first one is moved
	for (const Step::Control& control : step.controls) nodes.push_back(control.find());
	for (std::size_t i = 0; i < nodes.size(); ++i)
		upButton(*nodes[i], step.controls[i].isPressed ? tap : Action(), step.controls[i].innerCollider);
	const Vec2 place = nodes.empty() ? Vec2() : placeOf(*nodes.front()).centre();
	if (!step.key.empty()) {
		for (const std::string& tag : step.spokenOf)
			for (Node* node : engine::Stage::current().findAllByTag(tag)) nodes.push_back(node);
		std::vector<engine::Rect> places;
		for (const Node* node : nodes) places.push_back(placeOf(*node));
		showDialog(step.dialog, step.key, !step.asksForPress(), places);
	}
	if (step.finger == Step::Finger::Small) showSmallFinger(Vec3(place + step.offset));
	if (step.finger == Step::Finger::Big) showBigFinger(Vec3(place + step.offset));
}

void TutorialScript::clear() {
	downButtons();
	hideDialog();
	hideFinger();
}

void TutorialScript::clickNext() {
	if (current && !current->asksForPress()) tapped();
}

void TutorialScript::tapped() {
	const auto work = std::exchange(current, nullptr)->work;
	clear();
	if (work) work();
}

// A drag

Routine TutorialScript::drag(Find what, Find where, std::string key, std::function<bool()> done) {
	constexpr int patience = 60 * engine::Stage::framesPerSecond; // then the player may find out why it doesn't work
	int frames = 0;
	while (!done()) {
		co_await waitFor(Step(*this).show(what).show(where), done);
		if (done()) co_return;
		const Ref<Node> dragged = what(), target = where();
		const float width = screenWidth();
		openForDrag(*dragged, *target);
		if (!key.empty()) showDialog("dialog_bottomRight", key, false, {placeOf(*dragged), placeOf(*target)});
		for (; !done() && dragged && target && screenWidth() == width && frames < patience; ++frames)
			co_await nextFrame();
		catcher->setActive(true);
		twoRectCollider->setActive(false);
		clear();
		if (frames == patience) co_await until(done);
	}
}

// Only these two can be touched.
void TutorialScript::openForDrag(const Node& what, const Node& where) {
	const engine::Rect from = placeOf(what), to = placeOf(where);
	blocker->setActive(true);
	bgObject->setActive(false);
	catcher->setActive(false);
	twoRectCollider->setActive(true);
	twoRectCollider->rect1 = from.left < to.left ? from : to;
	twoRectCollider->rect2 = from.left < to.left ? to : from;
	twoRectCollider->refreshCollider();
	showDragFinger(Vec3(from.centre()), Vec3(to.centre()));
}

Routine TutorialScript::until(std::function<bool()> condition) {
	blocker->setActive(false);
	while (!condition()) co_await nextFrame();
}

// The screens

bool TutorialScript::isOn(const std::string& viewName) {
	const BaseView* view = MainController::instance().currentView();
	return view && view->viewName == viewName;
}

void TutorialScript::goHome() {
	if (!isOn(VHConstanString::VIEW_WELCOME)) MainController::instance().gotoView(VHConstanString::VIEW_WELCOME);
}

Routine TutorialScript::leadHome(std::string key) {
	if (isOn(VHConstanString::VIEW_WELCOME)) co_return;
	if (isOn(VHConstanString::VIEW_GAME_RESULT))
		co_await press("tutorial_3_8").bottomRight(key).smallFinger();
	else
		co_await say().bottomRight(key);
	goHome();
}

Routine TutorialScript::leadFromHome(std::string key, Step way) {
	if (isOn(VHConstanString::VIEW_WELCOME)) way.bottomRight(key);
	co_await leadHome(key);
	co_await way.on(VHConstanString::VIEW_WELCOME);
}

Node* TutorialScript::tagged(const std::string& tag) {
	return engine::Stage::current().findByTag(tag);
}

Node* TutorialScript::childOf(const std::string& tag, std::size_t index) {
	const Node* parent = tagged(tag);
	return parent ? parent->child(index) : nullptr;
}

bool TutorialScript::canPress(const std::string& tag) {
	const Node* control = tagged(tag);
	const auto* button = control ? control->get<Button>() : nullptr;
	return button && button->isUsable();
}

// Describing a step

Step TutorialScript::press(const std::string& tag) {
	return Step(*this).press(tag);
}
Step TutorialScript::press(Find find) {
	return Step(*this).press(std::move(find));
}
Step TutorialScript::show(const std::string& tag) {
	return Step(*this).show(tag);
}
Step TutorialScript::say() {
	return Step(*this);
}

Step& Step::press(const std::string& tag, const std::string& innerCollider) {
	return press([tag] { return tagged(tag); }, innerCollider);
}
Step& Step::press(Find find, const std::string& innerCollider) {
	controls.push_back({std::move(find), true, innerCollider});
	return *this;
}
Step& Step::show(Find find) {
	controls.push_back({std::move(find), false, {}});
	return *this;
}
Step& Step::show(const std::string& tag, std::size_t count) {
	for (std::size_t i = 0; i < count; ++i)
		controls.push_back({[tag, count, i]() -> Node* {
								const auto all = engine::Stage::current().findAllByTag(tag);
								return all.size() == count ? all[i] : nullptr;
							},
			false, {}});
	return *this;
}
Step& Step::on(const std::string& screen) {
	viewName = screen;
	return *this;
}
Step& Step::say(const char* layout, const std::string& text) {
	dialog = layout;
	key = text;
	return *this;
}
Step& Step::clearOf(const std::string& tag) {
	spokenOf.push_back(tag);
	return *this;
}
Step& Step::point(bool big, Vec2 away) {
	finger = big ? Finger::Big : Finger::Small;
	offset = away;
	return *this;
}
Step& Step::then(std::function<void()> action) {
	work = std::move(action);
	return *this;
}
Step& Step::orGoOn() {
	insists = false;
	return *this;
}
Step& Step::undimmed() {
	dims = false;
	return *this;
}

bool Step::isThere() const {
	return !MainController::instance().isVeiled() && (viewName.empty() || isOn(viewName)) &&
		std::ranges::all_of(controls, [](const Control& control) {
			const Node* found = control.find();
			return found && (!control.isPressed || takesTap(*found));
		});
}

bool Step::asksForPress() const {
	return insists && std::ranges::any_of(controls, &Control::isPressed);
}

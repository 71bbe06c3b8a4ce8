#include "game/tutorial/TutorialScript.h"

#include "engine/core/Stage.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"

#include <algorithm>

using Step = TutorialScript::Step;

void TutorialScript::onStart() {
	start("play", play());
}

// The course of a step

Routine TutorialScript::carryOut(Step step) {
	while (true) {
		co_await waitFor(step);
		show(step);
		current = &step;
		while (current && areScreensOpen()) co_await nextFrame();
		if (!current) co_return;
		current = nullptr; // what it pointed at has gone with its screen, and may come back
		clear();
	}
}

Routine TutorialScript::waitFor(const Step& step) {
	constexpr int settling = 2; // frames in which a new screen finds its place
	constexpr int patience = 5; // frames until the player is free to go where he likes
	int waited = 0;
	for (int there = 0; there <= settling; co_await nextFrame()) {
		there = step.isThere() ? there + 1 : 0;
		if (++waited > patience) blocker->setActive(false);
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
	const Vec3 place = nodes.empty() ? Vec3() : nodes.front()->position();
	if (!step.key.empty()) showDialog(step.dialog, step.key, !step.asksForPress());
	if (step.finger == Step::Finger::Small) showSmallFinger(place + step.offset);
	if (step.finger == Step::Finger::Big) showBigFinger(place + step.offset);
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

Routine TutorialScript::until(std::function<bool()> condition) {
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

Node* TutorialScript::tagged(const std::string& tag) {
	return engine::Stage::current().findByTag(tag);
}

Node* TutorialScript::childOf(const std::string& tag, std::size_t index) {
	const Node* parent = tagged(tag);
	return parent ? parent->child(index) : nullptr;
}

// Describing a step

Step TutorialScript::press(const std::string& tag) {
	return Step(*this).press(tag);
}
Step TutorialScript::press(std::function<Node*()> find) {
	Step step(*this);
	step.controls.push_back({std::move(find), true, {}});
	return step;
}
Step TutorialScript::show(const std::string& tag) {
	return Step(*this).show(tag);
}
Step TutorialScript::say() {
	return Step(*this);
}

Step& Step::press(const std::string& tag, const std::string& innerCollider) {
	controls.push_back({[tag] { return tagged(tag); }, true, innerCollider});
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
Step& Step::point(bool big, Vec2 away) {
	finger = big ? Finger::Big : Finger::Small;
	offset = away;
	return *this;
}
Step& Step::then(std::function<void()> action) {
	work = std::move(action);
	return *this;
}
Step& Step::undimmed() {
	dims = false;
	return *this;
}

bool Step::isThere() const {
	return (viewName.empty() || isOn(viewName)) &&
		std::ranges::all_of(controls, [](const Control& control) { return control.find() != nullptr; });
}

bool Step::asksForPress() const {
	return std::ranges::any_of(controls, &Control::isPressed);
}

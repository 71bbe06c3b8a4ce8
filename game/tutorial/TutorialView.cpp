#include "game/tutorial/TutorialView.h"

#include "engine/core/Text.h"
#include "engine/input/DragItem.h"
#include "game/platform/PlatformUtil.h"
#include "game/tutorial/TutorialDialog.h"

#include <algorithm>
#include <limits>
#include <utility>

BOUND_MEMBERS(TutorialView, blocker, bgObject, exhibits, container)
BOUND_HANDLERS(TutorialView)

namespace {

const std::string folder = "Prefabs/tutorial/";

// The handlers that a tap on a control runs: some controls already react to the press. Null if it takes no taps.
engine::Actions* tapsOn(const Node& control) {
	auto* area = control.getBelow<TouchArea>();
	if (!area) return nullptr;
	const bool pressed = !dynamic_cast<Button*>(area) && area->click.empty() && !area->press.empty();
	return pressed ? &area->press : &area->click;
}

std::vector<Node*> touchedParts(Node& button, const std::string& innerCollider) {
	if (innerCollider.empty()) return {&button};
	std::vector<Node*> parts;
	for (const std::string& name : engine::split(innerCollider, "|"))
		if (Node* part = button.findBelow(name)) parts.push_back(part);
	return parts;
}

// Something of the same size in the same place, so that nothing beside it moves.
Node& leaveGap(const Node& button) {
	Node& gap = Node::create("gap", button.parent());
	gap.setIndex(button.index());
	gap.setPosition(button.position());
	gap.setRotation(button.rotation());
	gap.setScale(button.scale());
	const auto* own = button.get<Widget>();
	const bool hasSize = own && own->size() != Vec2{}; // otherwise its row makes room for what it holds
	const engine::Rect area = hasSize ? own->bounds() : engine::contentBounds(button);
	if (area.width <= 0 || area.height <= 0) return gap;
	auto& widget = gap.add<Widget>();
	widget.pivot = {-area.left / area.width, -area.bottom / area.height};
	widget.setSize({area.width, area.height});
	return gap;
}

// How much of these places the coach and his words hide.
float hiddenBy(const Node& dialog, const std::vector<engine::Rect>& places) {
	float hidden = 0;
	for (const Sprite* sprite : dialog.getAllBelow<Sprite>()) {
		const engine::Rect over = engine::onScreen(sprite->node(), sprite->bounds());
		for (const engine::Rect& place : places)
			hidden += std::max(0.f, std::min(over.right(), place.right()) - std::max(over.left, place.left)) *
				std::max(0.f, std::min(over.top(), place.top()) - std::max(over.bottom, place.bottom));
	}
	return hidden;
}

void setDragScroll(Node& button, bool enabled) {
	if (auto* drag = button.get<engine::ScrollDrag>()) drag->setEnabled(enabled);
}

} // namespace

// Controls

void TutorialView::upButton(Node& button, const Action& callBack, const std::string& innerCollider) {
	if (std::ranges::find(lifted, &button, &Lifted::button) != lifted.end()) return;
	lifted.push_back({&button, &leaveGap(button), callBack, innerCollider});
	if (auto* item = button.get<engine::DragItem>()) lifted.back().canDrag = std::exchange(item->canDrag, false);
	if (callBack)
		for (const Node* part : touchedParts(button, innerCollider))
			if (auto* taps = tapsOn(*part)) taps->addFirst(callBack);
	setDragScroll(button, false);
	button.setParent(callBack ? *container : *exhibits, Node::Keep::Screen);
	button.setPosition({button.position().x, button.position().y, 0});
}

void TutorialView::downButton(Node& button) {
	const auto entry = std::ranges::find(lifted, &button, &Lifted::button);
	if (entry == lifted.end()) return;
	const Lifted was = *entry;
	lifted.erase(entry);
	if (!was.gap) return button.destroy(); // its screen has closed
	for (const Node* part : touchedParts(button, was.innerCollider))
		if (auto* taps = tapsOn(*part)) taps->remove(was.callBack);
	setDragScroll(button, true);
	if (auto* item = button.get<engine::DragItem>()) item->canDrag = was.canDrag;

	button.setParent(*was.gap->parent());
	button.setPosition(was.gap->position());
	button.setRotation(was.gap->rotation());
	button.setScale(was.gap->scale());
	button.setIndex(was.gap->index());
	was.gap->destroy();
}

void TutorialView::downButtons() {
	while (!lifted.empty())
		if (const Ref<Node> button = lifted.front().button)
			downButton(*button);
		else
			lifted.erase(lifted.begin());
}

bool TutorialView::areScreensOpen() const {
	return std::ranges::all_of(lifted, [](const Lifted& entry) { return entry.button && entry.gap; });
}

// Bubble and finger

void TutorialView::showDialog(
	const std::string& layout, const std::string& key, bool showNext, const std::vector<engine::Rect>& spokenOf) {
	hideDialog();
	const std::string text = getTutorialText(key);
	float least = std::numeric_limits<float>::max();
	for (const std::string& corner : {layout, std::string("dialog_topRight"), std::string("dialog_bottomRight"),
			 std::string("dialog_bottomLeft"), std::string("dialog_topLeft")})
		for (const bool narrow : {false, true}) {
			auto& dialog = Layout::create<TutorialDialog>(folder + corner, container.get());
			dialog.show(text, showNext, narrow);
			const float hidden = hiddenBy(dialog.node(), spokenOf);
			if (hidden >= least) {
				dialog.destroy();
				continue;
			}
			least = hidden;
			hideDialog();
			_currentDialog = &dialog;
			if (hidden == 0) return;
		}
}

void TutorialView::hideDialog() {
	if (_currentDialog) _currentDialog->destroy();
}

Node& TutorialView::showFinger(const std::string& layout, const Vec3& place) {
	if (!_currentFinger) _currentFinger = &Layout::create(folder + layout, container.get());
	_currentFinger->setPosition(place);
	return *_currentFinger;
}

void TutorialView::showDragFinger(const Vec3& from, const Vec3& to) {
	if (auto* way = showFinger("finger_drag", from).get<engine::PositionTween>()) {
		way->from = from;
		way->to = to;
	}
}

void TutorialView::hideFinger() {
	if (_currentFinger) _currentFinger->destroy();
}

// A player who double-taps, or taps again because a slow machine takes its time, still gets to read what comes next.
std::string TutorialView::getTutorialText(const std::string& key) {
	engine::Touch::current().expectDoubleTap();
	PlatformUtil::submitTutorialRecord(key, "", "0", "1");
	return interfaceText(key);
}

#include "engine/core/Node.h"

#include "engine/core/Guarded.h"
#include "engine/core/Stage.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace engine {

Node& Node::create(std::string name, Node* parent) {
	if (!parent) parent = &Stage::current().root();
	std::unique_ptr<Node> node(new Node(std::move(name)));
	node->above = parent;
	node->shown = parent->shown;
	parent->below.push_back(std::move(node));
	parent->childrenChanged();
	return *parent->below.back();
}

Node::~Node() = default;

std::string Node::path() const {
	return above ? above->path() + "/" + label : label;
}

std::vector<Node*> Node::children() const {
	std::vector<Node*> all;
	all.reserve(below.size());
	for (const auto& child : below) all.push_back(child.get());
	return all;
}

std::size_t Node::index() const {
	if (!above) return 0;
	const auto self = std::ranges::find(above->below, this, [](const auto& child) { return child.get(); });
	return std::size_t(self - above->below.begin());
}

void Node::setIndex(std::size_t index) {
	if (isDestroyed() || !above) return;
	auto& siblings = above->below;
	const auto from = siblings.begin() + std::ptrdiff_t(this->index());
	const auto to = siblings.begin() + std::ptrdiff_t(std::min(index, siblings.size() - 1));
	if (from < to)
		std::rotate(from, from + 1, to + 1);
	else
		std::rotate(to, from, from + 1);
	above->childrenChanged();
}

bool Node::isBelow(const Node& other) const {
	for (const Node* node = this; node; node = node->above)
		if (node == &other) return true;
	return false;
}

void Node::setParent(Node& parent, Keep keep) {
	if (isDestroyed() || !above || parent.isBelow(*this)) return;
	if (keep == Keep::Screen) {
		const Transform place = parent.world().inverse() * world();
		localPosition = place.origin;
		localScale = {place.x.length(), place.y.length(), localScale.z};
		if (localRotation.x == 0 && localRotation.y == 0)
			localRotation.z = std::atan2(place.x.y, place.x.x) * 180 / std::numbers::pi_v<float>;
	}
	auto& siblings = above->below;
	const auto self = siblings.begin() + std::ptrdiff_t(index());
	std::unique_ptr<Node> moving = std::move(*self);
	siblings.erase(self);
	above->childrenChanged();
	above = &parent;
	parent.below.push_back(std::move(moving));
	parent.childrenChanged();
	moved();
	updateShown();
}

void Node::setPosition(const Vec3& position) {
	localPosition = position;
	moved();
}

void Node::setRotation(const Vec3& rotation) {
	localRotation = rotation;
	moved();
}

void Node::setScale(const Vec3& scale) {
	localScale = scale;
	moved();
}

void Node::setWorldPosition(const Vec3& position) {
	setPosition(above ? above->toLocal(position) : position);
}

// The remembered place is only checked when it is asked for, so moving a list costs the same however much it holds.
const Transform& Node::world() const {
	const Transform* outer = above ? &above->world() : nullptr;
	const std::uint32_t outerVersion = above ? above->placedVersion : 0;
	if (!placedValid || placedIn != outerVersion) {
		placed = Transform::of(localPosition, localRotation, localScale);
		if (outer) placed = *outer * placed;
		placedValid = true;
		placedIn = outerVersion;
		++placedVersion;
	}
	return placed;
}

void Node::childrenChanged() {
	++changes;
	++allChanges;
	extentsBelowKnown = false;
	extentChanged();
}

void Node::moved() {
	placedValid = false;
	extentChanged();
}

// Stops at the first node above without a remembered extent: those further up have none either.
void Node::extentChanged() {
	extentKnown = false;
	for (Node* node = above; node && (node->extentKnown || node->extentsBelowKnown); node = node->above)
		node->extentKnown = node->extentsBelowKnown = false;
}

void Node::sizeChanged() {
	extentChanged();
	if (!above) return;
	++above->changes;
	++allChanges;
}

void Node::setActive(bool value) {
	if (active == value) return;
	active = value;
	if (above) above->childrenChanged();
	updateShown();
}

// Sets the flags of the whole tree before calling any hook: hooks may change the tree.
void Node::updateShown() {
	std::vector<Component*> touched;
	const auto spread = [&](auto&& self, Node& node) -> void {
		const bool now = node.active && (!node.above || node.above->shown);
		if (now == node.shown) return;
		node.shown = now;
		for (const auto& component : node.components) touched.push_back(component.get());
		for (const auto& child : node.below) self(self, *child);
	};
	spread(spread, *this);
	for (Component* component : touched)
		if (!component->isDestroyed()) component->updateRunning(component->node().shown);
}

Node* Node::find(const std::string& path) const {
	const std::size_t slash = path.find('/');
	const std::string first = path.substr(0, slash);
	for (const auto& child : below) {
		if (child->label != first) continue;
		if (slash == std::string::npos) return child.get();
		if (Node* found = child->find(path.substr(slash + 1))) return found;
	}
	return nullptr;
}

Node* Node::findBelow(const std::string& name) const {
	for (const auto& child : below) {
		if (child->label == name) return child.get();
		if (Node* found = child->findBelow(name)) return found;
	}
	return nullptr;
}

void Node::destroy() {
	if (isDestroyed() || !above) return;
	markTreeDestroyed();
	auto& siblings = above->below;
	const auto self = siblings.begin() + std::ptrdiff_t(index());
	Stage::current().removedNodes.push_back(std::move(*self));
	siblings.erase(self);
	above->childrenChanged();
}

void Node::destroyChildren() {
	for (Node* child : children()) child->destroy();
}

void Node::markTreeDestroyed() {
	markDestroyed();
	for (const auto& component : components) {
		component->markDestroyed();
		component->stopAll();
	}
	for (const auto& child : below) child->markTreeDestroyed();
}

void Node::attach(std::unique_ptr<Component> component) {
	component->owner = this;
	components.push_back(std::move(component));
	extentChanged();
}

void Node::created(Component& component) {
	Stage::current().enlist(component);
	guarded("onCreate", &typeid(component), [&] { component.onCreate(); });
	if (!component.isDestroyed()) component.updateRunning(component.owner->shown);
}

} // namespace engine

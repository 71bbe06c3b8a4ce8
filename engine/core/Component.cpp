#include "engine/core/Component.h"

#include "engine/core/Guarded.h"
#include "engine/core/Stage.h"

#include <algorithm>

namespace engine {

void Component::setEnabled(bool value) {
	enabled = value;
	updateRunning(owner->isShown());
}

bool Component::isRunning() const {
	return enabled && owner->isShown() && !isDestroyed();
}

void Component::destroy() {
	owner->destroy();
}

void Component::remove() {
	if (isDestroyed()) return;
	markDestroyed();
	stopAll();
	auto& siblings = owner->components;
	const auto self = std::ranges::find(siblings, this, [](const auto& component) { return component.get(); });
	Stage::current().removedComponents.push_back(std::move(*self));
	siblings.erase(self);
}

const std::string& Component::name() const {
	return owner->name();
}
bool Component::isActive() const {
	return owner->isActive();
}
void Component::setActive(bool active) {
	owner->setActive(active);
}

void Component::updateRunning(bool nodeShown) {
	const bool now = enabled && nodeShown;
	if (now == running) return;
	running = now;
	if (now && !started) Stage::current().unstarted.push_back(this);
	if (now)
		guarded("onEnable", &typeid(*this), [&] { onEnable(); });
	else
		guarded("onDisable", &typeid(*this), [&] { onDisable(); });
}

} // namespace engine

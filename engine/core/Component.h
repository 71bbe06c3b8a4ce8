#pragma once

#include "engine/core/Ref.h"
#include "engine/core/Routine.h"
#include "engine/core/Vector.h"

#include <string>
#include <vector>

namespace engine {

class Node;

// A part of a node that does something: a widget, a screen, a footballer. Derive from it and override the hooks.
class Component : public Object {
public:
	Node& node() const { return *owner; }

	bool isEnabled() const { return enabled; }
	void setEnabled(bool enabled);
	// Whether it is enabled and its node is shown.
	bool isRunning() const;

	// Destroys its node and everything below it at the end of the frame. `remove` destroys only this component.
	void destroy();
	void remove();

	// Shortcuts to its node.
	const std::string& name() const;
	bool isActive() const;
	void setActive(bool active);
	template <class T>
	T* get() const; // the component of that kind on the same node

	// Runs the routine up to its first wait now, then once a frame. Replaces the one running under that name.
	void start(const std::string& name, Routine routine);
	void start(Routine routine) { start({}, std::move(routine)); }
	bool isStarted(const std::string& name) const;
	void stop(const std::string& name);
	void stopAll();

protected:
	// The hooks, in the order they are called.
	virtual void onCreate() {}                           // its members are wired; nothing else has begun
	virtual void onEnable() {}                           // each time it starts running
	virtual void onStart() {}                            // once, in a later step, before its first update
	virtual void onUpdate() { overridden &= ~Update; }   // each frame while it runs
	virtual void onAnimate() { overridden &= ~Animate; } // springs, tweens and figures move here
	virtual void onLateUpdate() { overridden &= ~LateUpdate; }
	virtual void onDisable() {}
	virtual void onDestroy() {}

private:
	friend class Node;
	friend class Stage;
	// A default update hook clears its own bit, so that it is called only once.
	enum : unsigned char { Update = 1, Animate = 2, LateUpdate = 4 };

	void updateRunning(bool nodeShown);

	Node* owner = nullptr;
	bool enabled = true;
	bool running = false;
	bool started = false;
	unsigned char overridden = Update | Animate | LateUpdate;
};

} // namespace engine

#include "engine/core/Node.h"

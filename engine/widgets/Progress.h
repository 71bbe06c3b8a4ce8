#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Sprite.h"

namespace engine {

// A bar from empty to full: `bar` (the sprite named "bar" below the node) is filled from the left.
class ProgressBar : public Component {
public:
	float value() const { return part; }
	virtual void setValue(float value); // clamped to 0..1; "not a number" counts as 0

protected:
	void onCreate() override { refresh(); }
	virtual void refresh();
	Ref<Sprite> bar;

private:
	float part = 0;
};

// A bar that the player drags. `steps` above 1 limits it to that many places.
class Slider : public ProgressBar {
public:
	int steps = 0;
	void setValue(float value) override; // raises `change` only if the value changes
	bool isDragged() const { return held; }
	Actions change;
	Actions dragEnd;

protected:
	void onCreate() override;
	void refresh() override;

private:
	void pressed();
	void released();
	void follow(const Pointer& pointer);
	Ref<Node> thumb; // the node named "thumb" below
	bool held = false;
};

} // namespace engine

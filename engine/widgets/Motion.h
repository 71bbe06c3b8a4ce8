#pragma once

#include "engine/core/Component.h"
#include "engine/core/Handler.h"

#include <string>

namespace engine {

// Motions raise their end once, in the frame's animation step, never inside the call that starts them. A hidden one
// waits. One that is replaced, dropped because its node is dragged, or destroyed, gives no notice.

// Goes from one state to another in a time. One that a layout describes stays on its node and can be played again; one
// that code begins takes the place of the running one of its kind and leaves when it has ended.
class Tween : public Component {
public:
	enum class Ease { Linear, In, Out, InOut, Bounce, Back };
	enum class Repeat { Once, Loop, PingPong };

	float duration = 1;
	float delay = 0;
	Ease ease = Ease::Linear;
	Repeat repeat = Repeat::Once;
	bool playing = true;
	Actions end;

	void play(bool forward = true); // goes on from where it stands
	void restart();                 // from its beginning, whatever it did
	void show(float part);          // puts it at a place between 0 and 1

protected:
	void onStart() override;
	void onAnimate() override;
	virtual void apply(float part) = 0;

	template <class T>
	static T& replace(Node& node, float duration, Action end);

private:
	float waited = 0;
	float time = 0;
	bool forward = true;
	bool passing = false; // begun by code
};

class PositionTween : public Tween {
public:
	Vec3 from, to;
	// Moves a node from where it stands; replaces its running one.
	static PositionTween& begin(Node& node, float duration, const Vec3& to, Action end = {});

protected:
	void apply(float part) override;
};

class ScaleTween : public Tween {
public:
	Vec3 from{1, 1, 1}, to{1, 1, 1};
	static ScaleTween& begin(Node& node, float duration, const Vec3& to, Action end = {});

protected:
	void apply(float part) override;
};

class RotationTween : public Tween {
public:
	Vec3 from, to;
	static RotationTween& begin(Node& node, float duration, const Vec3& to, Action end = {});

protected:
	void apply(float part) override;
};

class AlphaTween : public Tween { // of the node's widget, and with it of all below
public:
	float from = 1, to = 1;
	static AlphaTween& begin(Node& node, float duration, float to, Action end = {});

protected:
	void apply(float part) override;
};

class ColorTween : public Tween {
public:
	Color from, to;
	static ColorTween& begin(Node& node, float duration, Color to, Action end = {});

protected:
	void apply(float part) override;
};

// Approaches a place at `strength` per second and ends exactly on it.
class Spring : public Component {
public:
	Vec3 target;
	float strength = 10;
	bool onScreen = false; // the target is a place on the screen, not below the parent
	Actions end;

	static Spring& begin(Node& node, const Vec3& target, float strength, Action end = {}); // replaces its running one
	static void stop(Node& node);
	static bool isRunning(const Node& node);

protected:
	void onAnimate() override;

private:
	float distance = -1; // that it had to go at first
};

// Several tweens below one node, played as one piece: named in the layout, switched on by code. Until then its tweens
// stand still.
//
//	<animation id="win" moment="0.4:showStars">…</animation>
class LayoutAnimation : public Component {
public:
	bool skip = false; // shows its end at once when it is played
	bool playsAtStart = false;
	Actions end;
	struct Moment {
		float time;
		Action action;
	};
	std::vector<Moment> moments; // operations called on the way, in the order of their times

	void play(); // from its beginning
	void stop();
	bool hasPlayed() const { return played; }

protected:
	void onStart() override;
	void onAnimate() override;

private:
	std::vector<Tween*> tweens() const; // those below that belong to no inner animation

	float time = 0;
	std::size_t next = 0; // of the moments
	bool running = false;
	bool played = false;
};

} // namespace engine

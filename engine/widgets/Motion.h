#pragma once

#include "engine/core/Component.h"
#include "engine/core/Handler.h"

#include <string>

namespace engine {

// Motions raise `end` once, in the frame's animation step, never inside the call that starts them. A hidden one waits.
// One that is replaced, dropped because its node is dragged, or destroyed, raises nothing.

// Goes from one state to another in a given time. A tween from a layout stays on its node and can be played again; one
// begun by code replaces the running one of its kind and is removed when it has ended.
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

	void play(bool forward = true); // goes on from where it is
	void restart();                 // from the beginning, whatever it did before
	void show(float part);          // shows a point on the way, 0 to 1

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
	// Moves a node from where it is, and replaces a tween that is moving it.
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
	bool onScreen = false; // the target is a place on the screen, not relative to the parent
	Actions end;

	static Spring& begin(Node& node, const Vec3& target, float strength, Action end = {}); // replaces a running one
	static void stop(Node& node);
	static bool isRunning(const Node& node);

protected:
	void onAnimate() override;

private:
	float distance = -1; // the whole way
};

// Several tweens below one node, played together: described in the layout, started by code. Until then they rest.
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
	std::vector<Moment> moments; // operations called along the way, in order of time

	void play(); // from its beginning
	void stop();
	bool hasPlayed() const { return played; }

protected:
	void onStart() override;
	void onAnimate() override;

private:
	std::vector<Tween*> tweens() const; // those below that belong to no inner animation

	float time = 0;
	std::size_t next = 0; // the next moment
	bool running = false;
	bool played = false;
};

} // namespace engine

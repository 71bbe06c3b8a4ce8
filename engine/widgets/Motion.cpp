#include "engine/widgets/Motion.h"

#include "engine/core/Node.h"
#include "engine/core/Stage.h"
#include "engine/widgets/Widget.h"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

constexpr float tolerance = 1e-4f; // sums of frame times miss round numbers by a little

float eased(Tween::Ease ease, float part) {
	const float rest = 1 - part;
	switch (ease) {
	case Tween::Ease::Linear:
		return part;
	case Tween::Ease::In:
		return part * part;
	case Tween::Ease::Out:
		return 1 - rest * rest;
	case Tween::Ease::InOut:
		return part * part * (3 - 2 * part);
	case Tween::Ease::Back:
		return 1 - rest * rest * (2.7f * rest - 1.7f); // a little past its end, and back
	case Tween::Ease::Bounce:
		// Falls and bounces three times, lower each time: where a bounce begins, and half its length.
		for (const auto& [start, half] : {std::pair(0.9091f, 0.0455f), {0.7273f, 0.0909f}, {0.3636f, 0.1818f}})
			if (part >= start) {
				const float place = (part - start - half) / 0.3636f;
				const float top = half / 0.3636f;
				return 1 - (top * top - place * place);
			}
		return part * part / (0.3636f * 0.3636f);
	}
	return part;
}

// Unlike `lerp` it may go beyond either end.
float between(float from, float to, float part) {
	return from + (to - from) * part;
}

Vec3 between(const Vec3& from, const Vec3& to, float part) {
	return from + (to - from) * part;
}

Widget& widgetOf(Node& node) {
	if (Widget* widget = node.get<Widget>()) return *widget;
	return node.add<Widget>();
}

} // namespace

void Tween::play(bool onward) {
	forward = onward;
	playing = true;
}

void Tween::restart() {
	waited = 0;
	time = 0;
	play();
	show(0);
}

void Tween::show(float part) {
	time = std::clamp(part, 0.f, 1.f) * duration;
	apply(eased(ease, std::clamp(part, 0.f, 1.f)));
}

// Otherwise a tween that starts after the frame's animation step would first be seen at its end.
void Tween::onStart() {
	if (playing && delay <= 0 && time <= 0) show(0);
}

void Tween::onAnimate() {
	if (!playing) return;
	if (waited + tolerance < delay) {
		waited += Stage::frameTime;
		return;
	}
	time += forward ? Stage::frameTime : -Stage::frameTime;
	const bool through = forward ? time + tolerance >= duration : time <= tolerance;
	if (through && repeat == Repeat::Once) {
		playing = false;
		show(forward ? 1 : 0);
		if (passing) remove();
		end(node());
		return;
	}
	if (through && repeat == Repeat::PingPong) forward = !forward;
	if (through && repeat == Repeat::Loop) time = forward ? time - duration : time + duration;
	show(duration > 0 ? time / duration : 1);
}

template <class T>
T& Tween::replace(Node& node, float duration, Action end) {
	for (T* running : node.getAll<T>()) {
		running->playing = false;
		if (running->passing) running->remove();
	}
	T& tween = node.add<T>();
	tween.passing = true;
	tween.duration = duration;
	if (end) tween.end.add(std::move(end));
	return tween;
}

PositionTween& PositionTween::begin(Node& node, float duration, const Vec3& to, Action end) {
	auto& tween = replace<PositionTween>(node, duration, std::move(end));
	tween.from = node.position();
	tween.to = to;
	return tween;
}

void PositionTween::apply(float part) {
	node().setPosition(between(from, to, part));
}

ScaleTween& ScaleTween::begin(Node& node, float duration, const Vec3& to, Action end) {
	auto& tween = replace<ScaleTween>(node, duration, std::move(end));
	tween.from = node.scale();
	tween.to = to;
	return tween;
}

void ScaleTween::apply(float part) {
	node().setScale(between(from, to, part));
}

RotationTween& RotationTween::begin(Node& node, float duration, const Vec3& to, Action end) {
	auto& tween = replace<RotationTween>(node, duration, std::move(end));
	tween.from = node.rotation();
	tween.to = to;
	return tween;
}

void RotationTween::apply(float part) {
	node().setRotation(between(from, to, part));
}

AlphaTween& AlphaTween::begin(Node& node, float duration, float to, Action end) {
	auto& tween = replace<AlphaTween>(node, duration, std::move(end));
	tween.from = widgetOf(node).alpha();
	tween.to = to;
	return tween;
}

void AlphaTween::apply(float part) {
	widgetOf(node()).setAlpha(std::clamp(between(from, to, part), 0.f, 1.f));
}

ColorTween& ColorTween::begin(Node& node, float duration, Color to, Action end) {
	auto& tween = replace<ColorTween>(node, duration, std::move(end));
	tween.from = widgetOf(node).color;
	tween.to = to;
	return tween;
}

void ColorTween::apply(float part) {
	widgetOf(node()).color = lerp(from, to, part);
}

Spring& Spring::begin(Node& node, const Vec3& target, float strength, Action end) {
	stop(node);
	Spring& spring = node.add<Spring>();
	spring.target = target;
	spring.strength = strength;
	if (end) spring.end.add(std::move(end));
	return spring;
}

void Spring::stop(Node& node) {
	if (Spring* spring = node.get<Spring>()) spring->remove();
}

bool Spring::isRunning(const Node& node) {
	return node.get<Spring>();
}

void Spring::onAnimate() {
	const Vec3 place = onScreen ? node().worldPosition() : node().position();
	const Vec3 way = target - place;
	if (distance < 0) distance = way.length();
	// The last thousandth of the way would take as long as everything before it.
	const Vec3 rest = way * std::exp(-strength * Stage::frameTime);
	const bool arrived = rest.length() <= distance / 1000;
	const Vec3 now = arrived ? target : target - rest;
	if (onScreen)
		node().setWorldPosition(now);
	else
		node().setPosition(now);
	if (!arrived) return;
	remove();
	end(node());
}

void LayoutAnimation::play() {
	time = 0;
	next = 0;
	played = false;
	running = true;
	std::ranges::stable_sort(moments, {}, &Moment::time);
	for (Tween* tween : tweens()) {
		tween->restart();
		if (!skip || tween->repeat != Tween::Repeat::Once) continue;
		tween->show(1);
		tween->playing = false;
	}
}

void LayoutAnimation::stop() {
	running = false;
	for (Tween* tween : tweens()) tween->playing = false;
}

void LayoutAnimation::onStart() {
	if (running) return;
	if (playsAtStart)
		play();
	else
		stop();
}

void LayoutAnimation::onAnimate() {
	if (!running) return;
	time += Stage::frameTime;
	const Ref<LayoutAnimation> self = this;
	while (self && running && next < moments.size() && (skip || moments[next].time <= time + tolerance)) {
		const Action action = moments[next++].action;
		guarded("a moment of an animation", [&] { action(node()); });
	}
	if (!self || !running || next < moments.size()) return;
	const auto all = tweens();
	if (std::ranges::any_of(all,
			[](Tween* tween) { return tween->playing && tween->repeat == Tween::Repeat::Once && tween->isRunning(); }))
		return;
	running = false;
	played = true;
	end(node());
}

std::vector<Tween*> LayoutAnimation::tweens() const {
	auto all = node().getAllBelow<Tween>();
	std::erase_if(all, [&](Tween* tween) { return tween->node().getAbove<LayoutAnimation>() != this; });
	return all;
}

} // namespace engine

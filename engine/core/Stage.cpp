#include "engine/core/Stage.h"

#include "engine/core/Clock.h"
#include "engine/core/Guarded.h"
#include "engine/core/MainQueue.h"
#include "engine/http/HttpClient.h"

#include <algorithm>
#include <bit>
#include <stdexcept>

namespace engine {

namespace {
Stage* running = nullptr;
}

// A routine under way, with its owner and the name under which it can be replaced.
struct RoutineRun {
	Component* owner;
	std::string name;
	Routine routine;
	std::uint64_t lastFrame = 0;
	bool inside = false; // its code is on the call stack: it can't be freed now
	bool ended = false;
};

// Resumes the routines that are due, each at most once a frame.
class RoutineRunner {
public:
	static void resume(RoutineRun& run, std::uint64_t frame) {
		run.lastFrame = frame;
		run.inside = true;
		const Routine::Handle handle = run.routine.handle;
		handle.promise().innermost.resume();
		run.inside = false;
		if (handle.done()) {
			run.ended = true;
			if (handle.promise().error)
				guarded("a routine", &typeid(*run.owner), [&] { std::rethrow_exception(handle.promise().error); });
		}
		if (run.owner->isDestroyed()) run.ended = true;
	}
	static Routine::promise_type& promise(RoutineRun& run) { return run.routine.handle.promise(); }
	static void begin(RoutineRun& run) { promise(run).innermost = run.routine.handle; }
};

class Stage::Routines {
public:
	void start(Component& owner, const std::string& name, Routine routine, std::uint64_t frame) {
		if (!name.empty()) end(owner, &name);
		if (!routine) return;
		runs.push_back(std::make_unique<RoutineRun>(RoutineRun{&owner, name, std::move(routine)}));
		RoutineRun& run = *runs.back();
		RoutineRunner::begin(run);
		RoutineRunner::resume(run, frame);
	}

	bool isRunning(const Component& owner, const std::string& name) const {
		return std::ranges::any_of(
			runs, [&](const auto& run) { return !run->ended && run->owner == &owner && run->name == name; });
	}

	void end(const Component& owner, const std::string* name) {
		for (std::size_t i = 0; i < runs.size(); ++i) {
			RoutineRun& run = *runs[i];
			if (run.ended || run.owner != &owner || (name && run.name != *name)) continue;
			run.ended = true;
			if (!run.inside) run.routine = {};
		}
	}

	void frame(std::uint64_t frame) {
		const std::size_t count = runs.size();
		for (std::size_t i = 0; i < count; ++i) {
			RoutineRun& run = *runs[i];
			if (run.ended || run.lastFrame == frame || !run.owner->node().isShown()) continue;
			if (--RoutineRunner::promise(run).frames > 0) continue;
			RoutineRunner::resume(run, frame);
		}
		removeEnded();
	}

	void removeEnded() {
		std::erase_if(runs, [](const auto& run) { return run->ended && !run->inside; });
	}

private:
	std::vector<std::unique_ptr<RoutineRun>> runs;
};

const Stage::Part* Stage::Part::first = nullptr;

Stage::Stage() : routines(std::make_unique<Routines>()) {
	if (running) throw std::logic_error("There is a stage already.");
	running = this;
	rootNode.reset(new Node("root"));
	rootNode->shown = true;
	for (const Part* part = Part::first; part; part = part->next) part->begin(*this);
}

Stage::~Stage() {
	rootNode->destroyChildren();
	removeDestroyed();
	rootNode.reset();
	running = nullptr;
}

Stage& Stage::current() {
	if (!running) throw std::logic_error("There is no stage yet.");
	return *running;
}

bool Stage::exists() {
	return running;
}

template <class Work>
void Stage::each(unsigned char hook, Work&& work) {
	auto& components = hooked[std::size_t(std::countr_zero(hook))];
	const std::size_t count = components.size();
	bool leaves = false;
	for (std::size_t i = 0; i < count; ++i) {
		Component& component = *components[i];
		if (!component.running || !component.started || component.isDestroyed()) continue;
		work(component);
		leaves = leaves || !(component.overridden & hook);
	}
	if (leaves) std::erase_if(components, [&](const Component* component) { return !(component->overridden & hook); });
}

void Stage::enlist(Component& component) {
	for (auto& components : hooked) components.push_back(&component);
}

void Stage::frame() {
	++frames;
	Clock::beginFrame();
	MainQueue::run();
	HttpClient::instance().deliver();
	const auto run = [&](Step step) {
		for (const auto& work : steps[std::size_t(step)]) guarded("a step of the frame", work);
	};
	run(Step::Answers);
	run(Step::Input);
	startPending();
	each(Component::Update,
		[](Component& component) { guarded("onUpdate", &typeid(component), [&] { component.onUpdate(); }); });
	routines->frame(frames);
	each(Component::Animate,
		[](Component& component) { guarded("onAnimate", &typeid(component), [&] { component.onAnimate(); }); });
	each(Component::LateUpdate,
		[](Component& component) { guarded("onLateUpdate", &typeid(component), [&] { component.onLateUpdate(); }); });
	startPending();
	run(Step::Layout);
	run(Step::Draw);
	removeDestroyed();
}

void Stage::startPending() {
	while (!unstarted.empty()) {
		const auto pending = std::exchange(unstarted, {});
		for (Component* component : pending) {
			if (component->started || !component->running || component->isDestroyed()) continue;
			component->started = true;
			guarded("onStart", &typeid(*component), [&] { component->onStart(); });
		}
	}
}

void Stage::removeDestroyed() {
	std::vector<std::unique_ptr<Node>> nodes;
	std::vector<std::unique_ptr<Component>> single;
	// The hooks come first, while everything can still be reached; they may destroy more.
	const auto end = [](Component& component) {
		component.markDestroyed();
		component.updateRunning(false);
		guarded("onDestroy", &typeid(component), [&] { component.onDestroy(); });
	};
	const auto endTree = [&](auto&& self, Node& node) -> void {
		node.markTreeDestroyed();
		for (std::size_t i = 0; i < node.components.size(); ++i) end(*node.components[i]);
		for (std::size_t i = 0; i < node.below.size(); ++i) self(self, *node.below[i]);
	};
	while (!removedNodes.empty() || !removedComponents.empty()) {
		for (auto& component : std::exchange(removedComponents, {})) {
			end(*component);
			single.push_back(std::move(component));
		}
		for (auto& node : std::exchange(removedNodes, {})) {
			endTree(endTree, *node);
			nodes.push_back(std::move(node));
		}
	}
	if (nodes.empty() && single.empty()) return;
	const auto gone = [](const Component* component) { return component->isDestroyed(); };
	for (auto& components : hooked) std::erase_if(components, gone);
	std::erase_if(unstarted, gone);
	routines->removeEnded();
}

Node* Stage::findByTag(const std::string& tag) const {
	const auto all = findAllByTag(tag);
	return all.empty() ? nullptr : all.front();
}

std::vector<Node*> Stage::findAllByTag(const std::string& tag) const {
	std::vector<Node*> found;
	const auto search = [&](auto&& self, const Node& node) -> void {
		for (const auto& child : node.below) {
			if (!child->shown) continue;
			if (child->mark == tag) found.push_back(child.get());
			self(self, *child);
		}
	};
	search(search, *rootNode);
	return found;
}

Node* Stage::findByName(const std::string& name) const {
	const auto search = [&](auto&& self, const Node& node) -> Node* {
		for (const auto& child : node.below) {
			if (!child->shown) continue;
			if (child->label == name) return child.get();
			if (Node* found = self(self, *child)) return found;
		}
		return nullptr;
	};
	return search(search, *rootNode);
}

void Component::start(const std::string& name, Routine routine) {
	Stage::current().routines->start(*this, name, std::move(routine), Stage::current().frames);
}
bool Component::isStarted(const std::string& name) const {
	return Stage::current().routines->isRunning(*this, name);
}
void Component::stop(const std::string& name) {
	Stage::current().routines->end(*this, &name);
}
void Component::stopAll() {
	Stage::current().routines->end(*this, nullptr);
}

} // namespace engine

#pragma once

#include "engine/core/Clock.h"
#include "engine/core/Node.h"

#include <array>
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace engine {

// The running game: a tree of nodes, and the frame that advances it 30 times a second of game time. Only one exists.
class Stage {
public:
	static constexpr int framesPerSecond = Clock::framesPerSecond;
	static constexpr float frameTime = float(Clock::FRAME);

	Stage();
	~Stage();
	static Stage& current();
	static bool exists();

	Node& root() { return *rootNode; }

	// Runs one frame, in the order of the steps below.
	void frame();
	// The steps that other parts of the engine can join.
	enum class Step { Answers, Input, Layout, Draw };
	void on(Step step, std::function<void()> work) { steps[std::size_t(step)].push_back(std::move(work)); }
	// A part of the engine that every stage has. It registers from its own file and joins the steps it needs.
	struct Part {
		explicit Part(void (*begin)(Stage&)) : begin(begin), next(first) { first = this; }
		void (*begin)(Stage&);
		const Part* next;
		static const Part* first;
	};

	// These search the nodes that are shown, in tree order.
	Node* findByTag(const std::string& tag) const;
	std::vector<Node*> findAllByTag(const std::string& tag) const;
	Node* findByName(const std::string& name) const;

private:
	friend class Node;
	friend class Component;
	class Routines;

	void startPending();
	void removeDestroyed();
	template <class Work>
	void each(unsigned char hook, Work&& work);
	void enlist(Component& component);

	std::unique_ptr<Node> rootNode;
	std::uint64_t frames = 0;
	std::array<std::vector<std::function<void()>>, 4> steps;
	// The components with an update, an animation and a late update hook, in order of creation. One that turns out not
	// to override its hook is dropped, so that a frame costs only what really moves.
	std::array<std::vector<Component*>, 3> hooked;
	std::vector<Component*> unstarted;
	std::vector<std::unique_ptr<Node>> removedNodes;
	std::vector<std::unique_ptr<Component>> removedComponents;
	std::unique_ptr<Routines> routines;
};

} // namespace engine

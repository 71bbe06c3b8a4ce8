#pragma once

#include "engine/core/Node.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace engine {

// A layout file that has been read and checked, and can be built as often as needed.
class Blueprint {
public:
	struct Part {
		std::string name;
		int parent; // its number; -1 for the outermost part
	};
	struct Piece {
		int part;
		std::unique_ptr<Component> (*make)();
	};
	// What one build has made, by the numbers of the parts and pieces.
	struct Building {
		std::vector<Node*> nodes;
		std::vector<Component*> components;
	};
	using Step = std::function<void(Building&)>;

	std::vector<Part> parts;
	std::vector<Piece> pieces;
	std::vector<Step> values;   // what the attributes set, from the outside in
	std::vector<Step> wires;    // members that point to widgets
	std::vector<Step> handlers; // last, so that setting a value calls none

	// Builds all of this, then calls the components' first hooks.
	Node& build(Node& parent) const;

	static std::unique_ptr<Node> looseNode(); // to test whether a member takes a node
};

} // namespace engine

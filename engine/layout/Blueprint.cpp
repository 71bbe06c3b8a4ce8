#include "engine/layout/Blueprint.h"

#include <utility>

namespace engine {

Node& Blueprint::build(Node& parent) const {
	Building made;
	made.nodes.reserve(parts.size());
	for (const Part& part : parts)
		made.nodes.push_back(
			&Node::create(part.name, part.parent < 0 ? &parent : made.nodes[std::size_t(part.parent)]));

	made.components.reserve(pieces.size());
	for (const Piece& piece : pieces) {
		std::unique_ptr<Component> component = piece.make();
		made.components.push_back(component.get());
		made.nodes[std::size_t(piece.part)]->attach(std::move(component));
	}

	for (const auto* steps : {&values, &wires, &handlers})
		for (const Step& step : *steps) step(made);

	for (Component* component : made.components)
		if (!component->isDestroyed()) Node::created(*component);
	return *made.nodes.front();
}

std::unique_ptr<Node> Blueprint::looseNode() {
	return std::unique_ptr<Node>(new Node("loose"));
}

} // namespace engine

#pragma once

#include "engine/core/Node.h"

namespace engine {

// How much room each child of a node takes, with everything below it; for nodes with many children. It is remembered
// until something changes, and children are skipped in groups, so that a long list only costs what it shows.
class Extents {
public:
	static constexpr std::size_t worthwhile = 16; // children

	static const Extents& below(const Node& parent);

	// Calls `visit` with the number of each child that may reach into the area, in order.
	template <class Visit>
	void each(const Rect& area, Visit&& visit) const {
		for (std::size_t group = 0; group < groups.size(); ++group) {
			if (!meet(groups[group], area)) continue;
			const std::size_t end = std::min(children.size(), (group + 1) * groupSize);
			for (std::size_t i = group * groupSize; i < end; ++i)
				if (meet(children[i], area)) visit(i);
		}
	}

private:
	static constexpr std::size_t groupSize = 32;
	struct Room {
		float left = 1e9f, bottom = 1e9f, right = -1e9f, top = -1e9f;
		void add(const Room& other);
	};
	static bool meet(const Room& room, const Rect& area) {
		return room.left < area.right() && room.right > area.left && room.bottom < area.top() && room.top > area.bottom;
	}
	static Room roomOf(const Node& child); // in the units of its parent
	void update(const Node& parent);

	std::uint32_t childChanges = 0;
	std::vector<Room> children;
	std::vector<Room> groups;
};

} // namespace engine

#pragma once

#include <cstddef>

namespace engine {
class Node;
}

// The page of one chapter of the campaign.
class ChapterPage {
public:
	virtual ~ChapterPage() = default;
	virtual engine::Node* tollgate(std::size_t index) const = 0; // from 0; null if there are fewer
};

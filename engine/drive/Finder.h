#pragma once

#include "engine/core/Node.h"

#include <string>
#include <vector>

// Finds on the screen what a player would mean by a name: a widget's own, or a path of names from any node above it,
// with [n] for the n-th of several ("grid/cell[2]/buy"). What lies on the topmost layer counts first.

namespace engine {

std::vector<Node*> findShown(const std::string& name); // the one that is meant comes first
Node& findOne(const std::string& name);                // throws a DriveError that tells what there is instead
std::vector<Node*> findText(const std::string& text);  // labels that hold it
std::string pathOf(const Node& node);                  // finds exactly this node again

// Where a player would touch the node. Throws a DriveError where that does nothing: it is disabled, outside the visible
// part, or covered.
Vec2 findTouchPlace(const std::string& name);

} // namespace engine

#pragma once

#include "engine/core/Node.h"

#include <string>
#include <vector>

// Finds on the screen what a player would mean by a name: a widget's own, or a path from any node above it, with [n]
// for the n-th of several ("grid/cell[2]/buy"). The topmost layer that has a match wins.

namespace engine {

std::vector<Node*> findShown(const std::string& name); // best match first
Node& findOne(const std::string& name);                // throws a DriveError that says what there is instead
std::vector<Node*> findText(const std::string& text);  // labels that hold it
std::string pathOf(const Node& node);                  // a path that finds exactly this node

// Where a player would touch the node. Throws a DriveError if that does nothing: it is disabled, outside the visible
// part, or covered.
Vec2 findTouchPlace(const std::string& name);

} // namespace engine

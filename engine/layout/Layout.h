#pragma once

#include "engine/core/Node.h"

#include <stdexcept>
#include <string>
#include <vector>

namespace engine {

// A mistake in a layout file: the message begins with file and line.
class LayoutError : public std::runtime_error {
	using std::runtime_error::runtime_error;
};

// Screens, cells and widgets described in XML files, found by path ("Prefabs/mainView/login").
class Layout {
public:
	static bool exists(const std::string& name);

	// Builds the tree below the parent (the root, if none is given): members are wired and figures ready when it
	// returns; onStart comes later. Throws a LayoutError for a file that doesn't exist or has a mistake.
	static Node& create(const std::string& name, Node* parent = nullptr);
	template <class T>
	static T& create(const std::string& name, Node* parent = nullptr) {
		Node& node = create(name, parent);
		if (T* component = node.get<T>()) return *component;
		throw LayoutError(name + ": the outermost element is of another class than the one asked for");
	}

	// The mistakes of one layout, and the members of its classes that nothing wires, each with file and line.
	static std::vector<std::string> check(const std::string& name);
	// The same for all layouts; a member counts as wired if any layout with its class wires it.
	static std::vector<std::string> checkAll();

	// Adds a layout without a file, for tests.
	static void add(const std::string& name, const std::string& xml);
};

} // namespace engine

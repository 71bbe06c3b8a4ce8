#pragma once

#include "engine/layout/Binding.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

// The words of layout files: elements, attributes and events. Elements.cpp lists them; docs/layouts.md explains them.

namespace engine {

struct ComponentKind {
	std::unique_ptr<Component> (*make)();
	bool (*matches)(const Component& component);
};

struct ElementKind {
	const char* name;
	std::vector<ComponentKind> components;
	// The element written out in full: attributes that it has unless the file sets them, and parts that it gets unless
	// the file has one of that name. An optional part is only there if one of its attributes is set.
	const char* defaults = nullptr;
	bool ofParent = false; // its components belong to the node of the element around it

	static const ElementKind* find(const std::string& name);
};

// An attribute or an event belongs to a kind of component, and any element that has one may use it. If it `adds`, other
// elements get the component.
struct Attribute {
	const char* name;
	std::string takes; // for messages: "a number"
	ComponentKind owner;
	bool adds;
	// What the text does to the component; empty if it makes no sense.
	std::function<void(Component&)> (*read)(const std::string& text);

	static const std::vector<Attribute>& all();
};

struct Event {
	const char* name;
	ComponentKind owner;
	bool adds;
	void (*bind)(Component& component, const Operation& operation, void* owner);
	bool drags; // passes the pointer

	static const std::vector<Event>& all();
};

// A member of one of the engine's own widgets that points at another widget of the file.
struct Reference {
	Member member;
	void* (*cast)(Component& component);

	static const std::vector<Reference>& all();
};

} // namespace engine

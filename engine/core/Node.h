#pragma once

#include "engine/core/Component.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

namespace engine {

class Extents; // how large the children are (engine/graphics/Extents.h)

// An element of the stage's tree: it has a place, an order among its siblings, and components that give it looks and
// behaviour.
class Node final : public Object {
public:
	// Without a parent it goes below the stage's root.
	static Node& create(std::string name, Node* parent = nullptr);
	~Node() override;

	const std::string& name() const { return label; }
	const std::string& tag() const { return mark; }
	void setTag(std::string tag) { mark = std::move(tag); }
	std::string path() const; // the names from the root down, joined by "/"

	// The tree. Destroyed nodes have left it.
	Node* parent() const { return above; }
	std::vector<Node*> children() const;
	std::size_t childCount() const { return below.size(); }
	Node* child(std::size_t index) const { return index < below.size() ? below[index].get() : nullptr; }
	std::size_t index() const; // among its siblings
	void setIndex(std::size_t index);
	// Changes whenever a child comes, goes, changes its size or its place in the order, or is shown or hidden.
	std::uint32_t childChanges() const { return changes; }
	static std::uint32_t childChangesAnywhere() { return allChanges; }
	bool isBelow(const Node& other) const; // other itself, or below it
	enum class Keep { Local, Screen };
	void setParent(Node& parent, Keep keep = Keep::Local); // becomes the last child

	// Its place, relative to the parent unless called "world".
	const Vec3& position() const { return localPosition; }
	const Vec3& rotation() const { return localRotation; } // in degrees about the three axes
	const Vec3& scale() const { return localScale; }
	void setPosition(const Vec3& position);
	void setRotation(const Vec3& rotation);
	void setScale(const Vec3& scale);
	void setScale(float scale) { setScale({scale, scale, scale}); }
	const Transform& world() const;
	Vec3 worldPosition() const { return world().origin; }
	void setWorldPosition(const Vec3& position);
	Vec3 toWorld(const Vec3& local) const { return world() * local; }
	Vec3 toLocal(const Vec3& world) const { return this->world().inverse() * world; }

	// Call this when the node or those below it may cover a different area; moving and the like do so themselves.
	void extentChanged();
	void sizeChanged(); // the same, and tells whoever arranges the parent's children

	// Its own flag; it is shown only if all above it are active too.
	bool isActive() const { return active; }
	bool isShown() const { return shown; }
	void setActive(bool active);

	template <class T>
	T& add() {
		T* component = new T;
		attach(std::unique_ptr<Component>(component));
		created(*component);
		return *component;
	}
	template <class T>
	T* get() const {
		for (const auto& component : components)
			if (T* found = dynamic_cast<T*>(component.get()); found && !component->isDestroyed()) return found;
		return nullptr;
	}
	template <class T>
	std::vector<T*> getAll() const { // all on this node
		std::vector<T*> all;
		for (const auto& component : components)
			if (T* found = dynamic_cast<T*>(component.get()); found && !component->isDestroyed()) all.push_back(found);
		return all;
	}
	template <class T>
	T* getAbove() const { // on this node or the nearest one above it
		for (const Node* node = this; node; node = node->above)
			if (T* found = node->get<T>()) return found;
		return nullptr;
	}
	template <class T>
	T* getBelow() const { // on this node or the first one below it, in tree order
		if (T* found = get<T>()) return found;
		for (const auto& child : below)
			if (T* found = child->getBelow<T>()) return found;
		return nullptr;
	}
	template <class T>
	std::vector<T*> getAllBelow() const { // on this node and all below it, in tree order
		std::vector<T*> all;
		collect(all);
		return all;
	}

	Node* find(const std::string& path) const;      // "list/cell/price", from child to child
	Node* findBelow(const std::string& name) const; // the first of that name at any depth

	// Destroys it and everything below it: it leaves the tree now and is deleted when the frame ends. Calling it again
	// does no harm.
	void destroy();
	void destroyChildren();

private:
	friend class Component;
	friend class Stage;
	friend class Blueprint;
	friend class Extents;

	explicit Node(std::string name) : label(std::move(name)) {}
	void attach(std::unique_ptr<Component> component);
	static void created(Component& component); // its first hooks
	void markTreeDestroyed();
	void updateShown();
	void moved();
	void childrenChanged();
	template <class T>
	void collect(std::vector<T*>& all) const {
		for (const auto& component : components)
			if (T* found = dynamic_cast<T*>(component.get()); found && !component->isDestroyed()) all.push_back(found);
		for (const auto& child : below) child->collect(all);
	}

	std::string label;
	std::string mark;
	Node* above = nullptr;
	std::vector<std::unique_ptr<Node>> below;
	std::vector<std::unique_ptr<Component>> components;
	Vec3 localPosition;
	Vec3 localRotation;
	Vec3 localScale{1, 1, 1};
	mutable Transform placed;
	mutable bool placedValid = false;
	mutable std::uint32_t placedVersion = 0;
	mutable std::uint32_t placedIn = 0; // the parent's version then
	std::uint32_t changes = 0;
	static inline std::uint32_t allChanges = 0;
	mutable bool extentKnown = false;
	mutable bool extentsBelowKnown = false;
	mutable std::shared_ptr<Extents> extents;
	bool active = true;
	bool shown = false;
};

template <class T>
T* Component::get() const {
	return owner->get<T>();
}

} // namespace engine

#pragma once

#include <cstddef>
#include <cstdint>
#include <type_traits>
#include <utility>

namespace engine {

class Object;

// Outlives its object for as long as a Ref points at it.
struct Lifetime {
	Object* object;
	std::uint32_t references = 0;
	bool destroyed = false;
};

// The base of nodes and components: a Ref to one knows when it is destroyed.
class Object {
public:
	Object();
	Object(const Object&) = delete;
	Object& operator=(const Object&) = delete;
	virtual ~Object();

	// True as soon as it is destroyed, though the object itself stays until the frame ends.
	bool isDestroyed() const { return lifetime->destroyed; }

protected:
	void markDestroyed() { lifetime->destroyed = true; }

private:
	template <class T>
	friend class Ref;
	Lifetime* const lifetime;
};

[[noreturn]] void throwEmptyRef();
void release(Lifetime* lifetime);

// Points at a node or a component and knows when it is gone. It tests as null as soon as the target is destroyed;
// reaching through it works until that frame ends and throws afterwards, as any empty Ref does. For the main thread
// only.
template <class T>
class Ref {
public:
	Ref() = default;
	Ref(std::nullptr_t) {}
	Ref(T* target) : target(target), lifetime(target ? target->lifetime : nullptr) { retain(); }
	Ref(const Ref& other) : target(other.target), lifetime(other.lifetime) { retain(); }
	Ref(Ref&& other) noexcept
		: target(std::exchange(other.target, nullptr)), lifetime(std::exchange(other.lifetime, nullptr)) {}
	template <class Other>
	requires(std::is_convertible_v<Other*, T*> && !std::is_same_v<Other, T>) Ref(const Ref<Other>& other)
		: target(other.lifetime && other.lifetime->object ? other.target : nullptr) {
		lifetime = target ? other.lifetime : nullptr;
		retain();
	}
	Ref& operator=(Ref other) noexcept {
		std::swap(target, other.target);
		std::swap(lifetime, other.lifetime);
		return *this;
	}
	~Ref() {
		if (lifetime) release(lifetime);
	}

	explicit operator bool() const { return lifetime && !lifetime->destroyed; }
	// The target, or null once it is destroyed.
	T* get() const { return *this ? target : nullptr; }
	T* operator->() const {
		if (!lifetime || !lifetime->object) throwEmptyRef();
		return target;
	}
	T& operator*() const { return *operator->(); }

	friend bool operator==(const Ref& a, const Ref& b) { return a.get() == b.get(); }
	friend bool operator==(const Ref& a, std::nullptr_t) { return !a; }
	friend bool operator==(const Ref& a, const T* b) { return a.get() == b; }

private:
	template <class Other>
	friend class Ref;

	void retain() {
		if (lifetime) ++lifetime->references;
	}

	T* target = nullptr;
	Lifetime* lifetime = nullptr;
};

} // namespace engine

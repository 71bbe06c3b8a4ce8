#pragma once

#include <memory>
#include <utility>

namespace engine {

// An optional value in memory of its own. A header that has such a member only needs to declare its class; code that
// makes, copies or reads it includes the class itself.
template <class T>
class Apart {
public:
	Apart() = default;
	Apart(const T& value) : held(std::make_unique<T>(value)) {}
	Apart(const Apart& other) : held(other ? std::make_unique<T>(*other) : nullptr) {}
	Apart(Apart&&) noexcept = default;
	Apart& operator=(Apart other) noexcept {
		held = std::move(other.held);
		return *this;
	}

	bool has_value() const { return held != nullptr; }
	explicit operator bool() const { return has_value(); }
	T& operator*() { return *held; }
	const T& operator*() const { return *held; }
	T* operator->() { return held.get(); }
	const T* operator->() const { return held.get(); }
	T& emplace() { return *(held = std::make_unique<T>()); }
	void reset() { held.reset(); }

private:
	std::unique_ptr<T> held;
};

} // namespace engine

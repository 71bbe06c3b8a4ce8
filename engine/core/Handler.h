#pragma once

#include "engine/core/Guarded.h"
#include "engine/core/Ref.h"
#include "engine/core/Routine.h"

#include <array>
#include <cstring>
#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace engine {

class Node;

// An object and one of its operations, to be called when something happens. Handlers with the same owner and operation
// are equal. It does nothing once the owner is gone. The operation may leave out the arguments. If it is a routine, it
// runs on the owner.
template <class... Args>
class Handler {
public:
	Handler() = default;

	// Handler(this, &Shop::clickBuy)
	template <class Owner, class Class, class Result, class... Taken>
	Handler(Owner* owner, Result (Class::*operation)(Taken...))
		: owner(owner), self(static_cast<Class*>(owner)), call(&callOperation<Class, Result, Taken...>) {
		static_assert(!std::is_same_v<Result, Routine> || (!std::is_reference_v<Taken> && ...),
			"a routine outlives the call: it takes its arguments by value");
		std::memcpy(identity.data(), &operation, sizeof operation);
	}
	// For a lambda: `name` tells it apart from the owner's others.
	Handler(Object* owner, std::string name, std::function<void(Args...)> function)
		: owner(owner), name(std::move(name)), function(std::move(function)),
		  call(this->function ? &callFunction : nullptr) {}

	explicit operator bool() const { return owner && call; }
	const std::type_info* ownerType() const {
		const Object* const object = owner.get();
		return object ? &typeid(*object) : nullptr;
	}
	void operator()(Args... args) const {
		if (*this) call(*this, args...);
	}
	bool operator==(const Handler& other) const {
		return owner == other.owner && identity == other.identity && name == other.name;
	}

private:
	// Shared by all operations of a class with the same signature, which keeps the program small.
	template <class Class, class Result, class... Taken>
	static void callOperation(const Handler& handler, Args... args) {
		Class* const self = static_cast<Class*>(handler.self);
		Result (Class::*operation)(Taken...);
		std::memcpy(&operation, handler.identity.data(), sizeof operation);
		const auto run = [&]() -> Result {
			if constexpr (std::is_invocable_v<decltype(operation), Class*, Args...>)
				return (self->*operation)(args...);
			else
				return (self->*operation)();
		};
		if constexpr (std::is_same_v<Result, Routine>)
			self->start(run());
		else
			run();
	}
	static void callFunction(const Handler& handler, Args... args) { handler.function(args...); }

	Ref<Object> owner;
	void* self = nullptr;            // the owner, as the class that has the operation
	std::array<char, 16> identity{}; // the bytes of the member pointer
	std::string name;
	std::function<void(Args...)> function;
	void (*call)(const Handler& handler, Args... args) = nullptr;
};

// The handlers of one event, called in order. During a call, a handler removed before its turn is skipped, one that is
// added waits for the next call, and all others run, whatever earlier ones did to the list or its owner.
template <class... Args>
class Handlers {
public:
	void add(Handler<Args...> handler) { entries.push_back(std::make_shared<Entry>(std::move(handler))); }
	void addFirst(Handler<Args...> handler) {
		entries.insert(entries.begin(), std::make_shared<Entry>(std::move(handler)));
	}
	void remove(const Handler<Args...>& handler) {
		std::erase_if(entries, [&](const auto& entry) { return entry->handler == handler && (entry->removed = true); });
	}
	bool contains(const Handler<Args...>& handler) const {
		for (const auto& entry : entries)
			if (entry->handler == handler) return true;
		return false;
	}
	void clear() {
		for (const auto& entry : entries) entry->removed = true;
		entries.clear();
	}
	bool empty() const { return entries.empty(); }

	void operator()(Args... args) const {
		const auto calling = entries;
		for (const auto& entry : calling)
			if (!entry->removed) guarded("a handler", entry->handler.ownerType(), [&] { entry->handler(args...); });
	}

private:
	struct Entry {
		explicit Entry(Handler<Args...> handler) : handler(std::move(handler)) {}
		Handler<Args...> handler;
		bool removed = false;
	};
	std::vector<std::shared_ptr<Entry>> entries;
};

// Events of widgets, which pass the node that raised them.
using Action = Handler<Node&>;
using Actions = Handlers<Node&>;

extern template class Handler<Node&>;
extern template class Handlers<Node&>;

} // namespace engine

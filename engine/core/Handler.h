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

// An owner and one of its operations, to be called when something happens. Two of the same owner and operation are
// equal. It does nothing once the owner is gone. The operation may leave the arguments out. One that is a routine runs on
// its owner.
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
	// For a function without a name of its own: `name` tells it from the owner's others.
	Handler(Object* owner, std::string name, std::function<void(Args...)> function)
		: owner(owner), name(std::move(name)), function(std::move(function)),
		  call(this->function ? &callFunction : nullptr) {}

	explicit operator bool() const { return owner && call; }
	void operator()(Args... args) const {
		if (*this) call(*this, args...);
	}
	bool operator==(const Handler& other) const {
		return owner == other.owner && identity == other.identity && name == other.name;
	}

private:
	// One for all operations of a class that take and answer the same, which keeps programs small.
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
	void* self = nullptr;            // the owner, as the class of its operation
	std::array<char, 16> identity{}; // of the operation
	std::string name;
	std::function<void(Args...)> function;
	void (*call)(const Handler& handler, Args... args) = nullptr;
};

// The handlers of one event, called in order. During a call, what is removed before its turn is skipped, what is added
// waits for the next call, and all others run, whatever the first one did to the list or to its owner.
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
			if (!entry->removed) guarded("a handler", [&] { entry->handler(args...); });
	}

private:
	struct Entry {
		explicit Entry(Handler<Args...> handler) : handler(std::move(handler)) {}
		Handler<Args...> handler;
		bool removed = false;
	};
	std::vector<std::shared_ptr<Entry>> entries;
};

// What widgets raise: the node that raised it is handed over.
using Action = Handler<Node&>;
using Actions = Handlers<Node&>;

extern template class Handler<Node&>;
extern template class Handlers<Node&>;

} // namespace engine

#pragma once

#include "engine/core/Handler.h"
#include "engine/core/Node.h"
#include "engine/reflect/ForEach.h"

#include <cstdint>
#include <initializer_list>
#include <memory>
#include <string>
#include <type_traits>
#include <vector>

// What a layout file can wire up in a class. In the class body:
//
//	BIND(SkillDetailView, bg, scrollView, grid)    // members: widgets, nodes, lists of them, and plain values
//	HANDLERS(SkillDetailView, clickCloseView)      // operations that a click or another event may call or start
//
// A class with neither says COMPONENT(SkillDetailView). What a base class lists is inherited.
//
// A class that many sources include, or whose members point at classes only declared in its header, says BOUND(Match)
// in its body and has both lists, even empty ones, in its source: BOUND_MEMBERS(Match, ball, home) and
// BOUND_HANDLERS(Match, clickSkip).

namespace engine {

struct Pointer;

struct Member {
	const char* name;
	const char* kind;                                   // for messages: what is expected there
	void* (*find)(void* owner);                         // its address in the owner, for the next two
	bool (*wire)(void* member, Object& target);         // points it at a node or widget; false if it is of another kind
	bool (*set)(void* member, const std::string& text); // sets a plain value; false if the text isn't one
	bool isList = false;                                // of widgets, so it may be wired several times
};

// An operation takes nothing, the node that raised the event, or the pointer that drags. Only one of the two is set.
struct Operation {
	const char* name;
	Action (*bind)(void* owner);
	Handler<const Pointer&> (*bindDrag)(void* owner);
};

// One BIND, HANDLERS or COMPONENT line. A class may have several, and so may its bases.
struct ClassLine {
	const char* name;
	std::unique_ptr<Component> (*make)(); // returns null for an abstract class
	void* (*cast)(Component& component);  // null unless the component is of that class or derives from it
	std::initializer_list<Member> (*members)();
	std::initializer_list<Operation> (*operations)();
	const ClassLine* next = nullptr;

	ClassLine(const char* name, decltype(make) make, decltype(cast) cast, decltype(members) members,
		decltype(operations) operations);
	static const ClassLine* first;
};

// A class found by its name, with everything that it and its bases list.
struct ClassInfo {
	template <class Entry>
	struct Bound : Entry {
		void* (*cast)(Component& component); // to the owner that the entry expects
		const char* className;
	};
	const char* name;
	std::unique_ptr<Component> (*make)();
	std::vector<Bound<Member>> members;
	std::vector<Bound<Operation>> operations;

	static const ClassInfo* find(const std::string& name); // null for an unknown or abstract one
	const Bound<Member>* member(const std::string& name) const;
	const Bound<Operation>* operation(const std::string& name) const;
};

bool parseValue(const std::string& text, bool& value);
bool parseValue(const std::string& text, int& value);
bool parseValue(const std::string& text, std::int64_t& value);
bool parseValue(const std::string& text, float& value);
bool parseValue(const std::string& text, double& value);
bool parseValue(const std::string& text, std::string& value);
bool parseValue(const std::string& text, Vec2& value);  // "3 4"
bool parseValue(const std::string& text, Vec3& value);  // "3 4" or "3 4 5"
bool parseValue(const std::string& text, Color& value); // "#RRGGBB" or "#RRGGBBAA"

namespace detail {

template <class T>
struct WiredMember { // a plain value
	static constexpr const char* kind = std::is_same_v<T, bool> ? "true or false"
		: std::is_arithmetic_v<T>                               ? "a number"
																: "a value";
	static constexpr bool (*wire)(void*, Object&) = nullptr;
	static bool set(void* member, const std::string& text) { return parseValue(text, *static_cast<T*>(member)); }
	static constexpr bool isList = false;
};
template <class T>
struct WiredMember<Ref<T>> {
	static constexpr const char* kind = "another widget";
	static bool wire(void* member, Object& target) {
		T* const found = dynamic_cast<T*>(&target);
		if (found) *static_cast<Ref<T>*>(member) = found;
		return found;
	}
	static constexpr bool (*set)(void*, const std::string&) = nullptr;
	static constexpr bool isList = false;
};
template <class T>
struct WiredMember<std::vector<Ref<T>>> {
	static constexpr const char* kind = "other widgets";
	static bool wire(void* member, Object& target) {
		T* const found = dynamic_cast<T*>(&target);
		if (found) static_cast<std::vector<Ref<T>>*>(member)->push_back(found);
		return found;
	}
	static constexpr bool (*set)(void*, const std::string&) = nullptr;
	static constexpr bool isList = true;
};

template <class Class, auto member>
constexpr Member describeMember(const char* name) {
	using Wired = WiredMember<std::remove_reference_t<decltype(std::declval<Class&>().*member)>>;
	const auto find = [](void* owner) -> void* { return &(static_cast<Class*>(owner)->*member); };
	return {name, Wired::kind, find, Wired::wire, Wired::set, Wired::isList};
}

template <class Class, auto operation>
constexpr Operation describeOperation(const char* name) {
	using Type = decltype(operation);
	constexpr bool plain = std::is_invocable_v<Type, Class*> || std::is_invocable_v<Type, Class*, Node&>;
	static_assert(plain || std::is_invocable_v<Type, Class*, const Pointer&>,
		"what a layout calls takes nothing, the node that raised the event, or the pointer that drags");
	if constexpr (plain)
		return {name, [](void* owner) { return Action(static_cast<Class*>(owner), operation); }, nullptr};
	else
		return {
			name, nullptr, [](void* owner) { return Handler<const Pointer&>(static_cast<Class*>(owner), operation); }};
}

template <class Class>
std::unique_ptr<Component> makeComponent() {
	if constexpr (std::is_abstract_v<Class>)
		return nullptr;
	else
		return std::make_unique<Class>();
}

template <class Class>
void* castComponent(Component& component) {
	return dynamic_cast<Class*>(&component);
}

template <class T>
std::initializer_list<T> none() {
	return {};
}

} // namespace detail

} // namespace engine

#define BIND(Class, ...)                                                                                               \
	static std::initializer_list<engine::Member> boundMembers_() {                                                     \
		using Self_ [[maybe_unused]] = Class;                                                                          \
		static constexpr std::initializer_list<engine::Member> members{FOR_EACH(BIND_ONE_, __VA_ARGS__)};              \
		return members;                                                                                                \
	}                                                                                                                  \
	CLASS_LINE_(Class, membersLine_, &Class::boundMembers_, &engine::detail::none<engine::Operation>)
#define BIND_ONE_(member) engine::detail::describeMember<Self_, &Self_::member>(#member),

#define HANDLERS(Class, ...)                                                                                           \
	static std::initializer_list<engine::Operation> boundOperations_() {                                               \
		using Self_ [[maybe_unused]] = Class;                                                                          \
		static constexpr std::initializer_list<engine::Operation> operations{FOR_EACH(HANDLERS_ONE_, __VA_ARGS__)};    \
		return operations;                                                                                             \
	}                                                                                                                  \
	CLASS_LINE_(Class, operationsLine_, &engine::detail::none<engine::Member>, &Class::boundOperations_)
#define HANDLERS_ONE_(operation) engine::detail::describeOperation<Self_, &Self_::operation>(#operation),

#define COMPONENT(Class)                                                                                               \
	CLASS_LINE_(Class, classLine_, &engine::detail::none<engine::Member>, &engine::detail::none<engine::Operation>)

#define CLASS_LINE_(Class, line, members, operations)                                                                  \
	static std::unique_ptr<engine::Component> make_##line() {                                                          \
		return engine::detail::makeComponent<Class>();                                                                 \
	}                                                                                                                  \
	static void* cast_##line(engine::Component& component) {                                                           \
		return dynamic_cast<Class*>(&component);                                                                       \
	}                                                                                                                  \
	inline static const engine::ClassLine line{#Class, &make_##line, &cast_##line, members, operations};

#define BOUND(Class)                                                                                                   \
	static std::initializer_list<engine::Member> boundMembers_();                                                      \
	static std::initializer_list<engine::Operation> boundOperations_();                                                \
	static const engine::ClassLine classLine_;
#define BOUND_MEMBERS(Class, ...)                                                                                      \
	std::initializer_list<engine::Member> Class::boundMembers_() {                                                     \
		using Self_ [[maybe_unused]] = Class;                                                                          \
		static constexpr std::initializer_list<engine::Member> members{FOR_EACH(BIND_ONE_, __VA_ARGS__)};              \
		return members;                                                                                                \
	}                                                                                                                  \
	const engine::ClassLine Class::classLine_{#Class, &engine::detail::makeComponent<Class>,                           \
		&engine::detail::castComponent<Class>, &Class::boundMembers_, &Class::boundOperations_};
#define BOUND_HANDLERS(Class, ...)                                                                                     \
	std::initializer_list<engine::Operation> Class::boundOperations_() {                                               \
		using Self_ [[maybe_unused]] = Class;                                                                          \
		static constexpr std::initializer_list<engine::Operation> operations{FOR_EACH(HANDLERS_ONE_, __VA_ARGS__)};    \
		return operations;                                                                                             \
	}

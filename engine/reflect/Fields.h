#pragma once

#include "engine/reflect/Apart.h"
#include "engine/reflect/ForEach.h"

#include <concepts>
#include <cstddef>
#include <cstdint>
#include <map>
#include <optional>
#include <span>
#include <string>
#include <type_traits>
#include <vector>

// A record lists its fields once, with FIELDS. Its table, its rows and its JSON all follow from that line, by ordinary
// code that walks over the plain descriptions below and is compiled once, not for every record.

namespace engine {

class DateTime;
struct RecordType;

enum class Kind : std::uint8_t {
	Boolean,
	Int16,
	Int32,
	Int64,
	Float,
	Double,
	Text,
	DateTime,
	Record,   // a value with fields of its own
	Optional, // std::optional or Apart: absent, or an element
	List,     // std::vector
	Map,      // std::map with texts as keys
};

// What a member holds, and how to reach what is inside a container.
struct ValueType {
	Kind kind;
	const RecordType* (*record)() = nullptr;              // Record: its fields
	const ValueType* (*element)() = nullptr;              // Optional, List, Map: what they hold
	std::size_t (*size)(const void*) = nullptr;           // Optional (0 or 1), List, Map
	void* (*at)(void*, std::size_t) = nullptr;            // Optional, List
	void* (*append)(void*) = nullptr;                     // Optional (fills it), List
	void* (*insert)(void*, const std::string&) = nullptr; // Map: the element of that key, made if need be
	void (*clear)(void*) = nullptr;                       // Optional, List, Map
	void (*visit)(const void*, void*, void (*)(void*, const std::string&, const void*)) = nullptr; // Map, in key order
};

struct Field {
	const char* name;
	const ValueType* type;
	void* (*find)(void* record);
};

struct RecordType {
	const char* name;
	const RecordType* base; // whose fields come first, or null
	void* (*toBase)(void* record);
	std::span<const Field> own;

	// Null if there is no such field. `find` of an inherited field takes the base; `member` does that step itself.
	const Field* field(const std::string& name) const;
	void* member(void* record, const std::string& name) const; // null if there is none of that name
	// Calls visit(field, member) for every field, the base's first.
	template <class Visit>
	void each(void* record, Visit&& visit) const {
		if (base) base->each(toBase(record), visit);
		for (const Field& field : own) visit(field, field.find(record));
	}
	template <class Visit>
	void each(const void* record, Visit&& visit) const {
		each(const_cast<void*>(record),
			[&](const Field& field, void* member) { visit(field, static_cast<const void*>(member)); });
	}
};

template <class T>
concept Described = requires {
	{ T::recordType() } -> std::same_as<const RecordType&>;
};

template <class T>
const ValueType* valueType();

// A bool for lists: std::vector<bool> packs its elements, so they can't be pointed at.
struct Flag {
	bool value = false;
	Flag(bool value = false) : value(value) {}
	operator bool() const { return value; }
};

namespace detail {

template <class T>
struct Described_; // no description for this type of member: see valueType below

template <Kind kind_>
struct Plain {
	static constexpr ValueType type{kind_};
};
template <>
struct Described_<bool> : Plain<Kind::Boolean> {};
template <>
struct Described_<std::int16_t> : Plain<Kind::Int16> {};
template <>
struct Described_<std::int32_t> : Plain<Kind::Int32> {};
template <>
struct Described_<std::int64_t> : Plain<Kind::Int64> {};
template <>
struct Described_<float> : Plain<Kind::Float> {};
template <>
struct Described_<double> : Plain<Kind::Double> {};
template <>
struct Described_<std::string> : Plain<Kind::Text> {};
template <>
struct Described_<DateTime> : Plain<Kind::DateTime> {};

template <>
struct Described_<Flag> : Plain<Kind::Boolean> {};

template <Described T>
struct Described_<T> {
	static constexpr ValueType type{.kind = Kind::Record, .record = [] { return &T::recordType(); }};
};

template <class Self, class T>
struct Absentable {
	static constexpr ValueType type{
		.kind = Kind::Optional,
		.element = valueType<T>,
		.size = [](const void* self) -> std::size_t { return static_cast<const Self*>(self)->has_value(); },
		.at = [](void* self, std::size_t) -> void* { return &**static_cast<Self*>(self); },
		.append = [](void* self) -> void* { return &static_cast<Self*>(self)->emplace(); },
		.clear = [](void* self) { static_cast<Self*>(self)->reset(); },
	};
};
template <class T>
struct Described_<std::optional<T>> : Absentable<std::optional<T>, T> {};
template <class T>
struct Described_<Apart<T>> : Absentable<Apart<T>, T> {};

template <class T>
struct Described_<std::vector<T>> {
	using Self = std::vector<T>;
	static constexpr ValueType type{
		.kind = Kind::List,
		.element = valueType<T>,
		.size = [](const void* self) { return static_cast<const Self*>(self)->size(); },
		.at = [](void* self, std::size_t index) -> void* { return &(*static_cast<Self*>(self))[index]; },
		.append = [](void* self) -> void* { return &static_cast<Self*>(self)->emplace_back(); },
		.clear = [](void* self) { static_cast<Self*>(self)->clear(); },
	};
};

template <class T>
struct Described_<std::map<std::string, T>> {
	using Self = std::map<std::string, T>;
	static constexpr ValueType type{
		.kind = Kind::Map,
		.element = valueType<T>,
		.size = [](const void* self) { return static_cast<const Self*>(self)->size(); },
		.insert = [](void* self, const std::string& key) -> void* { return &(*static_cast<Self*>(self))[key]; },
		.clear = [](void* self) { static_cast<Self*>(self)->clear(); },
		.visit =
			[](const void* self, void* context, void (*visit)(void*, const std::string&, const void*)) {
				for (const auto& [key, value] : *static_cast<const Self*>(self)) visit(context, key, &value);
			},
	};
};

} // namespace detail

template <class T>
const ValueType* valueType() {
	return &detail::Described_<T>::type;
}

// A member's name in tables and JSON. The text lasts as long as the program.
const char* fieldName(const char* member);

} // namespace engine

// FIELDS(Class, a, b, c) in the class body lists what is stored and sent, in the order of the table's columns. A field
// named like a C++ keyword has a member with "_" at the end: delete_.
#define FIELDS(Class, ...) FIELDS_MADE_(Class, (nullptr), (nullptr)__VA_OPT__(, ) __VA_ARGS__)

// The same for a record that adds fields to those of the record it derives from.
#define FIELDS_OVER(Base, Class, ...)                                                                                  \
	FIELDS_MADE_(Class, (&Base::recordType()), ([](void* record) -> void* {                                            \
		return static_cast<Base*>(static_cast<Class*>(record));                                                        \
	})__VA_OPT__(, ) __VA_ARGS__)

// A record that many sources include has FIELDS_APART(Class) in its body, and FIELDS_OF(Class, a, b, c) in one source
// file: the code that makes, copies and describes it is compiled once there, not wherever its header is included.
#define FIELDS_APART(Class)                                                                                            \
	Class();                                                                                                           \
	Class(const Class&);                                                                                               \
	Class(Class&&) noexcept;                                                                                           \
	Class& operator=(const Class&);                                                                                    \
	Class& operator=(Class&&) noexcept;                                                                                \
	~Class();                                                                                                          \
	static const engine::RecordType& recordType();
#define FIELDS_OF(Class, ...)                                                                                          \
	Class::Class() = default;                                                                                          \
	Class::Class(const Class&) = default;                                                                              \
	Class::Class(Class&&) noexcept = default;                                                                          \
	Class& Class::operator=(const Class&) = default;                                                                   \
	Class& Class::operator=(Class&&) noexcept = default;                                                               \
	Class::~Class() = default;                                                                                         \
	const engine::RecordType& Class::recordType() FIELDS_LISTED_(Class, (nullptr), (nullptr), __VA_ARGS__)

#define FIELDS_MADE_(Class, baseType, baseStep, ...)                                                                   \
	static const engine::RecordType& recordType() FIELDS_LISTED_(Class, baseType, baseStep, __VA_ARGS__)
#define FIELDS_LISTED_(Class, baseType, baseStep, ...)                                                                 \
	{                                                                                                                  \
		using Self_ [[maybe_unused]] = Class;                                                                          \
		static const std::vector<engine::Field> fields{FOR_EACH(FIELDS_ONE_, __VA_ARGS__)};                            \
		static const engine::RecordType type{#Class, baseType, baseStep, fields};                                      \
		return type;                                                                                                   \
	}
#define FIELDS_ONE_(member)                                                                                            \
	engine::Field{engine::fieldName(#member), engine::valueType<decltype(Self_::member)>(),                            \
		[](void* record) -> void* { return &static_cast<Self_*>(record)->member; }},

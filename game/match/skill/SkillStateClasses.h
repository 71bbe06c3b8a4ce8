#pragma once

#include "game/match/StatePool.h"

#include <map>
#include <string>

namespace zuqiu {

// The states of one kind by the names of their classes, as the tables call them. Each class registers itself from its
// own source file:
//
//	static const SkillStateClass<QiuyuanSkillState, XuanyunState> xuanyun("XuanyunState");
template <class Kind>
class SkillStateClasses {
public:
	// One from its pool; null for a class that doesn't exist.
	static Kind* take(const std::string& name) {
		const auto found = takers().find(name);
		return found == takers().end() ? nullptr : found->second();
	}
	static bool has(const std::string& name) { return takers().contains(name); }

private:
	template <class, class>
	friend struct SkillStateClass;
	using Taker = Kind* (*)();
	static std::map<std::string, Taker>& takers() {
		static std::map<std::string, Taker> all;
		return all;
	}
};

template <class Kind, class State>
struct SkillStateClass {
	explicit SkillStateClass(const char* name) {
		SkillStateClasses<Kind>::takers()[name] = []() -> Kind* { return StatePool<State>::instance().take(); };
	}
};

// One class for several states, each with its row of a table: {name, how}.
template <class Kind, class State>
struct SkillStateNames {
	template <class Rows>
	explicit SkillStateNames(const Rows& rows) {
		for (const auto& [name, how] : rows) SkillStateClass<Kind, State>(name.c_str());
	}
};

} // namespace zuqiu

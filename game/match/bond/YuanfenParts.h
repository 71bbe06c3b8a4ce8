#pragma once

#include "game/match/bond/MatchEvent.h"

#include <cstdint>
#include <map>
#include <memory>

struct YuanfenView;

namespace zuqiu {

class Qiudui;
class YuanfenState;

// One half of a bond at work in a match.
class YuanfenPart {
public:
	virtual ~YuanfenPart() = default;

	Qiudui* qiudui = nullptr;
	const YuanfenView* yuanfen = nullptr;
	YuanfenState* yuanfenState = nullptr; // the bond that it belongs to

	virtual void reset() {}
};

// What a bond waits for.
class YuanfenConditionState : public YuanfenPart {
public:
	virtual bool checkOnce(const MatchEvent&) { return false; } // whether it has come, with this event
};

// What a bond does then.
class YuanfenEffectState : public YuanfenPart {
public:
	virtual void start(const MatchEvent&) {}
	virtual bool excuteEveryFrame() { return false; } // true once it is over
	virtual void end() {}
};

// The classes of both by their numbers in the bonds' records. Each enters itself from its own source:
//
//	static const YuanfenCondition<YuanfenConditionState108> shots(108, MainType::WhenShemen);
//	static const YuanfenEffect<YuanfenEffectState1040> goalChance(1040);
class YuanfenStateFactory {
public:
	// None where the number has no class.
	static std::unique_ptr<YuanfenConditionState> generateConditionState(
		const YuanfenView& yuanfen, YuanfenState& state);
	static std::unique_ptr<YuanfenEffectState> generateEffectState(const YuanfenView& yuanfen, YuanfenState& state);
	// The one event that the condition is asked about.
	static MainType getConditionMainType(const YuanfenView& yuanfen);

private:
	template <class>
	friend struct YuanfenCondition;
	template <class>
	friend struct YuanfenEffect;
	struct Condition {
		std::unique_ptr<YuanfenConditionState> (*make)() = nullptr;
		MainType mainType = MainType::WhenNull;
	};
	using Effect = std::unique_ptr<YuanfenEffectState> (*)();
	static std::map<std::int64_t, Condition>& conditionFactorys();
	static std::map<std::int64_t, Effect>& effectFactorys();
};

template <class State>
struct YuanfenCondition {
	YuanfenCondition(std::int64_t id, MainType mainType) {
		const auto make = []() -> std::unique_ptr<YuanfenConditionState> { return std::make_unique<State>(); };
		YuanfenStateFactory::conditionFactorys()[id] = {make, mainType};
	}
};

template <class State>
struct YuanfenEffect {
	explicit YuanfenEffect(std::int64_t id) {
		YuanfenStateFactory::effectFactorys()[id] = []() -> std::unique_ptr<YuanfenEffectState> {
			return std::make_unique<State>();
		};
	}
};

} // namespace zuqiu

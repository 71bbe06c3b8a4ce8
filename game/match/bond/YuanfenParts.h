#pragma once

#include "game/match/bond/MatchEvent.h"

#include <cstdint>
#include <functional>
#include <map>
#include <memory>

struct YuanfenView;

namespace zuqiu {

class Qiudui;
class YuanfenState;

// One half of a bond in a match: its condition or its effect.
class YuanfenPart {
public:
	virtual ~YuanfenPart() = default;

	Qiudui* qiudui = nullptr;
	const YuanfenView* yuanfen = nullptr;
	YuanfenState* yuanfenState = nullptr; // the bond that it belongs to

	virtual void reset() {}

protected:
	bool isLucky() const; // draws with the bond's chance
	// How many other field players of the team are within this distance of him.
	int matesWithin(float distance, const Qiuyuan& qiuyuan) const;
};

// What a bond waits for.
class YuanfenConditionState : public YuanfenPart {
public:
	virtual bool checkOnce(const MatchEvent&) { return false; } // true if this event fulfils the condition
};

// What a bond does then.
class YuanfenEffectState : public YuanfenPart {
public:
	virtual void start(const MatchEvent&) {}
	virtual bool excuteEveryFrame() { return false; } // true once it is over
	virtual void end() {}
};

// The classes of conditions and effects, by their numbers in the bonds' records. Each registers itself from its own
// source file; what follows the number is passed to every new object:
//
//	static const YuanfenCondition<EverySoMany> skillShots(102, MainType::WhenShemen, isSkillShot);
//	static const YuanfenEffect<CopiesSkill> copiesSkill(1240);
class YuanfenStateFactory {
public:
	// Null if the number has no class.
	static std::unique_ptr<YuanfenConditionState> generateConditionState(
		const YuanfenView& yuanfen, YuanfenState& state);
	static std::unique_ptr<YuanfenEffectState> generateEffectState(const YuanfenView& yuanfen, YuanfenState& state);
	// The only event for which the condition is checked.
	static MainType getConditionMainType(const YuanfenView& yuanfen);

private:
	template <class>
	friend struct YuanfenCondition;
	template <class>
	friend struct YuanfenEffect;
	struct Condition {
		std::function<std::unique_ptr<YuanfenConditionState>()> make;
		MainType mainType = MainType::WhenNull;
	};
	using Effect = std::function<std::unique_ptr<YuanfenEffectState>()>;
	static std::map<std::int64_t, Condition>& conditionFactorys();
	static std::map<std::int64_t, Effect>& effectFactorys();
};

template <class State>
struct YuanfenCondition {
	template <class... Rules>
	YuanfenCondition(std::int64_t id, MainType mainType, Rules... rules) {
		YuanfenStateFactory::conditionFactorys()[id] = {
			[rules...] { return std::make_unique<State>(rules...); }, mainType};
	}
};

template <class State>
struct YuanfenEffect {
	template <class... Rules>
	explicit YuanfenEffect(std::int64_t id, Rules... rules) {
		YuanfenStateFactory::effectFactorys()[id] = [rules...] { return std::make_unique<State>(rules...); };
	}
};

} // namespace zuqiu

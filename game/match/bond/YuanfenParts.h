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

// One half of a bond at work in a match.
class YuanfenPart {
public:
	virtual ~YuanfenPart() = default;

	Qiudui* qiudui = nullptr;
	const YuanfenView* yuanfen = nullptr;
	YuanfenState* yuanfenState = nullptr; // the bond that it belongs to

	virtual void reset() {}

protected:
	bool isLucky() const; // draws with the bond's chance
	// The other field players of the team who stand that near to him.
	int matesWithin(float distance, const Qiuyuan& qiuyuan) const;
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

// The classes of both by their numbers in the bonds' records. Each enters itself from its own source; what follows the
// number is handed to every new object:
//
//	static const YuanfenCondition<EverySoMany> skillShots(102, MainType::WhenShemen, isSkillShot);
//	static const YuanfenEffect<CopiesSkill> copiesSkill(1240);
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

#pragma once

#include "game/match/bond/MatchEvent.h"

#include <memory>
#include <vector>

struct YuanfenView;

namespace zuqiu {

class Qiudui;
class YuanfenState;

// The bonds that a team brought into the match.
class YuanfenStateMachine {
public:
	YuanfenStateMachine();
	~YuanfenStateMachine();

	void init(Qiudui& qiudui, const std::vector<YuanfenView>& yuanfens);
	void excuteOnce(MainType mainType, const MatchEvent& event);
	void excuteEveryFrame();
	std::vector<const YuanfenView*> allDynamicYuanfen() const; // those with a badge
	void clearStates();                                        // ends no effect: the team's modifiers are cleared too

	std::vector<std::unique_ptr<YuanfenState>> states;
};

} // namespace zuqiu

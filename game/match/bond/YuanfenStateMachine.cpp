#include "game/match/bond/YuanfenStateMachine.h"

#include "game/match/bond/YuanfenState.h"

namespace zuqiu {

YuanfenStateMachine::YuanfenStateMachine() = default;
YuanfenStateMachine::~YuanfenStateMachine() = default;

void YuanfenStateMachine::init(Qiudui& qiudui, const std::vector<YuanfenView>& yuanfens) {
	clearStates();
	for (const YuanfenView& yuanfen : yuanfens) states.push_back(std::make_unique<YuanfenState>(qiudui, yuanfen));
}

void YuanfenStateMachine::excuteOnce(MainType mainType, const MatchEvent& event) {
	for (const auto& state : states) state->excuteOnce(mainType, event);
}

void YuanfenStateMachine::excuteEveryFrame() {
	for (const auto& state : states) state->excuteEveryFrame();
}

std::vector<const YuanfenView*> YuanfenStateMachine::allDynamicYuanfen() const {
	std::vector<const YuanfenView*> records;
	for (const auto& state : states)
		if (state->yuanfenData().isDynamic()) records.push_back(&state->yuanfenData());
	return records;
}

void YuanfenStateMachine::clearStates() {
	states.clear();
}

} // namespace zuqiu

#include "game/match/bond/YuanfenStateMachine.h"

#include "game/data/bond/YuanfenView.h"

namespace zuqiu {

class YuanfenState {};

YuanfenStateMachine::YuanfenStateMachine() = default;
YuanfenStateMachine::~YuanfenStateMachine() = default;

void YuanfenStateMachine::init(Qiudui&, const std::vector<YuanfenView>&) {}

void YuanfenStateMachine::excuteOnce(MainType, const MatchEvent&) {}

void YuanfenStateMachine::excuteEveryFrame() {}

std::vector<YuanfenState*> YuanfenStateMachine::allDynamicYuanfen() const {
	return {};
}

void YuanfenStateMachine::clearStates() {
	states.clear();
}

} // namespace zuqiu

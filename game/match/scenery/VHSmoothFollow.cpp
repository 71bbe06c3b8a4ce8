#include "game/match/scenery/VHSmoothFollow.h"

#include "game/match/ball/Qiu.h"

namespace zuqiu {

engine::Node* VHSmoothFollow::findTarget() const {
	return qiuchang && qiuchang->qiu ? &qiuchang->qiu->node() : nullptr;
}

} // namespace zuqiu

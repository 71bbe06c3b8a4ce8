#pragma once

#include "game/match/pitch/Qiuchang.h"
#include "game/match/scenery/SmoothFollow.h"

namespace zuqiu {

// The match's camera: follows the ball.
class VHSmoothFollow : public SmoothFollow {
protected:
	engine::Node* findTarget() const override;

private:
	Ref<Qiuchang> qiuchang;

	BIND(VHSmoothFollow, qiuchang)
};

} // namespace zuqiu

#pragma once

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

// Draws players who stand on one another side by side. Who has the ball stays with it.
class ElbowRoom : public engine::Component {
protected:
	void onLateUpdate() override;

private:
	Ref<Qiuchang> qiuchang;

	BIND(ElbowRoom, qiuchang)
};

} // namespace zuqiu

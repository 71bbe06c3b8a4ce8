#pragma once

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

// Draws players side by side who would stand on one another. The one with the ball stays with it.
class ElbowRoom : public engine::Component {
protected:
	void onLateUpdate() override;

private:
	Ref<Qiuchang> qiuchang;

	BIND(ElbowRoom, qiuchang)
};

} // namespace zuqiu

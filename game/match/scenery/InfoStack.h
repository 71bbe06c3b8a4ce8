#pragma once

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

// Keeps the names and energy bars of players who stand close together apart: the farther ones make room upwards.
class InfoStack : public engine::Component {
protected:
	void onLateUpdate() override;

private:
	Ref<Qiuchang> qiuchang;

	BIND(InfoStack, qiuchang)
};

} // namespace zuqiu

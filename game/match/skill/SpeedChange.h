#pragma once

#include "game/match/player/Yundongyuan.h"

namespace zuqiu {

// What a skill does to a player's speed. Several may act at once: each is a factor, divided out again at its end.
class SpeedChange {
public:
	void begin(Yundongyuan& yundongyuan, std::int32_t percent) {
		player = &yundongyuan;
		before = player->buff.suduPercent;
		factor = 1 + float(percent) / 100;
		player->buff.suduPercent *= factor;
	}
	void end() {
		float& sudu = player->buff.suduPercent;
		sudu = factor == 0 ? before : sudu / factor; // at -100 % there is nothing left to divide
	}

private:
	Yundongyuan* player = nullptr;
	float factor = 1;
	float before = 1;
};

} // namespace zuqiu

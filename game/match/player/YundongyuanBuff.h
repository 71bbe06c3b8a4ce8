#pragma once

#include <cstdint>

struct FootballerSkillView;

namespace zuqiu {

// What skills and behaviour change about one player for a while.
struct YundongyuanBuff {
	float tili = 0;
	float suduPercent = 1;
	float liliang = 0;
	float jiqiao = 0;
	float fangshou = 0;
	float pujiu = 0;
	float minjie = 0;
	float jinqiulv = 0;
	bool jingzhi = false;                                  // held still
	bool duikang = false;                                  // challenging the carrier
	const FootballerSkillView* chufaShemenSkill = nullptr; // the shot skill of the next shot
	std::int64_t darenId = 0;                              // the last opponent who challenged this player
	float xiaohao = 0;
	bool kongzhiJiasu = false; // the user makes him sprint
	bool wufaChuanqiu = false;
	bool beiqiuJifei = false;      // knocked flying by the ball
	bool jifeiShoumenyuan = false; // the goalkeeper, by a shot

	// Clears what lasts for one frame only.
	void clearBuff() { jinqiulv = liliang = jiqiao = 0; }
};

} // namespace zuqiu

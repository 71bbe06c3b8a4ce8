#include "game/match/ball/SheMenState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"

#include <cmath>

namespace zuqiu {

void SheMenState::enter() {
	qiu->status.feixing = qiu->status.sheMenStatus = true;
	qiu->status.sheMenSuccess = isShemenSuccess;
	const Vec3 place = qiu->position();
	qiu->setPosition({place.x, place.y});
	velocity.z = 0;
	qiu->velocity = velocity;
	qiu->tPosition = mudi;
	zhongdian = inNet();
}

// Where the shot's line meets the back of the net, or its side.
Vec3 SheMenState::inNet() const {
	constexpr float side = 45;
	constexpr float back = Config::HALF_QIUCHANG_WIDTH + Config::HALF_QIUMEN_WIDTH;
	const auto isZero = [](float speed) { return std::abs(speed) <= 0.001f; };
	const float slope = !isZero(velocity.x) ? velocity.y / velocity.x
		: !isZero(velocity.y)               ? std::copysign(1000.f, velocity.y)
											: 0;
	const Vec3& start = qiu->position();
	const float x = qiu->group == Qiuchang::GROUP_LEFT ? -back : back;
	const float y = start.y + slope * (x - start.x);
	if (std::abs(y) <= side) return {x, y};
	const float sideY = std::copysign(side, y);
	return {start.x + (sideY - start.y) / slope, sideY};
}

void SheMenState::excute() {
	const Vec3& target = qiu->status.menqianPanding ? zhongdian : mudi;
	qiu->setPosition(engine::moveTowards(qiu->position(), target, Config::SPEED_SHEMEN * deltaTime));
	if (!qiu->status.menqianPanding || engine::distance(qiu->position(), zhongdian) >= 2) return;
	qiu->tingzhi();
	qiu->qiuchang->goal();
}

void SheMenState::exit() {
	qiu->status.sheMenStatus = qiu->status.sheMenSuccess = false;
}

} // namespace zuqiu

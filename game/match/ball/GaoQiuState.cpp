#include "game/match/ball/GaoQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/GroundStates.h"
#include "game/match/ball/Qiu.h"

namespace zuqiu {

void GaoQiuState::enter() {
	qiu->status.feixing = qiu->status.gaokongQiu = true;
	qiu->velocity = velocity;
	qiu->tPosition = mudi;
}

void GaoQiuState::excute() {
	const Vec3 place = qiu->position();
	float height = place.z - (velocity.z * deltaTime - Config::G / 2 * deltaTime * deltaTime);
	velocity.z -= Config::G * deltaTime;
	const bool hasLanded = height > 0;
	if (hasLanded) {
		height = 0;
		velocity.z = 0;
		auto* rolling = generateState<JiansuState>(*qiu);
		rolling->velocity = velocity;
		qiu->changeState(rolling);
	}
	qiu->setPosition({place.x + velocity.x * deltaTime, place.y + velocity.y * deltaTime, height});
}

void GaoQiuState::exit() {
	qiu->status.gaokongQiu = false;
}

} // namespace zuqiu

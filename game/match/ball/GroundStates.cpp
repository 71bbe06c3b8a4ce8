#include "game/match/ball/GroundStates.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/ball/QiuModel.h"

#include <cmath>

namespace zuqiu {

static Vec3 onGround(const Vec3& place) {
	return {place.x, place.y};
}

static void rollOut(Qiu& qiu, const Vec3& velocity) {
	auto* state = generateState<JiansuState>(qiu);
	state->velocity = velocity;
	qiu.changeState(state);
}

void DiQiuState::enter() {
	qiu->status.feixing = true;
	speed = velocity.length();
	velocity.z = 0;
	qiu->setPosition(onGround(qiu->position()));
	qiu->velocity = velocity;
	qiu->tPosition = mudi;
}

void DiQiuState::excute() {
	qiu->setPosition(engine::moveTowards(qiu->position(), mudi, speed * deltaTime));
	if (engine::distance(qiu->position(), mudi) < DIST_JIANSU) rollOut(*qiu, velocity);
}

void JiansuState::enter() {
	qiu->status.feixing = false;
	qiu->setPosition(onGround(qiu->position()));
	velocity.z = 0;
	qiu->velocity = velocity;
}

void JiansuState::excute() {
	velocity = velocity * Config::ZULI;
	if (std::abs(velocity.x) < SPEED_MIN && std::abs(velocity.y) < SPEED_MIN) {
		velocity = {};
		qiu->tingzhi();
	} else {
		qiu->setPosition(qiu->position() + velocity * deltaTime);
	}
	qiu->velocity = velocity;
}

void JingzhiState::enter() {
	qiu->status.reset();
	qiu->setPosition(onGround(qiu->position()));
	qiu->velocity = {};
}

void QiuJiaoQiuState::enter() {
	qiu->status.feixing = qiu->status.gaokongQiu = false;
	speed = SPEED_JIAOQIU;
	const Vec3 place = onGround(qiu->position());
	mudi = {std::copysign(Config::HALF_QIUCHANG_WIDTH, place.x > 0 ? 1.f : -1.f),
		std::copysign(Config::HALF_QIUCHANG_HEIGHT, place.y > 0 ? 1.f : -1.f)};
	qiu->setPosition(place);
	qiu->velocity = (mudi - place).normalized() * speed;
	qiu->qiuModel->setActive(false);
}

void QiuJiaoQiuState::excute() {
	qiu->setPosition(engine::moveTowards(qiu->position(), mudi, speed * deltaTime));
	if (engine::distance(qiu->position(), mudi) < DIST_JIAOQIU) qiu->tingzhi();
}

void QiuJiaoQiuState::exit() {
	qiu->qiuModel->setActive(true);
}

} // namespace zuqiu

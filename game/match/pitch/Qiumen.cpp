#include "game/match/pitch/Qiumen.h"

#include "game/match/pitch/Pitch.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/scenery/QiumenModel.h"

namespace zuqiu {

BOUND_MEMBERS(Qiumen)
BOUND_HANDLERS(Qiumen)

void Qiumen::init() {
	qiumenModel = &pitch->createPicture<QiumenModel>("Prefabs/qiuchang/qiumen_model");
	qiumenModel->show(*this);
}

Vec3 Qiumen::randomShemenPosition() const {
	return {centre.x, (randomBetween(0, 100) - 50) * 0.8f};
}

// The nearer he is, the more often he heads for the goal mouth; otherwise he goes straight ahead.
Vec3 Qiumen::randomDaiqiuPosition(const Qiuyuan& qiuyuan) const {
	if (randomBetween(0, 1) < qiuyuan.progress()) return randomShemenPosition();
	return {centre.x, qiuyuan.position().y};
}

void Qiumen::onLateUpdate() {
	if (pitch->isSeen()) qiumenModel->follow(*this);
}

} // namespace zuqiu

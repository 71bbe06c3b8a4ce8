#include "game/opening/match/TQiu.h"

#include "game/opening/match/TQiuchang.h"

namespace zuqiu {

void TQiu::onStart() {
	qiuModel = &qiuchang->pitch->createPicture<QiuModel>("Prefabs/qiuchang/qiu_model");
	qiuyingModel = &qiuchang->pitch->createPicture<QiuYingModel>("Prefabs/qiuchang/qiuying_model");
}

void TQiu::onLateUpdate() {
	const BallView view{.place = position(),
		.velocity = velocity,
		.isInFront = qiuchang->stop,
		.isShot = sheMenStatus,
		.isSpinning = !qiuchang->stop && velocity != Vec3{}};
	qiuModel->follow(*qiuchang->pitch, view);
	qiuyingModel->follow(*qiuchang->pitch, view);
}

} // namespace zuqiu

#include "game/match/scenery/Paowei.h"

#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void Paowei::onStart() {
	paoweiModel = &qiuchang->createPicture<PaoweiModel>("Prefabs/qiuchang/paowei_model");
}

void Paowei::changeStatus(bool shown) {
	if (paoweiModel) paoweiModel->setActive(shown);
}

void Paowei::onLateUpdate() {
	if (!qiuchang->isSeen()) return;
	const Vec2 place = qiuchang->toScreen(position());
	paoweiModel->node().setPosition({place.x, place.y, position().y});
}

// `spaces` marks the open spaces of the user's team in the match under way.
static const engine::DriveCommand spaces("spaces", [](engine::Driver&, engine::Words&) -> std::string {
	auto* view = MainController::instance().currentViewAs<QiuchangView>();
	if (!view || !view->qiuchang->kongzhiQiudui) throw engine::DriveError("there is no match under way");
	for (const Vec3& place : view->qiuchang->kongzhiQiudui->kongdang) {
		auto& marker = engine::Node::create("paowei", &view->qiuchang->node()).add<Paowei>();
		marker.qiuchang = view->qiuchang;
		marker.setPosition(place);
	}
	return "ok";
});

} // namespace zuqiu

#include "game/opening/match/TQiuyuan.h"

#include "engine/core/Text.h"
#include "game/app/display/FootballerFigure.h"
#include "game/opening/match/TQiu.h"
#include "game/opening/match/TQiuchang.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

// The picture

void TQiuyuanModel::init(const TQiuyuan& qiuyuan) {
	showPlayer(qiuyuan, qiuyuan.isMyTeam);
	skeletonAnimation->set(0, "run", true);
}

void TQiuyuanModel::follow(const TQiuyuan& qiuyuan) {
	stand(*qiuyuan.qiuchang->pitch, qiuyuan.position(), qiuyuan.looksRight(), qiuyuan.texiaoState);
	makeRoom(qiuyuan.qiuchang->pitch->toScreen(qiuyuan.qiuchang->qiu->position()), {});
	if (nengliangBg1) fill(*nengliangBg1, std::min(qiuyuan.dangqiannengliang, 1.0));
	// Stopping ends the sprint.
	if (stillFrames > 0 && skeletonAnimation->playing() == sprint) skeletonAnimation->set(0, "run", true);
}

// When two players fight for the ball, one name moves above the other.
void TQiuyuanModel::leaveRoomFor(const TQiuyuanModel& mine) {
	if (!infoObject) return;
	constexpr Vec2 info{210, 50};
	constexpr float usual = 98;
	const Vec3 apart = node().position() - mine.node().position();
	const bool isClose = mine.infoObject->isActive() && std::abs(apart.x) < info.x && std::abs(apart.y) < info.y;
	infoObject->setPosition({0, isClose ? usual + info.y - apart.y : usual});
}

void TQiuyuanModel::showInfo(bool show, bool current) {
	if (!infoObject) return;
	infoObject->setActive(show);
	currentSprite->setActive(current);
}

// The player

void TQiuyuan::onStart() {
	const std::string picture = type == TYPE_SHOUMENYUAN ? "t_shoumenyuan_model" : "t_qiuyuan_model";
	qiuyuanModel = &qiuchang->pitch->createPicture<TQiuyuanModel>("Prefabs/tutorial/dianfengzhizhan/" + picture);
	qiuyuanModel->initWithSkin(skin, generateSkinName());
	qiuyuanModel->init(*this);
}

void TQiuyuan::onLateUpdate() {
	qiuyuanModel->follow(*this);
	if (!isMyTeam) qiuyuanModel->leaveRoomFor(*qiuchang->qiuyuan[TQiuchang::striker]->qiuyuanModel);
}

void TQiuyuan::initSkin(const std::string& skinString) {
	struct {
		std::string foot, eye, head, hair, sleeve, hand;
	} looks;
	const std::vector<std::string> parts = engine::split(skinString, "_");
	std::size_t part = 2; // the shirt comes first, and is the team's
	for (std::string* picture : {&looks.foot, &looks.eye, &looks.head, &looks.hair, &looks.sleeve, &looks.hand}) {
		*picture = parts.at(part) + "_" + parts.at(part + 1);
		part += 2;
	}
	skin = figureParts(looks, isMyTeam ? ownShirt : opponentShirt);
}

void TQiuyuan::showNengliang(bool show) {
	qiuyuanModel->showInfo(show, show && isMyTeam);
}

// Whoever stands still looks at the ball.
bool TQiuyuan::looksRight() const {
	return velocity.x != 0 ? velocity.x > 0 : position().x < qiuchang->qiu->position().x;
}

} // namespace zuqiu

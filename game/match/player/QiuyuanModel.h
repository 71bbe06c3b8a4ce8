#pragma once

#include "game/match/player/YundongyuanModel.h"

namespace zuqiu {

class Qiuyuan;

// The picture of a field player.
class QiuyuanModel : public YundongyuanModel {
public:
	Qiuyuan* qiuyuan = nullptr;

	void follow(); // to where he is
	// He has the ball or goes for it; `current`: with the marker under the user's focus player.
	void showInfo(bool show, bool current);
	void hideMarker();

	void pao(); // runs, unless he lies on the ground
	void shuaidao();
	void tingzhi();
	void jiasu();
	void qiangQiu();
	void tiQiu();
	void chanQiu();

protected:
	void onStart() override;

private:
	void showNengliang();

	Ref<engine::Node> infoObject, thinInfo;          // name and energy of who has the ball; energy of who goes for it
	Ref<engine::Sprite> nengliangBg1, thinNengliang; // the fills of both bars
	Ref<engine::Sprite> currentSprite;
	Ref<engine::Sprite> secondWindSprite; // under every player of a team that has one

	BOUND(QiuyuanModel)
};

} // namespace zuqiu

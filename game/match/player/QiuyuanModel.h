#pragma once

#include "game/match/player/YundongyuanModel.h"

namespace zuqiu {

class Qiuyuan;

// The picture of a field player.
class QiuyuanModel : public YundongyuanModel {
public:
	Qiuyuan* qiuyuan = nullptr;

	void follow(); // to where he is
	// `show`: he has the ball or goes for it. `current`: he is also marked, as one of the user's players.
	void showInfo(bool show, bool current);
	void hideMarker();

	void pao(); // runs, unless he lies on the ground
	void shuaidao();
	void getUp();
	void tingzhi();
	void jiasu();
	void qiangQiu();
	void tiQiu();
	void chanQiu();

protected:
	void onStart() override;

private:
	struct Info {
		bool isCarrier = false, isChaser = false;
	};
	void sprint();
	void showNengliang();

	Info lastInfo;                                   // what the last frame asked for
	Ref<engine::Node> infoObject, thinInfo;          // the carrier's name and energy; a chaser's energy
	Ref<engine::Sprite> nengliangBg1, thinNengliang; // the fills of both bars
	Ref<engine::Sprite> currentSprite;
	Ref<engine::Sprite> secondWindSprite; // under every player of a team that has one

	BOUND(QiuyuanModel)
};

} // namespace zuqiu

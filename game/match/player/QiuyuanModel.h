#pragma once

#include "game/match/player/YundongyuanModel.h"

namespace zuqiu {

class Qiuyuan;

// The picture of a field player.
class QiuyuanModel : public YundongyuanModel {
public:
	Qiuyuan* qiuyuan = nullptr;

	void follow(); // to where he is
	void setNengliangValue(float value);
	void showInfo(bool show, bool current); // energy and name; the marker under the user's focus player
	void hideMarker();
	void raiseInfo(float height); // so far above its place, softly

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
	Ref<engine::Sprite> nengliangBg1; // the energy bar's fill
	Ref<engine::Sprite> currentSprite;
	Ref<engine::Node> infoObject;

	BIND(QiuyuanModel, nengliangBg1, currentSprite, infoObject)
};

} // namespace zuqiu

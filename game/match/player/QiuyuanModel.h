#pragma once

#include "game/match/player/YundongyuanModel.h"

namespace zuqiu {

class Qiuyuan;

// The picture of a field player.
class QiuyuanModel : public YundongyuanModel {
public:
	Qiuyuan* qiuyuan = nullptr;

	void setNengliangValue(float value);
	void showInfo(bool show, bool current); // energy bar and labels; the marker under the user's focus player

	void pao(); // run
	void shuaidao();
	void tingzhi();
	void jiasu();
	void qiangQiu();
	void tiQiu();
	void chanQiu();

protected:
	void onStart() override;
	void onUpdate() override;

private:
	Ref<engine::Sprite> currentSprite;
	Ref<engine::Node> infoObject;

	BIND(QiuyuanModel, currentSprite, infoObject)
};

} // namespace zuqiu

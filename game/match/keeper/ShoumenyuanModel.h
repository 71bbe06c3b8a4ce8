#pragma once

#include "game/match/player/YundongyuanModel.h"

namespace zuqiu {

class Shoumenyuan;

// The picture of a goalkeeper.
class ShoumenyuanModel : public YundongyuanModel {
public:
	Shoumenyuan* shoumenyuan = nullptr;

	void follow();  // to where he is
	void dingQiu(); // guards
	void tiQiu();
	void puQiu(float degree); // dives, tilted by this angle
	void resetFangxiang();

protected:
	void onStart() override;

private:
	bool looksRight = true;

	COMPONENT(ShoumenyuanModel)
};

} // namespace zuqiu

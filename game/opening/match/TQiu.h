#pragma once

#include "game/match/ball/QiuModel.h"
#include "game/opening/match/TActor.h"

namespace zuqiu {

// The ball of the great match.
class TQiu : public TActor {
public:
	Ref<QiuModel> qiuModel;
	Ref<QiuYingModel> qiuyingModel;
	bool sheMenStatus = false; // it flies as a shot

protected:
	void onStart() override;
	void onLateUpdate() override;
};

} // namespace zuqiu

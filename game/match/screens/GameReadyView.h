#pragma once

#include "game/app/BaseView.h"

namespace zuqiu {

class Qiuchang;

// The line-ups before the kick-off. Meanwhile the match is built; then the screen closes itself.
class GameReadyView : public BaseView {
public:
	Ref<Qiuchang> qiuchang;

protected:
	void onStart() override;
	void onUpdate() override {} // stays until the match is ready, whatever key is pressed

private:
	Routine prepare();

	COMPONENT(GameReadyView)
};

} // namespace zuqiu

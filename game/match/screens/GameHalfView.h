#pragma once

#include "game/app/BaseView.h"

namespace zuqiu {

// Half-time, as a screen of its own; it closes after a second.
class GameHalfView : public BaseView {
protected:
	void onStart() override;

private:
	Routine close();

	Ref<Sprite> tipSprite;

	BIND(GameHalfView, tipSprite)
};

} // namespace zuqiu

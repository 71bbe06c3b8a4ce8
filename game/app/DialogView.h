#pragma once

#include "game/app/BaseView.h"

// A screen that is a panel in the middle of another one. The marquee runs above it.
class DialogView : public BaseView {
public:
	Vec3 scrollMessagePosition() const override { return {0, 350, 0}; }

private:
	COMPONENT(DialogView)
};

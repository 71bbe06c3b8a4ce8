#pragma once

#include "game/app/BaseView.h"

// A screen that is a panel in the middle of another one. The marquee waits until it is closed.
class DialogView : public BaseView {
public:
	bool canShowScrollMessage() const override { return false; }

private:
	COMPONENT(DialogView)
};

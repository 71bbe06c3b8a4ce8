#pragma once

#include "game/app/Toolkit.h"
#include "game/opening/PiantouView.h"

// Directs the great match of the opening story.
class TQiuchang : public Component {
public:
	Ref<PiantouView> piantouView;
	bool stop = false;

protected:
	void onUpdate() override {
		if (!stop) piantouView->endDianfengzhizhan();
	}

private:
	COMPONENT(TQiuchang)
};

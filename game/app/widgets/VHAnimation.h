#pragma once

#include "game/app/Toolkit.h"

// An animation that reports its end once per run, even if it is destroyed before.
class VHAnimation : public Component {
public:
	Handler<> finishedCallback;
	Handler<VHAnimation&> finishedCallbackN;

	virtual void runAnimation() { mNotifiedFinish = false; }

protected:
	void notifyAnimationFinished() {
		if (std::exchange(mNotifiedFinish, true)) return;
		finishedCallback();
		finishedCallbackN(*this);
	}
	void onDestroy() override { notifyAnimationFinished(); }

private:
	COMPONENT(VHAnimation)

	bool mNotifiedFinish = false;
};

#pragma once

#include "game/app/BaseView.h"

class DianfengzhizhanView;

// The opening story, which new managers see before their home town: a comic, the great match with a part for them to
// play, and the end of the comic. Each page reopens this screen; the scene parameters tell with which one.
class PiantouView : public NoRefreshView {
public:
	Ref<DianfengzhizhanView> dianfengzhizhanView; // the match; none until the first comic is nearly over

	void gotoManhuaStep(std::int32_t step); // reopens the screen there
	void generateDianfengzhizhan();         // the match waits behind the comic
	void endManhua1();                      // the match begins
	void endDianfengzhizhan();              // the second comic begins
	void closePiantou();                    // seen or skipped: the story never comes again

	bool canShowScrollMessage() const override { return false; }

protected:
	void onStart() override;

private:
	BIND(PiantouView, container)

	Ref<Node> container;
};

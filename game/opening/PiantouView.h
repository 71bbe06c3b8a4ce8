#pragma once

#include "game/app/BaseView.h"

class DianfengzhizhanView;

// The opening story, which a new manager sees before his home town: a comic, the great match with a part for him to play,
// and how the comic ends. Each page opens this screen anew; the scene parameters tell with which.
class PiantouView : public NoRefreshView {
public:
	Ref<DianfengzhizhanView> dianfengzhizhanView; // the match; none until the first comic is nearly over

	void gotoManhuaStep(std::int32_t step); // opens the screen anew there
	void generateDianfengzhizhan();         // the match waits behind the comic
	void endManhua1();                      // it begins
	void endDianfengzhizhan();              // the second comic begins
	void closePiantou();                    // seen or skipped: the story never comes again

	bool canShowScrollMessage() const override { return false; }

protected:
	void onStart() override;

private:
	BIND(PiantouView, container)

	Ref<Node> container;
};

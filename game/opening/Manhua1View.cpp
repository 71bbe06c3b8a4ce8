#include "game/opening/Manhua1View.h"

void Manhua1View::pageEnded() {
	ManhuaView::pageEnded();
	if (stepIndex == 80) piantouView->generateDianfengzhizhan();
	if (stepIndex == 100) end();
}

void Manhua1View::afterLastPage() {
	currentManhua->skeletonAnimation->queue(1, "manhua_4_2_1", false);
	beginPage();
}

void Manhua1View::leave() {
	if (!piantouView->dianfengzhizhanView) piantouView->generateDianfengzhizhan();
	piantouView->endManhua1();
	destroy();
}

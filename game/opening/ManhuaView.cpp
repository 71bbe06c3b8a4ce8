#include "game/opening/ManhuaView.h"

#include "engine/core/Numbers.h"
#include "game/app/services/MusicManager.h"
#include "game/platform/PlatformUtil.h"

using engine::toText;

void ManhuaView::init(std::int32_t step) {
	stepIndex = step;
	doStep();
}

void ManhuaView::doStep() {
	const std::int32_t page = stepIndex / 20;
	if (page == pages) return afterLastPage();
	MusicManager::Instance().stopMusicEffect(); // of the page before
	loadManhuaStep("manhua_" + toText(firstPage + page) + "_1_1");
	beginPage();
}

void ManhuaView::loadManhuaStep(const std::string& animationName) {
	const std::string folder = "Prefabs/tutorial/dianfengzhizhan/";
	currentManhua = &Layout::create<ManhuaStep>(folder + "manhuaStep", container.get());
	Layout::create(folder + "pages/" + animationName, currentManhua->page.get());
	currentManhua->skeletonAnimation->set(0, animationName, false);
	currentManhua->skeletonAnimation->end.add({this, &ManhuaView::pageEnded});
}

void ManhuaView::beginPage() {
	nextObject->setActive(false);
	stepIndex += 10;
}

void ManhuaView::pageEnded() {
	nextObject->setActive(true);
	stepIndex += 10;
}

void ManhuaView::onClickNext() {
	if (!nextObject->isActive()) return;
	const bool isStoryOver = stepIndex == 100;
	if (!isStoryOver) PlatformUtil::submitTutorialRecord(name, "", toText(stepIndex), "1");
	if (stepIndex / 20 < pages)
		piantouView->gotoManhuaStep(stepIndex);
	else
		doStep();
}

void ManhuaView::clickSkip() {
	PlatformUtil::submitTutorialRecord(name, "跳过", toText(stepIndex), "0");
	end();
}

void ManhuaView::end() {
	MusicManager::Instance().stopMusicEffect();
	leave();
}

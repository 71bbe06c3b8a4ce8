#include "game/screens/campaign/ChapterPrefabController.h"

void ChapterPrefabController::init(const LegendChapterView& chapter, bool show, Callback callback) {
	this->chapter = chapter;
	this->callback = std::move(callback);
	button->setLooks(chapter.image);
	nameLabel->setText(chapter.localizedName());
	starLabel->setText(std::to_string(chapter.score));
	node().setPosition({float(chapter.x), float(chapter.y)});
	button->setUsable(show);
	nameObject->setActive(show);
}

void ChapterPrefabController::showUnlockAnimation() {
	button->setUsable(true);
	nameObject->setActive(true);
	iconScale->restart();
	nameScale->restart();
}

#pragma once

#include "game/app/Toolkit.h"
#include "game/data/campaign/LegendChapterView.h"

// A chapter's place on the map.
class ChapterPrefabController : public Component {
public:
	using Callback = Handler<const LegendChapterView&>;

	void init(const LegendChapterView& chapter, bool show, Callback callback);
	void showFullBox(bool shows) { fullBox->setActive(shows); }
	void showUnlockAnimation();

private:
	BIND(ChapterPrefabController, button, nameObject, nameLabel, starLabel, fullBox, iconScale, nameScale)
	HANDLERS(ChapterPrefabController, clickChapter)

	void clickChapter() { callback(chapter); }

	LegendChapterView chapter;
	Callback callback;
	Ref<Button> button;
	Ref<Node> nameObject;
	Ref<Label> nameLabel;
	Ref<Label> starLabel; // stars won there
	Ref<Node> fullBox;    // one of its reward boxes waits to be opened
	Ref<engine::ScaleTween> iconScale, nameScale;
};

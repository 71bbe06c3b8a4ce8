#pragma once

#include "game/app/Toolkit.h"
#include "game/app/roles/ChapterPage.h"
#include "game/data/campaign/LegendChapterView.h"
#include "game/data/config/GameData.h"

#include <vector>

// The page of one chapter: its tollgates along the road, and the reward boxes that its stars fill.
class ChapterCellPrefabController : public Component, public ChapterPage {
public:
	LegendChapterView chapter;
	GameData gameData;

	void initCell();
	void showFinger(bool shows);
	Node* tollgate(std::size_t index) const override { return map->node().child(index); }

protected:
	void onCreate() override;

private:
	BIND(ChapterCellPrefabController, map, landscape, titleSprite, scoreLabel, boxStars, normalBoxes, fullBoxes,
		emptyBoxes, steps, finger)
	HANDLERS(ChapterCellPrefabController, clickChapterReward1, clickChapterReward2, clickChapterReward3)

	void clickChapterReward1() { openReward(0); }
	void clickChapterReward2() { openReward(1); }
	void clickChapterReward3() { openReward(2); }
	void openReward(int index);
	void showBoxes();
	Routine fillMap();
	void bendRoad();

	Ref<Grid> map; // of the tollgates
	Ref<Sprite> landscape;
	Ref<Sprite> titleSprite;
	Ref<Label> scoreLabel;            // stars won
	std::vector<Ref<Label>> boxStars; // stars needed for each box
	std::vector<Ref<Node>> normalBoxes, fullBoxes, emptyBoxes;
	std::vector<Ref<Sprite>> steps; // between the boxes
	Ref<Node> finger;
};

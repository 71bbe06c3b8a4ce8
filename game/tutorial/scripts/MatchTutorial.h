#pragma once

#include "engine/skeleton/Figure.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/tutorial/TutorialView.h"

#include <vector>

// Explains a part of the match when it first happens, types 20 to 24. Play halts until the player has read all of it.
class MatchTutorial : public TutorialView {
protected:
	void onStart() override;
	void onUpdate() override;
	void onDestroy() override { letPlay(); }

private:
	BIND(MatchTutorial, texts, tipLabel, tipSprite, animations, keyHint)
	HANDLERS(MatchTutorial, clickNext)

	Routine play();
	void show(int text);
	void clickNext() { tapped = true; }
	void letPlay();

	int texts = 2; // how many it has
	Ref<Label> tipLabel;
	Ref<Sprite> tipSprite;                       // a picture for each text, if there is one
	std::vector<Ref<engine::Figure>> animations; // those that change with the second text
	Ref<Node> keyHint;                           // what to press on a keyboard
	Ref<zuqiu::Qiuchang> qiuchang;               // while it is halted
	bool tapped = false;
};

#pragma once

#include "game/tutorial/TutorialView.h"

#include <vector>

// The first conversation in the new club. A tap brings the next line.
class Tutorial0 : public TutorialView {
protected:
	void onStart() override { nextStep(); }

private:
	BIND(Tutorial0, steps, kapais, dialogs)
	HANDLERS(Tutorial0, nextStep)

	void nextStep();

	std::size_t stepIndex = 0; // of the next line
	// Of the speaker on the left, then of the one on the right.
	std::vector<Ref<Node>> steps;
	std::vector<Ref<Sprite>> kapais;
	std::vector<Ref<Label>> dialogs;
};

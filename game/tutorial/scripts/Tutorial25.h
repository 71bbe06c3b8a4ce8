#pragma once

#include "game/app/widgets/CardPortrait.h"
#include "game/tutorial/TutorialView.h"

#include <cstdint>
#include <vector>

// The footballers on loan go home, and the player may keep one of them.
class Tutorial25 : public TutorialView {
protected:
	void onStart() override;

private:
	BIND(Tutorial25, cards, portraits, frames, confirmButton)
	HANDLERS(Tutorial25, selectUserFootballer, selectFootballer)

	void selectUserFootballer(Node& card);
	Routine selectFootballer();

	// One for each position, the forward first.
	std::vector<Ref<Node>> cards;
	std::vector<Ref<CardPortrait>> portraits;
	std::vector<Ref<Node>> frames;
	std::vector<std::int64_t> ids;
	Ref<Button> confirmButton;
	std::int64_t selectId = 0; // 0: nobody yet
};

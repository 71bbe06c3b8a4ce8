#pragma once

#include "game/app/widgets/CardPortrait.h"
#include "game/match/screens/GameReadyView.h"

#include <vector>

// Presents the footballers on loan before the first guided match, which begins when the player agrees.
class TutorialForeignConfirmView : public zuqiu::StartQuestion {
protected:
	void onStart() override;

private:
	BIND(TutorialForeignConfirmView, charactorCards)
	HANDLERS(TutorialForeignConfirmView, confirm)

	void confirm();

	std::vector<Ref<CardPortrait>> charactorCards;
};

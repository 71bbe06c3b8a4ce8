#pragma once

#include "game/app/BaseView.h"

#include <string>

// The campaign's entrance: the way to its chapters, to the elite, to experience and coins, and to other players.
class MatchController : public BaseView {
public:
	void gotoLegendMatch();
	void gotoEliteMatch();
	void gotoExpMatch();
	void gotoCoinMatch();
	void gotoPvp();

	// A mode that is still locked is dimmed, takes no touches and says what unlocks it.
	static void setUnlockTollgate(Widget& sprite, TouchArea& collider, Label& label, bool locked);

protected:
	void onStart() override;

private:
	BIND(MatchController, eliteButton, expButton, coinButton, eliteLock, expLock, coinLock, finger)
	HANDLERS(MatchController, gotoLegendMatch, gotoEliteMatch, gotoExpMatch, gotoCoinMatch, gotoPvp)

	Routine showFinger();

	Ref<Button> eliteButton, expButton, coinButton;
	Ref<Label> eliteLock, expLock, coinLock;
	Ref<Node> finger;
};

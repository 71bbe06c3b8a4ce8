#pragma once

#include "game/data/squad/UserFootballer4Update.h"
#include "game/screens/growth/TickableCard.h"

// A card that can be fed to a footballer.
class ExpCardPrefab : public TickableCard {
public:
	void initCell() { show(*userFootballer, userFootballer->selected); }

	UserFootballer4Update* userFootballer = nullptr; // a row of the list that made the cell
	Handlers<ExpCardPrefab&> clickExpCardEvent;

private:
	HANDLERS(ExpCardPrefab, clickExpCardCharactor)

	void clickExpCardCharactor() { clickExpCardEvent(*this); }
};

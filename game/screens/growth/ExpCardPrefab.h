#pragma once

#include "game/data/squad/UserFootballer4Update.h"
#include "game/screens/growth/TickableCard.h"

// A card that can be fed to a footballer.
class ExpCardPrefab : public TickableCard {
public:
	void show(const UserFootballer4Update& footballer) { TickableCard::show(footballer, footballer.selected); }

	Handlers<std::int64_t> clickExpCardEvent; // with the footballer's id

private:
	HANDLERS(ExpCardPrefab, clickExpCardCharactor)

	void clickExpCardCharactor() { clickExpCardEvent(id); }
};

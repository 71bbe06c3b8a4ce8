#pragma once

#include "game/app/widgets/CardPortrait.h"
#include "game/data/squad/IllustratedHandbookInfo.h"

// A card of the handbook, grey until the player has had it.
class IllustratedHandbookCell : public Component {
public:
	void show(const IllustratedHandbookInfo& card);

	Handlers<std::int64_t> selectHandler; // with the card's id

private:
	BIND(IllustratedHandbookCell, container, lockObject, approachDesc)
	HANDLERS(IllustratedHandbookCell, clickDetail)

	void clickDetail() { selectHandler(cardId); }

	std::int64_t cardId = 0;
	Ref<CardPortrait> container;
	Ref<Node> lockObject;
	Ref<Label> approachDesc; // how to get him
};

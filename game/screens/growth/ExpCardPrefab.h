#pragma once

#include "game/app/widgets/CardFace.h"
#include "game/data/squad/UserFootballer4Update.h"

// A card that can be fed to a footballer; a tap chooses it, another one puts it back.
class ExpCardPrefab : public Component {
public:
	void initCell(); // shows `userFootballer`

	UserFootballer4Update* userFootballer = nullptr; // a row of the list that made the cell
	Handlers<ExpCardPrefab&> clickExpCardEvent;

private:
	BIND(ExpCardPrefab, face, qualitySprite, nameLabel, selectedObject)
	HANDLERS(ExpCardPrefab, clickExpCardCharactor)

	void clickExpCardCharactor() { clickExpCardEvent(*this); }

	Ref<CardFace> face;
	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
	Ref<Node> selectedObject;
};

#pragma once

#include "game/screens/growth/SelectUpdatePrefab.h"

// A card in the list for awakening; it marks those who are ready.
class SelectFootballerCell : public SelectUpdatePrefab {
public:
	void show(const UserFootballerWithCard& footballer) override;

private:
	BIND(SelectFootballerCell, canAwakeObject)

	Ref<Node> canAwakeObject;
};

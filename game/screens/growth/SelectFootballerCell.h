#pragma once

#include "game/screens/growth/SelectUpdatePrefab.h"

// A card in the list of those who can be awakened; it tells whose time has come.
class SelectFootballerCell : public SelectUpdatePrefab {
public:
	void show(const UserFootballerWithCard& footballer) override;

private:
	BIND(SelectFootballerCell, canAwakeObject)

	Ref<Node> canAwakeObject;
};

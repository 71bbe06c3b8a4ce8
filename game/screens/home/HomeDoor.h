#pragma once

#include "game/app/Toolkit.h"

#include <string>

// A building or button of the home screen: unlit until the player's team level opens the screen behind it.
class HomeDoor : public Component {
public:
	void refresh();

private:
	BIND(HomeDoor, opens)

	std::string opens; // the screen's name
};

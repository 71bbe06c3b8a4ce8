#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// A footballer where there is no room for his card: the head on a ground of the card's quality.
class FootballerHead : public Component {
public:
	void show(std::int64_t cardId, const std::string& quality);
	void showEmpty(); // a free place

private:
	BIND(FootballerHead, ground, head)

	Ref<Sprite> ground;
	Ref<Sprite> head;
};

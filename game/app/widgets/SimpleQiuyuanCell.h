#pragma once

#include "game/app/widgets/EvolveStars.h"
#include "game/app/widgets/FootballerHead.h"

#include <cstdint>
#include <string>

// A footballer on a team's pitch: his head between his awakenings and his family name.
class SimpleQiuyuanCell : public Component {
public:
	static constexpr float headWidth = 64, plateHeight = 25;
	float room = 112; // for the name's plate, between the neighbours: a longer name gets narrower letters

	void show(const std::string& name, std::int64_t cardId, const std::string& quality, int awakenings, int most,
		FootballerHead::Shirt shirt);
	void fitName();

private:
	BOUND(SimpleQiuyuanCell)

	Ref<FootballerHead> head;
	Ref<EvolveStars> stars;
	Ref<Sprite> plate;
	Ref<Label> nameLabel;
};

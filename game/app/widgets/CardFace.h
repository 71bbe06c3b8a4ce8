#pragma once

#include "game/app/widgets/EvolveStars.h"

#include <cstdint>
#include <string>

struct FootballerCard;
struct UserFootballer;
struct UserFootballerWithCard;

// A footballer's card as every list shows it: the head in a frame of the card's quality, position, level, and a star
// for each awakening.
class CardFace : public Component {
public:
	void show(const FootballerCard& card);
	void show(const FootballerCard& card, std::int64_t level, std::int32_t evolveTimes);
	void show(const UserFootballer& footballer); // looks its card up
	void show(const UserFootballerWithCard& footballer);
	void showEmpty(); // a free place

private:
	BOUND(CardFace)

	void show(std::int64_t cardId, const std::string& quality, const std::string& place, std::int64_t footballerLevel);

	Ref<Sprite> frame;
	Ref<Sprite> head;
	Ref<Sprite> position;
	Ref<Label> positionName;
	Ref<Label> level;
	Ref<EvolveStars> stars;
};

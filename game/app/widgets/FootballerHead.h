#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

struct UserFootballer;

// A footballer where there is no room for his card: the head on a ground of the card's quality.
class FootballerHead : public Component {
public:
	enum class Shirt : std::uint8_t { Own, Opponent };
	static Shirt shirtOf(const UserFootballer& footballer); // the player's own, or another manager's
	void show(std::int64_t cardId, const std::string& quality, Shirt shirt = Shirt::Own);
	void showEmpty(); // a free place

private:
	BOUND(FootballerHead)

	Ref<Sprite> ground;
	Ref<Sprite> shade; // over the ground's colour, as on his card
	Ref<Sprite> head;
};

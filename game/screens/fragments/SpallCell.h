#pragma once

#include "game/app/widgets/FootballerHead.h"

#include <cstdint>

struct UserSpall;

// A cell in a list of fragments: whose they are, and how many the player has.
class SpallCell : public Component {
public:
	Handlers<std::int64_t> selectHandler; // with the id of the card

protected:
	void show(const UserSpall& spall, bool selected);

private:
	BIND(SpallCell, head, countLabel, nameLabel, selectedSprite)
	HANDLERS(SpallCell, clickSelect)

	void clickSelect() { selectHandler(footballerId); }

	std::int64_t footballerId = 0;
	Ref<FootballerHead> head;
	Ref<Label> countLabel;
	Ref<Label> nameLabel;
	Ref<Node> selectedSprite;
};

#pragma once

#include "game/app/widgets/EvolveStars.h"
#include "game/app/widgets/FootballerHead.h"
#include "game/data/squad/UserFootballer.h"

// A footballer of a team that is looked at: his head, name and awakenings.
class RankDetailCell : public Component {
public:
	UserFootballer userFootballer;
	Handlers<RankDetailCell&> selectHandler;

	void init(const UserFootballer& footballer);
	void changeSelect(bool selected) { selectedSprite->setActive(selected); }

private:
	BIND(RankDetailCell, head, nameLabel, selectedSprite, stars)
	HANDLERS(RankDetailCell, clickSelect)

	void clickSelect() { selectHandler(*this); }

	Ref<FootballerHead> head;
	Ref<Label> nameLabel;
	Ref<Node> selectedSprite;
	Ref<EvolveStars> stars;
};

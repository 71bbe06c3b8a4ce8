#pragma once

#include "game/app/widgets/SimpleQiuyuanCell.h"
#include "game/data/squad/UserFootballer.h"

// A footballer of a team on display, who can be chosen.
class RankDetailCell : public Component {
public:
	UserFootballer userFootballer;
	Handlers<RankDetailCell&> selectHandler;

	void init(const UserFootballer& footballer);
	void changeSelect(bool selected) { selectedSprite->setActive(selected); }

private:
	BIND(RankDetailCell, footballer, selectedSprite)
	HANDLERS(RankDetailCell, clickSelect)

	void clickSelect() { selectHandler(*this); }

	Ref<SimpleQiuyuanCell> footballer;
	Ref<Node> selectedSprite;
};

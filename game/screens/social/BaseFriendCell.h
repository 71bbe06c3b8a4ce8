#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/social/Friend.h"

#include <vector>

class PaginationGrid;

// Another manager in a list: his crest and name, and how far he has come.
class BaseFriendCell : public Component {
public:
	Handler<BaseFriendCell&> selectHandler;

	virtual void init(const Friend& other);
	const Friend& record() const { return data; }
	// Makes it the only selected one of the list, which shows these friends.
	void select(std::vector<Friend>& friends, const PaginationGrid& list) const;

private:
	BIND(BaseFriendCell, iconBg, icon, section, vipLevel, level, fightCapacity, teamName, selectedMark)
	HANDLERS(BaseFriendCell, clickSelect)

	void clickSelect() { selectHandler(*this); }

	Friend data;
	Ref<Sprite> iconBg;
	Ref<Sprite> icon;
	Ref<SectionWithStarView> section;
	Ref<Label> vipLevel;
	Ref<Label> level;
	Ref<Label> fightCapacity;
	Ref<Label> teamName;
	Ref<Node> selectedMark;
};

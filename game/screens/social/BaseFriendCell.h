#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/social/Friend.h"

// Another manager in a list: crest, name, and how far they have come.
class BaseFriendCell : public Component {
public:
	Handler<const Friend&> selectHandler;

	virtual void init(const Friend& other);

protected:
	Friend data;

private:
	BIND(BaseFriendCell, iconBg, icon, section, vipLevel, level, fightCapacity, teamName, selectedMark)
	HANDLERS(BaseFriendCell, clickSelect)

	void clickSelect() { selectHandler(data); }

	Ref<Sprite> iconBg;
	Ref<Sprite> icon;
	Ref<SectionWithStarView> section;
	Ref<Label> vipLevel;
	Ref<Label> level;
	Ref<Label> fightCapacity;
	Ref<Label> teamName;
	Ref<Node> selectedMark;
};

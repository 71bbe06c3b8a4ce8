#pragma once

#include "game/app/Toolkit.h"
#include "game/data/shop/UserProp.h"

// A prop in the bag.
class PropListCell : public Component {
public:
	UserProp userProp;
	Handlers<PropListCell&> select, use;

	void show(const UserProp& prop, bool selected);
	void mark(bool selected) { selectedMark->setActive(selected); }

private:
	BIND(PropListCell, picture, countLabel, nameLabel, descLabel, selectedMark, useButton)
	HANDLERS(PropListCell, clickSelected, clickUseProp)

	void clickSelected() { select(*this); }
	void clickUseProp() { use(*this); }

	Ref<Sprite> picture;
	Ref<Label> countLabel;
	Ref<Label> nameLabel;
	Ref<Label> descLabel;
	Ref<Node> selectedMark;
	Ref<Button> useButton; // for props that can be used by themselves
};

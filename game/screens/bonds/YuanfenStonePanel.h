#pragma once

#include "game/app/Toolkit.h"

#include <vector>

struct UserYuanfenStoneView;

// What a bond stone gives, and the footballers whom it takes for that.
class YuanfenStonePanel : public Component {
public:
	void show(const UserYuanfenStoneView& stone); // with its bond
	void clear();

private:
	BIND(YuanfenStonePanel, nameLabel, baseAttributeLabel, specialAttributeLabel, conditionObject, conditionDescLabel,
		conditionLabels)

	Ref<Label> nameLabel;
	Ref<Label> baseAttributeLabel;    // what it always gives
	Ref<Label> specialAttributeLabel; // and what a complete bond adds
	Ref<Node> conditionObject;
	Ref<Label> conditionDescLabel;
	std::vector<Ref<Label>> conditionLabels; // one a footballer
};

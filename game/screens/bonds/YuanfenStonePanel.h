#pragma once

#include "game/app/Toolkit.h"

#include <string>
#include <vector>

struct UserFootballer4Yuanfen;
struct UserYuanfenStoneView;

// A footballer that a bond needs, and what he still lacks for it.
class BondFootballerRow : public Component {
public:
	void show(const UserFootballer4Yuanfen& footballer, bool mustStart);

private:
	BIND(BondFootballerRow, positionPlate, positionLabel, nameLabel, standingLabel)

	Ref<Sprite> positionPlate;
	Ref<Label> positionLabel;
	Ref<Label> nameLabel;
	Ref<Label> standingLabel;
};

// What a bond stone gives, and the footballers it needs for that.
class YuanfenStonePanel : public Component {
public:
	void show(const UserYuanfenStoneView& stone); // with its bond
	void clear();

private:
	BIND(YuanfenStonePanel, nameLabel, baseAttributeLabel, specialAttributeLabel, conditionObject, conditionDescLabel,
		footballerRows, ownAll)

	std::string ownAll = "yuanfen.fb.have.all"; // text key for bonds whose footballers needn't start
	Ref<Label> nameLabel;
	Ref<Label> baseAttributeLabel;    // what it always gives
	Ref<Label> specialAttributeLabel; // and what a complete bond adds
	Ref<Node> conditionObject;
	Ref<Label> conditionDescLabel;
	std::vector<Ref<BondFootballerRow>> footballerRows;
};

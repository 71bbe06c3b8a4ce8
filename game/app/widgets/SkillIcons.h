#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <vector>

struct FootballerCard;

// The pictures of the skills that a footballer has learned.
//
//	<include id="skills" file="Prefabs/common/skillIcons" at="0 -40"/>
//	skills->chosen.add({this, &TeamFormationView::showSkill});
class SkillIcons : public Component {
public:
	void show(const FootballerCard& card, std::int64_t skillOneLevel, std::int64_t skillTwoLevel);
	Handlers<int> chosen; // the first skill of the card or the second, 1 or 2

private:
	BIND(SkillIcons, skillEmptyLabel, skillSprites)
	HANDLERS(SkillIcons, clickSkill)

	void clickSkill(Node& icon);

	Ref<Label> skillEmptyLabel;
	std::vector<Ref<Sprite>> skillSprites;
	std::vector<int> shown; // the skill that each picture stands for
};

#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// A page of the skill screen: what a skill does at its level, and what the next one costs.
class SkillDetailCell : public Component {
public:
	// `index`: 0 for the card's first skill, 1 for its second.
	void preInit(
		std::int64_t skillId, std::int64_t skillLevel, std::int64_t userFootballerId, int index, bool canUpdateSkill);
	void init();

	std::int64_t currentSkillId = 0;
	std::int64_t currentSkillLevel = 0;
	int index = 0;
	Actions updateSkillHandler; // the skill has been improved

private:
	BIND(SkillDetailCell, skillName, skillLevelDes, skillLevelDes2, skillIcon, skillLevelLabel, goldLabel,
		skillBookLabel, updateButton)
	HANDLERS(SkillDetailCell, toUpdateSkill)

	void toUpdateSkill();
	void payAndRaise(const struct SkillUpgrade& upgrade);

	std::int64_t userFootballerId = 0; // 0: a card that nobody owns
	bool canUpdateSkill = false;
	Ref<Label> skillName;
	Ref<Label> skillLevelDes;
	Ref<Label> skillLevelDes2;
	Ref<Sprite> skillIcon;
	Ref<Label> skillLevelLabel;
	Ref<Label> goldLabel;
	Ref<Label> skillBookLabel;
	Ref<Button> updateButton;
};

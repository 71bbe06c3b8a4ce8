#pragma once

#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/squad/UserFootballer.h"

#include <vector>

// One footballer of another manager's team, in detail.
class PvpFootballerModelAndAttributeView : public Component {
public:
	void preInit(std::int32_t grade) { section->init(grade); } // his manager's
	void init(const UserFootballer& footballer);

private:
	BIND(PvpFootballerModelAndAttributeView, portrait, totalCapacity, abilities, footballerTittle, skillOne, skillTwo,
		section)
	HANDLERS(PvpFootballerModelAndAttributeView, clickSkillOne, clickSkillTwo)

	void clickSkillOne() { showSkill(1); }
	void clickSkillTwo() { showSkill(2); }
	void showSkill(int index) const;

	UserFootballer pvpUserFootballer;
	Ref<CardPortrait> portrait;
	Ref<Label> totalCapacity;
	std::vector<Ref<Label>> abilities; // agility, technique, strength, defence, saving, stamina
	Ref<FootballerTitle> footballerTittle;
	Ref<Sprite> skillOne;
	Ref<Sprite> skillTwo;
	Ref<SectionWithStarView> section;
};

#pragma once

#include "game/data/squad/UserFootballer.h"

// An owned footballer in the list of all.
struct UserFootballer4List : UserFootballer {
	bool isYuanfen = false; // its card belongs to the bond of an active stone
	bool selected = false;  // chosen on the screen
	FIELDS_OVER(UserFootballer, UserFootballer4List, isYuanfen)

	std::string getSkillOneName() const { return footballerCard ? nameOf(footballerCard->skillOne) : nameOf({}); }
	std::string getSkillTwoName() const { return footballerCard ? nameOf(footballerCard->skillTwo) : nameOf({}); }

private:
	static std::string nameOf(const std::optional<FootballerSkill>& skill) {
		return skill ? skill->localizedName() : "-----";
	}
};

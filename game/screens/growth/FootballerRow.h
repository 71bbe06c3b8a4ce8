#pragma once

#include "game/app/widgets/CardFace.h"

#include <array>
#include <cstdint>
#include <string>
#include <vector>

// What every row in a list of footballers shows: who he is, what he can do and what he wears.
class FootballerRow : public Component {
protected:
	struct Facts {
		std::string quality, name, nickname;
		std::string skillOne, skillTwo; // their names
		std::int64_t rating = 0;
		std::int64_t experience = 0;        // what he is worth when fed to another
		bool plays = false;                 // the others are only for feeding
		bool isActive = false;              // in the team
		bool isYuanfen = false;             // belongs to the bond of an active stone
		std::array<std::int64_t, 3> worn{}; // ids of uniform, shoes and accessory, 0 for none
	};
	void showFacts(const Facts& facts);

	Ref<CardFace> face;

private:
	BIND(FootballerRow, face, qualitySprite, nameLabel, nickNameLabel, abilityLabel, skillOneLabel, skillTwoLabel,
		playerObjects, activeObject, yuanfenObject, equipments, equipmentCovers, equipmentAdds)

	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
	Ref<Label> nickNameLabel;
	Ref<Label> abilityLabel;
	Ref<Label> skillOneLabel;
	Ref<Label> skillTwoLabel;
	std::vector<Ref<Node>> playerObjects; // only for those who play
	Ref<Node> activeObject;
	Ref<Node> yuanfenObject;
	// Uniform, shoes and accessory: picture, cover of an empty place, level.
	std::vector<Ref<Sprite>> equipments;
	std::vector<Ref<Node>> equipmentCovers;
	std::vector<Ref<Label>> equipmentAdds;
};

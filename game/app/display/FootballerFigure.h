#pragma once

#include "engine/skeleton/Figure.h"

#include <map>
#include <string>

inline constexpr const char *ownShirt = "torso_002", *opponentShirt = "torso_001";

// A footballer's body as his card names it: the picture for each slot of the skeleton "qiuyuan".
using FigureParts = std::map<std::string, std::string>;

template <class Card>
FigureParts figureParts(const Card& card, const std::string& shirt) {
	FigureParts parts{{"left_hand", card.hand}, {"right_hand", card.hand}, {"left_sleeves", card.sleeve},
		{"right_sleeves", card.sleeve}, {"left_foot", card.foot}, {"right_foot", card.foot}, {"shadow", "shadow"},
		{"torso", shirt}, {"head", card.head}, {"eye", card.eye}, {"hair", card.hair}};
	// He blinks behind his glasses.
	if (card.eye == "eye_10") {
		parts["eye"] = "glasses_eye";
		parts["glasses"] = "glasses";
	}
	return parts;
}

// Figures that wear a skin of the same name share it. The animation that a figure plays goes on.
void dressFigure(engine::Figure& figure, const std::string& skin, const FigureParts& parts);

struct FootballerCard;
// As he is seen outside of matches.
void dressFigure(engine::Figure& figure, const FootballerCard& card);

#include "game/app/display/FootballerFigure.h"

#include "game/data/squad/FootballerCard.h"

#include <functional>

using engine::Figure;

void dressFigure(Figure& figure, const std::string& skin, const FigureParts& parts) {
	engine::SkeletonData& skeleton = *figure.skeleton();
	if (!Figure::hasSkin(skeleton, skin)) {
		std::vector<Figure::Dressing> regions;
		for (const auto& [slot, region] : parts) regions.push_back({slot, region});
		Figure::addSkin(skeleton, skin, regions);
	}
	figure.setSkin(skin);
	figure.setLead(float(std::hash<std::string>()(skin) % 100) / 50); // or a team would run in step and blink at once
}

void dressFigure(Figure& figure, const FootballerCard& card) {
	dressFigure(figure, "skin_1_" + std::to_string(card.id), figureParts(card, ownShirt));
}

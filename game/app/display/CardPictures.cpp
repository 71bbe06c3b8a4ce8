#include "game/app/display/CardPictures.h"

#include "game/app/display/FootballerFigure.h"
#include "game/data/squad/FootballerCardDao.h"

#include "engine/core/Numbers.h"
#include "engine/graphics/Sprites.h"
#include "engine/storage/Sheet.h"

#include <map>

using engine::Sprites;

namespace {

// Which member of a card names the part for a place.
const std::map<std::string, std::string FootballerCard::*> partOf = {
	{"left_hand", &FootballerCard::hand},
	{"right_hand", &FootballerCard::hand},
	{"left_sleeves", &FootballerCard::sleeve},
	{"right_sleeves", &FootballerCard::sleeve},
	{"left_foot", &FootballerCard::foot},
	{"right_foot", &FootballerCard::foot},
	{"torso", &FootballerCard::body},
	{"head", &FootballerCard::head},
	{"eye", &FootballerCard::eye},
	{"hair", &FootballerCard::hair},
};

struct Place {
	std::string kind;
	engine::Vec2 offset;
	float scale;
};

// The places of a picture's parts, from back to front. The first row is its size.
std::vector<Place> readPlaces(const std::string& picture) {
	std::vector<Place> places;
	engine::Sheet::each("sprites/parts/places.csv", [&](const engine::Sheet::Line& line) {
		if (line["picture"] == picture)
			places.push_back(
				{line["kind"], {float(line.number("x")), float(line.number("y"))}, float(line.number("scale"))});
	});
	return places;
}

std::optional<Sprites::Composition> compose(const std::vector<Place>& places, std::int64_t cardId, bool isOpponent) {
	const auto card = DaoManager::footballerCardDao->getById(cardId);
	if (!card || card->head.empty()) return {};
	Sprites::Composition picture;
	for (const Place& place : places) {
		const auto part = partOf.find(place.kind);
		std::string name = part == partOf.end() ? place.kind : (*card).*part->second;
		if (isOpponent && place.kind == "torso") name = opponentShirt;
		if (place.kind == "size")
			picture.size = place.offset;
		else
			picture.layers.push_back({name, {}, place.offset, place.scale});
	}
	return picture;
}

} // namespace

void composeCardPictures() {
	for (const std::string picture : {"touxiang_", "renwu_"})
		for (const std::string side : {"", opponentPicture}) {
			const std::string start = side + picture;
			Sprites::compose(start,
				[places = readPlaces(picture.substr(0, picture.size() - 1)), start, isOpponent = !side.empty()](
					const std::string& name) {
					return compose(places, engine::toInt64(name.substr(start.size())), isOpponent);
				});
		}
}

#include "game/app/widgets/CardPortrait.h"

#include "game/app/display/CardPictures.h"
#include "game/app/display/KapaiUtil.h"
#include "game/app/display/ShirtName.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFootballerWithCard.h"

BOUND_MEMBERS(CardPortrait, kapaiBgSprite, kapaiSprite, positionSprite, positionLabel, qualitySprite, nameLabel,
	levelGround, levelLabel)
BOUND_HANDLERS(CardPortrait)

template <class Card>
void CardPortrait::show(
	const Card& card, std::int64_t cardId, std::int64_t footballerLevel, FootballerHead::Shirt shirt) {
	kapaiBgSprite->setSprite("kapai_bg_" + card.qualityType);
	kapaiSprite->setSprite(
		(shirt == FootballerHead::Shirt::Opponent ? opponentPicture : "") + KapaiUtil::loadBigKapai(cardId));
	const std::string plate = "position_" + card.position;
	const bool plays = Sprite::exists(plate); // cards to be fed have no position
	positionSprite->setSprite(plays ? plate : "");
	positionLabel->setText(plays ? card.position : "");
	qualitySprite->setSprite("quality_" + card.qualityType);
	showName(*nameLabel, card.localizedName());
	levelGround->setActive(footballerLevel > 0);
	levelLabel->setText(std::to_string(footballerLevel));
}

void CardPortrait::show(const UserFootballer& footballer) {
	show(
		*footballer.footballerCard, footballer.footballerCardId, footballer.level, FootballerHead::shirtOf(footballer));
}

void CardPortrait::show(const UserFootballerWithCard& footballer) {
	show(footballer, footballer.footballerCardId, footballer.level, FootballerHead::Shirt::Own);
}

void CardPortrait::show(const FootballerCard& card) {
	show(card, card.id, 0, FootballerHead::Shirt::Own);
}

void CardPortrait::tint(Color color) {
	for (const auto& picture : {kapaiBgSprite, kapaiSprite, qualitySprite}) picture->color = color;
}

#include "game/app/widgets/CardFace.h"

#include "game/app/display/KapaiUtil.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFootballerWithCard.h"

BOUND_MEMBERS(CardFace, frame, head, position, positionName, level, stars)
BOUND_HANDLERS(CardFace)

void CardFace::show(const FootballerCard& card) {
	show(card, 0, 0);
}

void CardFace::show(const FootballerCard& card, std::int64_t level, std::int32_t evolveTimes) {
	show(card.id, card.qualityType, card.position, level);
	stars->show(card.maxEvolve, evolveTimes);
}

void CardFace::show(const UserFootballer& footballer) {
	if (const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId))
		show(*card, footballer.level, footballer.evolveTimes);
	else
		showEmpty();
}

void CardFace::show(const UserFootballerWithCard& footballer) {
	show(footballer.footballerCardId, footballer.qualityType, footballer.position, footballer.level);
	stars->show(footballer.maxEvolve, footballer.evolveTimes);
}

void CardFace::show(
	std::int64_t cardId, const std::string& quality, const std::string& place, std::int64_t footballerLevel) {
	frame->setSprite("kapai_bg_" + quality);
	head->setSprite(KapaiUtil::loadSmallKapai(cardId));
	const std::string plate = "position_" + place;
	const bool plays = Sprite::exists(plate); // cards to be fed have no position
	position->setActive(plays);
	position->setSprite(plays ? plate : "");
	positionName->setText(plays ? place : "");
	level->setActive(footballerLevel > 0);
	level->setText(interfaceText("card.level", footballerLevel));
}

void CardFace::showEmpty() {
	frame->setSprite("kapai_empty_bg");
	head->setSprite("touxiang_empty");
	for (Widget* part : std::initializer_list<Widget*>{position.get(), level.get()}) part->setActive(false);
	positionName->setText("");
	stars->show(0, 0);
}

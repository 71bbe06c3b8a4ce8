#include "game/app/widgets/FootballerHead.h"

#include "game/app/display/CardPictures.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/display/KapaiUtil.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballer.h"

BOUND_MEMBERS(FootballerHead, ground, shade, head)
BOUND_HANDLERS(FootballerHead)

FootballerHead::Shirt FootballerHead::shirtOf(const UserFootballer& footballer) {
	return footballer.userId == currentPlayer().id ? Shirt::Own : Shirt::Opponent;
}

void FootballerHead::show(std::int64_t cardId, const std::string& quality, Shirt shirt) {
	ground->setSprite("kapai_bg_WHITE");
	ground->color = ColorUtils::loadTeamFormationColor(quality);
	shade->setActive(true);
	head->setSprite((shirt == Shirt::Opponent ? opponentPicture : "") + KapaiUtil::loadSmallKapai(cardId));
}

void FootballerHead::showEmpty() {
	ground->setSprite("kapai_empty_bg");
	ground->color = {};
	shade->setActive(false);
	head->setSprite("touxiang_empty");
}

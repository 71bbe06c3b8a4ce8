// Letting good footballers go for football souls and fighting spirit.

#include "game/data/squad/UserFootballerDao.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

namespace {

VhDataChangeResponse tradeFootballer(Player& player, const Form& form) {
	for (const UserFootballer4Trade& traded :
		dismissNamed(player, DaoManager::userFootballerDao->listCanTrade(), form.list("userFootballerIds"))) {
		player.user.soul += traded.sellSoul;
		player.user.spirit += traded.totalExp;
		did(player,
			traded.qualityType == "RED"          ? Deed::RedFootballerTraded
				: traded.qualityType == "PURPLE" ? Deed::PurpleFootballerTraded
												 : Deed::OrangeFootballerTraded);
	}
	return changed(player);
}
ROUTE("/activity/tradeFootballer.html", tradeFootballer)

} // namespace

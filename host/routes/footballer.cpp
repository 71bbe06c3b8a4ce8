// Letting footballers go for coins.

#include "game/data/squad/UserFootballerDao.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

namespace {

VhDataChangeResponse sell(Player& player, const Form& form) {
	for (const UserFootballer4Sell& sold :
		dismissNamed(player, DaoManager::userFootballerDao->listCanSell(), form.list("userFootballerIds"))) {
		player.user.gameCoin += sold.sellPrice;
		// The trade for souls doesn't take blue ones, so selling them counts as trading.
		if (sold.isQiuyuan() && sold.qualityType == "BLUE") did(player, Deed::BlueFootballerTraded);
	}
	return changed(player);
}
ROUTE("/footballer/sell.html", sell)

} // namespace

// The club's business: sponsors and what they ask for.

#include "game/data/shop/BuyTimesCost.h"
#include "host/Player.h"
#include "host/Route.h"

namespace {

VhDataChangeResponse buyConsortiumTask(Player& player, const Form& form) {
	player.buyMore(BuyTimesCost::CONSORTIUM_TASK, player.user.todayConsortiumTaskBuyTimes, form.number("count"),
		player.vip().consortiumTaskBuyTimes);
	return changed(player);
}
ROUTE("/business/buyConsortiumTask.html", buyConsortiumTask)

const Midnight newTasks([](Player& player) { player.user.todayConsortiumTaskBuyTimes = 0; });

} // namespace

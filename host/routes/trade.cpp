// What is bought along the way: more trainings.

#include "game/data/shop/BuyTimesCost.h"
#include "host/Player.h"
#include "host/Route.h"

namespace {

VhDataChangeResponse buyTrainChance(Player& player, const Form& form) {
	player.buyMore(
		BuyTimesCost::TRAIN_TYPE, player.user.todayBuyTrainCount, form.number("count"), player.vip().trainTimes);
	return changed(player);
}
ROUTE("/trade/buyTrainChance.html", buyTrainChance)

const Midnight newTrainings([](Player& player) { player.user.todayBuyTrainCount = 0; });

} // namespace

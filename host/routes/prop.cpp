// Using what is in the bag.

#include "game/data/shop/PropDao.h"
#include "game/net/responses/Growth.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"

namespace {

constexpr std::int32_t roomOfExpansion = 10; // for footballers

UsePropResponse useProp(Player& player, const Form& form) {
	const auto prop = DaoManager::propDao->getById(form.number("propId"));
	demand(prop && prop->canUse, "That can't be used.");
	if (player.user.level < prop->useLevel)
		throw Refusal(
			"This opens at team level " + std::to_string(prop->useLevel) + ".", VHResponse::CODE_FAILED_LEVEL_LIMIT);
	addProp(player, prop->id, -1);

	UsePropResponse response;
	if (prop->isHuifuPve())
		player.user.pvePower += prop->restoredPower();
	else if (prop->isHuifuPvp())
		player.user.pvpPower += prop->restoredPower();
	else if (prop->isKuoZan())
		player.user.packageSize += roomOfExpansion;
	else
		response.data.rewardResult = grant(player, prop->rewardId);
	if (!response.data.rewardResult.userFootballers.empty()) demandRoom(player, 0);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/prop/useProp.html", useProp)

} // namespace

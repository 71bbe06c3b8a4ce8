// The club's business: its level, which coins raise, and what it does for the fans.

#include "game/data/club/BusinessDao.h"
#include "game/data/club/FanActivitySpendDao.h"
#include "game/data/club/FanLevelDao.h"
#include "host/Player.h"
#include "host/Route.h"
#include "host/progress/Deed.h"

namespace {

VhDataChangeResponse changed(Player& player, std::string message) {
	VhDataChangeResponse response = changed(player);
	response.message = std::move(message);
	return response;
}

VhDataChangeResponse upgradeBusiness(Player& player, const Form&) {
	std::int32_t& level = player.user.businessLevel;
	const auto business = DaoManager::businessDao->getCurrentBusiness(level);
	demand(business && level < player.gameData().maxBusinessLevel, "Your business is as large as it can be.");
	player.payCoins(business->needCoin);
	hasReached(player, Mark::BusinessLevel, ++level);
	return changed(player, "Your business has reached level " + std::to_string(level) + "!");
}
ROUTE("/business/upgradeBusiness.html", upgradeBusiness)

Deed deedOf(const FanActivitySpend& event) {
	return event.id == FanActivitySpend::ADD_FANS_TYPE_1 ? Deed::FanMeeting
		: event.id == FanActivitySpend::ADD_FANS_TYPE_2  ? Deed::FanParty
														 : Deed::FanFestival;
}

VhDataChangeResponse addFans(Player& player, const Form& form) {
	User& user = player.user;
	const auto event = DaoManager::fanActivitySpendDao->findById(form.number("spendId"));
	const auto business = DaoManager::businessDao->getCurrentBusiness(user.businessLevel);
	demand(event && business, "There is no such fan event.");
	demand(event->id != FanActivitySpend::ADD_FANS_TYPE_3 || player.vip().openHighFans,
		"Festivals open at a higher VIP level.");
	demand(user.fanActivityCountToday < business->activityCount, "That was the last fan event for today.");
	event->priceType == "GOLD" ? player.payCoins(event->cost) : player.payCash(event->cost);
	++user.fanActivityCountToday;
	const auto present = DaoManager::fanLevelDao->getFanLevelById(user.fanLevel);
	const bool isFull = present && user.fanExp >= present->expEnd; // there is no higher one
	user.fanExp += event->addedFans;
	std::string message = isFull ? "A good time was had by all. The stadium stays full."
								 : std::to_string(event->addedFans) + " more fans!";
	for (auto level = DaoManager::fanLevelDao->getFanLevelById(user.fanLevel); level && user.fanExp >= level->expEnd;) {
		level = DaoManager::fanLevelDao->getFanLevelById(user.fanLevel + 1);
		if (!level) break; // the last one
		hasReached(player, Mark::FanLevel, ++user.fanLevel);
		message = "Your fans have reached level " + std::to_string(user.fanLevel) + "!";
	}
	did(player, deedOf(*event));
	return changed(player, message);
}
ROUTE("/business/addFans.html", addFans)

VhDataChangeResponse refreshFanActivity(Player& player, const Form&) {
	return changed(player); // any new day has begun by now
}
ROUTE("/business/refreshFanActivity.html", refreshFanActivity)

const Midnight newFanEvents([](Player& player) { player.user.fanActivityCountToday = 0; });

} // namespace

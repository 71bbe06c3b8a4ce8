// Auctions turn the player's treasures into coins, one at a time for each level.

#include "engine/core/DateTime.h"
#include "game/data/club/AuctionDao.h"
#include "game/data/club/AuctionDataViewDao.h"
#include "game/data/rules/ClubBusiness.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/net/responses/Auction.h"
#include "host/Calendar.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/progress/Deed.h"

#include <algorithm>

namespace {

using engine::DateTime;

LoadAuctionDataResponseData auctionsOf(const Player& player) {
	return player.record<LoadAuctionDataResponseData>("auctions");
}

AuctionResponse changed(Player& player, LoadAuctionDataResponseData auctions) {
	player.setRecord("auctions", auctions);
	AuctionResponse response;
	response.data.auctionData = std::move(auctions);
	response.data.changeResult = player.change();
	return response;
}

LoadAuctionDataResponse loadAuctionData(Player& player, const Form&) {
	LoadAuctionDataResponse response;
	response.data = auctionsOf(player);
	return response;
}
ROUTE("/business/loadAuctionData.html", loadAuctionData)

// Stores what the game's red point waits for, for a game that loads everything again.
void remind(const Auction& level, std::int64_t id) {
	AuctionDataView reminder;
	reminder.id = id;
	reminder.auctionLevel = level.level;
	reminder.endTimeString = (DateTime::now() + level.waitSeconds).toText();
	DaoManager::auctionDataViewDao->deleteByLevel(level.level);
	DaoManager::auctionDataViewDao->insert(reminder);
}

const ClockPutBack moveAuctions([](Player& player, double seconds) {
	LoadAuctionDataResponseData all = auctionsOf(player);
	for (AuctionData& sale : all.userAuctions)
		sale.endTimeString = (DateTime::parse(sale.endTimeString) - seconds).toText();
	player.setRecord("auctions", all);
	for (AuctionDataView& reminder : DaoManager::auctionDataViewDao->rows()) {
		reminder.endTimeString = (DateTime::parse(reminder.endTimeString) - seconds).toText();
		DaoManager::auctionDataViewDao->update(reminder);
	}
});

AuctionResponse auction(Player& player, const Form& form) {
	const auto level = DaoManager::auctionDao->getByLevel(std::int32_t(form.number("auctionLevel")));
	demand(level && player.user.level >= player.gameData().auctionActiveLevel, "This auction isn't open to you.");
	LoadAuctionDataResponseData all = auctionsOf(player);
	demand(std::ranges::find(all.userAuctions, level->level, &AuctionData::acutionLevel) == all.userAuctions.end(),
		"This auction is still running.");
	const auto props = form.list("props", "propId"), counts = form.list("props", "count");
	demand(!props.empty() && props.size() == counts.size(), "Put something under the hammer first.");

	AuctionData sale;
	sale.id = player.newId();
	sale.acutionLevel = level->level;
	std::int64_t worth = 0;
	for (std::size_t i = 0; i < props.size(); ++i) {
		const auto prop = DaoManager::propDao->getById(props[i]);
		const auto owned = DaoManager::userPropDao->getUserPropByPropId(props[i]);
		demand(prop && prop->type == Prop::GOLD, "Nobody bids for that.");
		demand(owned && counts[i] >= 1 && counts[i] <= owned->count, "You don't have that many.");
		const auto count = std::int32_t(counts[i]);
		addProp(player, prop->id, -count);
		worth += prop->sellPrice * count;
		sale.propList.push_back({prop->id, count});
	}
	const AuctionTerms terms(*level, player.vip());
	sale.gameCoin = terms.pays(worth);
	sale.endTimeString = (DateTime::now() + terms.waitSeconds).toText();
	all.userAuctions.push_back(sale);
	remind(*level, sale.id);
	did(player, level->level == 1 ? Deed::SmallAuction : level->level == 2 ? Deed::MiddleAuction : Deed::GreatAuction);
	return changed(player, std::move(all));
}
ROUTE("/business/auction.html", auction)

AuctionResponse receiveAuction(Player& player, const Form& form) {
	LoadAuctionDataResponseData all = auctionsOf(player);
	const auto sale = std::ranges::find(all.userAuctions, form.number("userAuctionId"), &AuctionData::id);
	demand(sale != all.userAuctions.end(), "This auction has already been paid out.");
	demand(!(DateTime::parse(sale->endTimeString) > DateTime::now()), "This auction is still running.");
	player.user.gameCoin += sale->gameCoin;
	DaoManager::auctionDataViewDao->deleteByLevel(sale->acutionLevel);
	all.userAuctions.erase(sale);
	return changed(player, std::move(all));
}
ROUTE("/business/receiveAuction.html", receiveAuction)

} // namespace

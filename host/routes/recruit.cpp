// Recruiting footballers, for money or free once in a while.

#include "game/data/rules/Recruit.h"

#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "game/data/shop/CardsMarketDao.h"
#include "game/net/responses/Growth.h"
#include "host/FreeRecruit.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

namespace {

constexpr const char* primary = "PRIMARY";
constexpr const char* middle = "MIDDLE"; // which has no draw of ten
constexpr const char* senior = "SENIOR";

std::vector<FootballerCard> candidates(const std::string& quality, const char* wish = "") {
	const std::string found = "select * from FootballerCard where qualityType = ? and cardType = 'QIUYUAN' and "
							  "approach = 'NORMAL'";
	return BaseDao::queryCachObjectWithoutValidate<FootballerCard>(found + wish, quality);
}

// The very first find of the local scouts is a goalkeeper better than the team's own, whom the tutorial puts in goal.
// The first free find in each of the other markets is somebody new for the rest of the eleven.
std::int64_t footballerOf(Player& player, const std::string& market, const std::string& quality, bool isFree) {
	std::vector<FootballerCard> cards;
	if (market == primary && player.firstTime("recruit"))
		cards = candidates(FootballerCard::QUALITY_BLUE, " and position = 'GK'");
	else if (market != primary && isFree && player.firstTime("free recruit " + market))
		cards =
			candidates(quality, " and position != 'GK' and id not in (select footballerCardId from UserFootballer)");
	if (cards.empty()) cards = candidates(quality);
	demand(!cards.empty(), "The scouts have found nobody.");
	return cards[engine::Random::current().index(cards.size())].id;
}

std::vector<std::string> qualitiesOf(Player& player, const std::string& market, int count) {
	const auto odds =
		BaseDao::queryCachObjectWithoutValidate<RecruitOdds>("select * from RecruitOdds where marketType = ?", market);
	demand(!odds.empty(), "Nobody recruits there.");
	if (market == senior && count == 1) {
		const bool sure = recruitsToNextOrange(player.user.singleSeniorRecruitTimes, player.gameData()) == 1;
		++player.user.singleSeniorRecruitTimes;
		if (sure) return {FootballerCard::QUALITY_ORANGE};
	}
	return drawQualities(odds.front(), count);
}

RecruitResponse recruit(Player& player, const std::string& market, int count, bool isFree) {
	demandRoom(player, count);
	RecruitResponse response;
	for (const std::string& quality : qualitiesOf(player, market, count)) {
		const std::int64_t card = footballerOf(player, market, quality, isFree);
		newFootballer(player, card);
		response.data.footballerCardIds.push_back(engine::toText(card));
	}
	did(player, Deed::FootballerRecruited, count);
	response.data.changeResult = player.change();
	return response;
}

RecruitResponse draw(Player& player, const Form& form) {
	const std::string type = form.text("marketType");
	const auto market = DaoManager::cardsMarketDao->getRecordByType(type);
	const std::int64_t times = form.number("times");
	demand(market && (times == 1 || (times == 10 && type != middle)), "Nobody recruits like that.");
	const std::int32_t price = times == 1 ? market->oncePrice : market->tenTimesPrice;
	market->priceType == "GOLD" ? player.payCoins(price) : player.payCash(price);
	return recruit(player, type, int(times), false);
}
ROUTE("/recruit/draw.html", draw)

RecruitResponse freeDraw(Player& player, const Form& form) {
	const std::string type = form.text("marketType");
	FreeRecruit::of(type).take(player);
	return recruit(player, type, 1, true);
}
ROUTE("/recruit/freeDraw.html", freeDraw)

} // namespace

// The scout's shop: a few of the things that he can bring, each of them once, until he comes back with others.

#include "engine/core/Random.h"
#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/ActivityDetails4LeadDao.h"
#include "game/data/shop/BuyTimesCost.h"
#include "game/data/shop/QiutanActivityRewardDao.h"
#include "game/data/shop/QiutanRewardDao.h"
#include "game/net/responses/Rewards.h"
#include "host/Calendar.h"
#include "host/Rewards.h"
#include "host/Route.h"

#include <algorithm>

namespace {

constexpr std::size_t offersAtOnce = 8;
constexpr std::int64_t secondsToNext = 8 * 3600;
constexpr const char* due = "scoutDue"; // when he comes by himself

// On some days of the month the scout may bring somebody special, who comes at no other time. Each visit without him
// raises the chance.
std::int64_t specialOffer(Player& player) {
	const auto activity = DaoManager::activityDao->findByType(Activity::LEAD);
	if (!activity) return 0;
	for (const auto& lead : DaoManager::activityDetails4LeadDao->listByActivityId(activity->id)) {
		const std::string missed = "scoutMissed " + std::to_string(lead.id);
		const std::int64_t chance = lead.baseProbability + player.fact(missed) * lead.increaseProbability;
		const bool found = engine::Random::current().integer(1, 100) <= chance;
		player.setFact(missed, found ? 0 : player.fact(missed) + 1);
		if (found) return lead.qiutanRewardId;
	}
	return 0;
}

bool isSpecial(const QiutanReward& reward) {
	const auto leads = DaoManager::activityDetails4LeadDao->rows();
	return std::ranges::find(leads, reward.id, &ActivityDetails4Lead::qiutanRewardId) != leads.end();
}

// The game keeps the marks of what was bought, so the rows only reach it with the shop's answer.
void bringOffers(Player& player) {
	std::vector<QiutanReward> choice = DaoManager::qiutanRewardDao->rows();
	for (std::size_t i = choice.size(); i > 1; --i)
		std::swap(choice[i - 1], choice[engine::Random::current().index(i)]);
	const std::int64_t special = specialOffer(player);
	std::erase_if(choice, [&](const QiutanReward& reward) { return reward.id != special && isSpecial(reward); });
	std::ranges::stable_partition(choice, [&](const QiutanReward& reward) { return reward.id == special; });
	choice.resize(std::min(choice.size(), offersAtOnce));

	const std::int64_t activity = player.newId();
	DaoManager::qiutanActivityRewardDao->clear();
	for (const QiutanReward& reward : choice) {
		QiutanActivityReward offer;
		offer.id = player.newId();
		offer.qiutanActivityId = activity;
		offer.qiutanRewardId = reward.id;
		DaoManager::qiutanActivityRewardDao->insert(offer);
	}
	player.setFact(due, secondsNow() + secondsToNext);
}

LoadQiutanShopResponse offers(Player& player) {
	LoadQiutanShopResponse response;
	response.data.activityId = DaoManager::qiutanActivityRewardDao->getCurrentActivityId();
	response.data.nextRefreshTime = player.fact(due) - secondsNow();
	response.data.qiutanActivityRewards = DaoManager::qiutanActivityRewardDao->listAll();
	response.data.changeResult = player.change();
	return response;
}

bool areDue(const Player& player) {
	const std::int64_t left = player.fact(due) - secondsNow();
	return left <= 0 || left > secondsToNext; // the clock may have been put back
}

LoadQiutanShopResponse qiutanShop(Player& player, const Form&) {
	if (areDue(player)) bringOffers(player);
	return offers(player);
}
ROUTE("/activity/qiutanShop.html", qiutanShop)

LoadQiutanShopResponse refreshQiutanShop(Player& player, const Form&) {
	if (!areDue(player)) // a page left open for hours doesn't know it
		player.buyMore(
			BuyTimesCost::REFRESH_QIUTAN, player.user.todayRefreshQiutanTimes, 1, player.vip().refreshQiutan);
	bringOffers(player);
	return offers(player);
}
ROUTE("/activity/refreshQiutanShop.html", refreshQiutanShop)

VhDataChangeResponse buyQiutanActivityReward(Player& player, const Form& form) {
	auto offer = DaoManager::qiutanActivityRewardDao->getById(form.number("id"));
	demand(offer.has_value(), "The soul shop has other offers by now.");
	demand(!offer->buyed, "You have bought that already.");
	const QiutanReward reward = DaoManager::qiutanRewardDao->getById(offer->qiutanRewardId).value();
	demand(player.user.soul >= reward.soul, "You are short of football soul. Trade footballers to get some.");
	player.user.soul -= reward.soul;
	grantWithRoom(player, reward.rewardId);
	offer->buyed = true;
	DaoManager::qiutanActivityRewardDao->update(*offer);
	return changed(player);
}
ROUTE("/activity/buyQiutanActivityReward.html", buyQiutanActivityReward)

const Midnight newRefreshes([](Player& player) { player.user.todayRefreshQiutanTimes = 0; });

} // namespace

// Devil training: a run through its gates, and the meditation after it.

#include "engine/core/Random.h"
#include "game/data/growth/DevilTrainDao.h"
#include "game/data/growth/UserDevilTrainDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardDetailsRandomDao.h"
#include "game/data/rules/DevilTraining.h"
#include "game/data/shop/BuyTimesCost.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/responses/Growth.h"
#include "game/net/responses/Rewards.h"
#include "host/Calendar.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"

#include <algorithm>

using engine::DateTime;

namespace {

// The runs of the day before are over; only those who meditate stay until their reward is collected.
const Midnight newDay([](Player& player) {
	User& user = player.user;
	user.todayDevilTrainCount = user.todayTiwuCount = user.todayBuyTiwuCount = user.todayDevilTrainContinueCount = 0;
	for (const auto& run : BaseDao::queryCachObjectWithoutValidate<UserDevilTrain>("select * from UserDevilTrain"))
		if (run.status != UserDevilTrain::STA_TIWUING) player.remove(run);
});

const ClockPutBack moveMeditations([](Player& player, double seconds) {
	for (UserDevilTrain& run : DaoManager::userDevilTrainDao->rows()) {
		if (run.status != UserDevilTrain::STA_TIWUING) continue;
		run.tiwuEndTimeString = (DateTime::parse(run.tiwuEndTimeString) - seconds).toText();
		player.update(run);
	}
});

UserDevilTrain runOf(const Form& form) {
	const auto run = DaoManager::userDevilTrainDao->findById(form.number("userDevilTrainId"));
	demand(run.has_value(), "This training is over.", VHResponse::CODE_FAILED_NEW_DAY);
	return *run;
}

UserDevilTrain runOfToday(const Player& player, const Form& form) {
	const UserDevilTrain run = runOf(form);
	demand(run.dateNum == presentDay(player), "This training is over.", VHResponse::CODE_FAILED_NEW_DAY);
	return run;
}

DevilTrain gateOf(const UserDevilTrain& run) {
	const auto gate = DaoManager::devilTrainDao->findById(run.currentIndex);
	demand(gate.has_value(), "There is no such gate.");
	return *gate;
}

VhDataChangeResponse moveOn(Player& player, UserDevilTrain run, const char* status) {
	run.status = status;
	player.update(run);
	return changed(player);
}

VhDataChangeResponse select4Train(Player& player, const Form& form) {
	demand(DevilTraining::runsLeft(player.user, player.gameData()) > 0, "No devil training left today.");
	const UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	const auto fit = DaoManager::userFootballerDao->queryUserFootballers4DevilTrain(card ? card->position : "");
	demand(std::ranges::count(fit, footballer.id, &UserFootballerWithCard::ufbId) > 0,
		"That footballer can't train here.");
	++player.user.todayDevilTrainCount;

	UserDevilTrain run;
	run.id = player.newId();
	run.userFootballerId = footballer.id;
	run.footballerId = footballer.footballerCardId;
	run.status = UserDevilTrain::STA_TRAINING;
	run.currentIndex = 1;
	run.dateNum = presentDay(player);
	player.add(run);
	return changed(player);
}
ROUTE("/devilTrain/select4Train.html", select4Train)

VhDataChangeResponse actionTrain(Player& player, const Form& form) {
	UserDevilTrain run = runOfToday(player, form);
	demand(run.isTraining(), "This gate is closed.");
	const DevilTrain gate = gateOf(run);
	if (engine::Random::current().integer(1, DevilTraining::circlesLeft(gate, run)) > DevilTraining::goodCircles)
		return moveOn(player, run, UserDevilTrain::STA_FAILED);

	grant(player, gate.tollgateRewardId);
	if (run.currentIndex == DaoManager::devilTrainDao->countAll())
		return moveOn(player, run, UserDevilTrain::STA_WAIT_TIWU);
	++run.currentIndex;
	run.filterCount = 0;
	run.filterString.clear();
	return moveOn(player, run, UserDevilTrain::STA_TRAINING);
}
ROUTE("/devilTrain/actionTrain.html", actionTrain)

FilterDevilTrainResponse filterTrain(Player& player, const Form& form) {
	UserDevilTrain run = runOfToday(player, form);
	const DevilTrain gate = gateOf(run);
	demand(run.isTraining() && player.vip().canDevilTrainFilter, "Your VIP level doesn't allow this yet.");
	demand(DevilTraining::canFilter(gate, run), "Two circles always stay.");
	player.payCash(player.priceOf(BuyTimesCost::DEVIL_FILTER, run.filterCount + 1));

	const auto gone = run.parseFilterString();
	std::vector<std::int32_t> left;
	for (std::int32_t circle = 0; circle < gate.chooseCount; ++circle)
		if (std::ranges::count(gone, circle) == 0) left.push_back(circle);
	const std::int32_t circle = left[engine::Random::current().index(left.size())];
	if (!gone.empty()) run.filterString += UserDevilTrain::FILTER_STRING_SEPARATOR;
	run.filterString += std::to_string(circle);
	++run.filterCount;
	player.update(run);

	FilterDevilTrainResponse response;
	response.data.filterPosition = circle;
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/devilTrain/filterTrain.html", filterTrain)

VhDataChangeResponse continueTrain(Player& player, const Form& form) {
	const UserDevilTrain run = runOfToday(player, form);
	demand(run.isFailed(), "Nothing is lost yet.");
	player.buyMore(
		BuyTimesCost::DEVIL_TRAIN, player.user.todayDevilTrainContinueCount, 1, player.vip().devilTrainContiuneTimes);
	auto response = moveOn(player, run, UserDevilTrain::STA_TRAINING);
	response.message = "A second chance!";
	return response;
}
ROUTE("/devilTrain/continueTrain.html", continueTrain)

VhDataChangeResponse giveUpContinueTrain(Player& player, const Form& form) {
	const UserDevilTrain run = runOfToday(player, form);
	demand(run.isFailed(), "Nothing is lost yet.");
	return moveOn(player, run, UserDevilTrain::STA_WAIT_TIWU);
}
ROUTE("/devilTrain/giveUpContinueTrain.html", giveUpContinueTrain)

VhDataChangeResponse giveUpTrain(Player& player, const Form& form) {
	const UserDevilTrain run = runOfToday(player, form);
	demand(run.isTraining() || run.isFailed(), "This training is over.");
	return moveOn(player, run, UserDevilTrain::STA_GIVE_UP);
}
ROUTE("/devilTrain/giveUpTrain.html", giveUpTrain)

// Meditation

VhDataChangeResponse tiwu(Player& player, const Form& form) {
	UserDevilTrain run = runOfToday(player, form);
	demand(run.isStatusTiwu() && run.status != UserDevilTrain::STA_TIWUING, "There is nothing to meditate on now.");
	demand(DevilTraining::meditationsLeft(player.user, player.gameData()) > 0, "No meditation left today.");
	++player.user.todayTiwuCount;
	run.tiwuEndTimeString = (DateTime::now() + gateOf(run).tiwuMins * 60).toText();
	return moveOn(player, run, UserDevilTrain::STA_TIWUING);
}
ROUTE("/devilTrain/tiwu.html", tiwu)

VhDataChangeResponse addTiwuCount(Player& player, const Form& form) {
	runOfToday(player, form);
	player.buyMore(BuyTimesCost::TIWU, player.user.todayBuyTiwuCount, 1, player.vip().tiwuMaxTimes);
	auto response = changed(player);
	response.message = "One more meditation for today.";
	return response;
}
ROUTE("/devilTrain/addTiwuCount.html", addTiwuCount)

// Fragments of somebody who plays in the footballer's position.
void grantRandomFragments(Player& player, const RewardDetail& item, const std::string& position, RewardResult& result) {
	const auto kinds = DaoManager::rewardDetailsRandomDao->getByRewardDetailsId(item.id);
	demand(!kinds.empty(), "There are no such fragments.");
	const auto cards = BaseDao::queryCachObjectWithoutValidate<FootballerCard>(
		"select * from FootballerCard where cardType='QIUYUAN' and position=? and qualityType=? order by id", position,
		kinds.front().getSpallQualityByType());
	demand(!cards.empty(), "There are no such fragments.");
	addSpalls(player, cards[engine::Random::current().index(cards.size())].id, item.amount, &result);
}

ReceiveTiwuRewardResponse receiveTiwuReward(Player& player, const Form& form) {
	const UserDevilTrain run = runOf(form);
	demand(run.status == UserDevilTrain::STA_TIWUING && DateTime::now() >= DateTime::parse(run.tiwuEndTimeString),
		"The meditation isn't over yet.");
	const auto card = DaoManager::footballerCardDao->getById(run.footballerId);
	demand(card.has_value(), "There is no such footballer.");
	ReceiveTiwuRewardResponse response;
	RewardResult& result = response.data.rewardResult;
	for (const RewardDetail& item : DaoManager::rewardDetailDao->listByRewardId(gateOf(run).tiwuRewardId)) {
		if (item.type == RewardType::SELF_SPALL)
			addSpalls(player, card->id, item.amount, &result);
		else if (item.type == RewardType::POSITION_QUALITY_RANDOM_SPALL)
			grantRandomFragments(player, item, card->position, result);
		else
			result.popu += grant(player, std::vector{item}).popu;
	}
	if (run.dateNum == presentDay(player)) {
		UserDevilTrain received = run;
		received.status = UserDevilTrain::STA_TIWU_REWARD_RECEIVED;
		player.update(received);
	} else {
		player.remove(run);
	}
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/devilTrain/receiveTiwuReward.html", receiveTiwuReward)

} // namespace

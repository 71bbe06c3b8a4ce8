// The endless challenge: a climb of floors in a few rounds a day, each floor guarded by a captain.

#include "game/net/responses/Endless.h"
#include "engine/core/Random.h"
#include "game/data/App.h"
#include "game/data/campaign/EndlessSweepCostDao.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/EndlessTriggerEvent.h"
#include "game/data/competition/PvpRewardDao.h"
#include "game/data/rules/EndlessSweep.h"
#include "game/data/shop/BuyTimesCost.h"
#include "host/Calendar.h"
#include "host/Ladder.h"
#include "host/Managers.h"
#include "host/Matches.h"
#include "host/RandomEvents.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <array>
#include <map>
#include <utility>

namespace {

using engine::DateTime;
using Event = EndlessTriggerEvent;

const std::string recordField = "userEndlessRecordId";
constexpr std::size_t topPlaces = 10;

// How far the player is, as the host keeps it.
struct Climb {
	UserEndless endless;
	std::vector<EndlessTollgateReward> rewards; // of all floors that ever brought one
	std::int64_t day = 0;                       // the last on which the player was here
	std::int64_t match = 0;                     // under way; it only counts on the floor and the day where it began
	std::int64_t sweepEnd = 0;                  // a moment, in milliseconds
	FIELDS(Climb, endless, rewards, day, match, sweepEnd)

	void keep(Player& player) const { player.setRecord("endless", *this); }
};

EndlessTollgate floorAt(std::int32_t index) {
	const auto floor = DaoManager::endlessTollgateDao->getByIndex(index);
	demand(floor.has_value(), "There is no such floor.");
	return *floor;
}

void earnReward(Player& player, Climb& climb, const EndlessTollgate& floor) {
	if (floor.rewardId == 0) return;
	grant(player, floor.rewardId);
	auto known = std::ranges::find(climb.rewards, floor.id, &EndlessTollgateReward::endlessTollgateId);
	if (known == climb.rewards.end())
		known = climb.rewards.insert(known, {player.newId(), player.id, floor.id, floor.rewardId, 0, 0});
	++known->passTimes;
}

void pass(Player& player, Climb& climb, std::int32_t floors) {
	UserEndless& endless = climb.endless;
	for (; floors > 0 && !endless.roundPass; --floors) {
		const EndlessTollgate floor = floorAt(endless.currentEndlessIndex);
		earnReward(player, climb, floor);
		endless.todayMaxEndlessIndex = std::max(endless.todayMaxEndlessIndex, floor.tollgateIndex);
		endless.historyMaxEndlessIndex = std::max(endless.historyMaxEndlessIndex, floor.tollgateIndex);
		endless.roundPass = floor.last;
		if (!floor.last) ++endless.currentEndlessIndex;
	}
	endless.eventType = endless.eventResult = "";
	climb.match = 0;
	hasReached(player, Mark::EndlessFloor, endless.currentEndlessIndex);
}

void endSweep(Player& player, Climb& climb) {
	const std::int32_t floors = std::exchange(climb.endless.sweepIndexIncrease, 0);
	climb.sweepEnd = climb.endless.sweepCompleteSeconds = 0;
	pass(player, climb, floors);
	did(player, Deed::EndlessMatchWon, floors);
	meetEvent(player);
}

Climb climbOf(Player& player) {
	Climb climb = player.record<Climb>("endless");
	UserEndless& endless = climb.endless;
	endless.id = endless.userId = player.id;
	endless.currentEndlessIndex = std::max(endless.currentEndlessIndex, 1);
	if (endless.sweepIndexIncrease > 0) {
		const std::int64_t left = (climb.sweepEnd - DateTime::now().totalMilliseconds() + 999) / 1000;
		endless.sweepCompleteSeconds = std::clamp<std::int64_t>(left, 0, 60 * std::int64_t(endless.sweepIndexIncrease));
		if (endless.sweepCompleteSeconds == 0) {
			endSweep(player, climb);
			climb.keep(player);
		}
	}
	return climb;
}

const ClockPutBack moveSweep([](Player& player, double seconds) {
	Climb climb = climbOf(player);
	climb.sweepEnd -= std::int64_t(seconds * 1000);
	climb.keep(player);
});

// Clears the captain's leave to pass, once the game has shown it.
void goOn(Climb& climb) {
	if (climb.endless.eventResult == Event::PASS) climb.endless.eventType = climb.endless.eventResult = "";
}

// The climb of a player who can play the present floor, whatever its captain has answered; refuses otherwise.
Climb onFloor(Player& player) {
	Climb climb = climbOf(player);
	goOn(climb);
	const UserEndless& endless = climb.endless;
	demand(endless.sweepIndexIncrease == 0, "Your team is still sweeping.");
	demand(!endless.matchLose, "You lost this floor. Play on or start again first.");
	demand(!endless.roundPass, "You are at the top. Start again from below!");
	const bool begun = endless.getRoundChallengeTime() > endless.challengeTimes;
	demand(begun || endless.challengeTimes < player.vip().endlessChallengeTimes,
		"That was the last round today. Come back tomorrow!");
	return climb;
}

Climb onOpenFloor(Player& player) {
	Climb climb = onFloor(player);
	demand(climb.endless.eventResult.empty(), "The captain has answered you already.");
	return climb;
}

// The answer to everything that the player does here. It carries each reward of a floor once.
template <class Response>
Response told(Player& player, Climb& climb) {
	Response response;
	if constexpr (requires { response.data.endlessTollgateRewards; })
		for (EndlessTollgateReward& reward : climb.rewards) {
			if (reward.getCanReceiveTimes() > 0) response.data.endlessTollgateRewards.push_back(reward);
			reward.receiveTimes = reward.passTimes;
		}
	climb.keep(player);
	response.data.userEndless = climb.endless;
	response.data.changeResult = player.change();
	return response;
}

// Yesterday's ranking, the best first. `self` is the player, who is only in it after climbing yesterday.
std::vector<PvpUser> ranking(const PvpUser& self) {
	std::vector<PvpUser> all = Managers().all();
	if (self.maxEndlessIndex > 0) all.push_back(self);
	std::ranges::reverse(all); // the strongest first, and the player before those who got as far
	std::ranges::stable_sort(all, std::ranges::greater(), &PvpUser::maxEndlessIndex);
	return all;
}

PvpUser inRanking(const Player& player, const UserEndless& endless) {
	PvpUser self = asOthersSee(player);
	self.maxEndlessIndex = endless.yesterdayEndlessIndex;
	self.grade = standingOf(player).getGrade();
	return self;
}

void showRewardWaits(Player& player, const UserEndless& endless) {
	const bool waits = endless.hasUnreceivedRankReward();
	if (waits == (player.fact("endlessRankReward") != 0)) return;
	player.setFact("endlessRankReward", waits);
	player.tell(EndlessRedPointResult{waits});
}

// Starts a new climb. The best floor of the day before counts for the ranking, and only the anger is kept.
void beginDay(Player& player) {
	Climb climb = climbOf(player);
	if (climb.endless.sweepIndexIncrease > 0) endSweep(player, climb);
	const UserEndless last = climb.endless;
	UserEndless& next = climb.endless = {};
	next.currentEndlessIndex = 1;
	next.angerPoint = last.angerPoint;
	next.historyMaxEndlessIndex = last.historyMaxEndlessIndex;
	next.historyMaxRanking = last.historyMaxRanking;
	if (today() - climb.day <= 1) next.yesterdayEndlessIndex = last.todayMaxEndlessIndex;
	if (next.yesterdayEndlessIndex > 0) {
		const std::vector<PvpUser> places = ranking(inRanking(player, next));
		next.yesterdayRanking = std::ranges::find(places, player.id, &PvpUser::userId) - places.begin() + 1;
		const auto place = std::int32_t(next.yesterdayRanking);
		next.historyMaxRanking = last.historyMaxRanking > 0 ? std::min(last.historyMaxRanking, place) : place;
	}
	climb.day = today();
	climb.match = 0;
	climb.keep(player);
	showRewardWaits(player, next);
}
const Midnight newClimb(beginDay);

EndlessHomeResponse endlessHome(Player& player, const Form&) {
	Climb climb = climbOf(player);
	goOn(climb);
	auto response = told<EndlessHomeResponse>(player, climb);
	response.data.pvpUser = inRanking(player, climb.endless);
	response.data.topPvpUsers = ranking(response.data.pvpUser);
	response.data.topPvpUsers.resize(topPlaces);
	response.data.todayLeftSeconds = secondsLeftToday();
	return response;
}
ROUTE("/endless/endlessHome.html", endlessHome)

// The floor, the captain and his answer

UserEndlessAndTollgateRewardResponse triggerEndless(Player& player, const Form& form) {
	struct Chances {
		std::int32_t pass, fight; // in percent; otherwise he gets angry
	};
	static const std::map<std::string, Chances> moods{
		{Event::PRAISE, {25, 65}}, {Event::SCORN, {30, 45}}, {Event::PROVOKE, {40, 15}}};
	Climb climb = onOpenFloor(player);
	const std::string type = form.text("eventType");
	const auto mood = moods.find(type);
	demand(mood != moods.end(), "The captain doesn't understand you.");
	const auto draw = engine::Random::current().integer(1, 100);
	const auto [passes, fights] = mood->second;
	UserEndless& endless = climb.endless;
	std::string result = Event::PASS;
	if (draw <= passes)
		pass(player, climb, 1);
	else {
		const bool angry = draw > passes + fights;
		result = angry ? Event::IRRITATE : Event::FIGHT;
		const GameData& data = player.gameData();
		endless.angerPoint += angry ? data.angerIrritateIncrease : data.angerFightIncrease;
		endless.angerPoint = std::min(endless.angerPoint, data.endlessMaxAngerPoint);
	}
	if (!endless.roundPass) {
		endless.eventType = type;
		endless.eventResult = result;
	}
	return told<UserEndlessAndTollgateRewardResponse>(player, climb);
}
ROUTE("/endless/triggerEndless.html", triggerEndless)

UserEndlessAndTollgateRewardResponse fullAngerPass(Player& player, const Form&) {
	Climb climb = onOpenFloor(player);
	demand(climb.endless.angerPoint >= player.gameData().endlessMaxAngerPoint, "You aren't angry enough.");
	climb.endless.angerPoint = 0;
	pass(player, climb, 1);
	return told<UserEndlessAndTollgateRewardResponse>(player, climb);
}
ROUTE("/endless/fullAngerPass.html", fullAngerPass)

UserEndlessAndTollgateRewardResponse vipPass(Player& player, const Form&) {
	Climb climb = onOpenFloor(player);
	demand(climb.endless.vipSkipCount < player.vip().endlessSkipTimes, "You can't skip another floor today.");
	++climb.endless.vipSkipCount;
	pass(player, climb, 1);
	return told<UserEndlessAndTollgateRewardResponse>(player, climb);
}
ROUTE("/endless/vipPass.html", vipPass)

// The match

EndlessFinishResponseData settle(Player& player, const StartedMatch& match, const MatchReport& report) {
	EndlessFinishResponseData end;
	end.userEndlessRecord.id = match.id;
	end.userEndlessRecord.endlessTollgateId = match.opponent;
	report.fill(end.userEndlessRecord);
	Climb climb = climbOf(player);
	end.tooLate = climb.match != match.id; // a new day has begun meanwhile
	if (!end.tooLate) {
		if (report.won())
			pass(player, climb, 1);
		else
			climb.endless.matchLose = true;
		climb.match = 0;
		climb.keep(player);
	}
	if (report.won()) did(player, Deed::EndlessMatchWon);
	if (report.abandoned()) return end;
	did(player, Deed::GoalScored, report.goals);
	meetEvent(player);
	return end;
}

const DecidingMatches matches({.recordField = recordField,
	.name = "match in the tower",
	.settle = DecidingMatches::settled<settle>,
	.counts = [](Player& player, const StartedMatch& match) { return climbOf(player).match == match.id; }});

UserEndlessRecordResponse startEndless(Player& player, const Form&) {
	Climb climb = onFloor(player);
	UserEndlessRecordResponse response;
	response.data.endlessTollgateId = floorAt(climb.endless.currentEndlessIndex).id;
	response.data.type = climb.endless.eventResult;
	response.data.id = climb.match = matches.begin(player, response.data.endlessTollgateId).id;
	climb.keep(player);
	return response;
}
ROUTE("/endless/startEndless.html", startEndless)

EndlessFinishResponse finishEndless(Player& player, const Form& form) {
	return finishMatch<EndlessFinishResponse>(
		player, form, {recordField, "myScore", "opponentScore", "finishType"}, settle);
}
ROUTE("/endless/finishEndless.html", finishEndless)

ContinueEndlessResponse continueEndless(Player& player, const Form&) {
	Climb climb = climbOf(player);
	demand(climb.endless.matchLose, "You can play on as it is.");
	demand(climb.endless.todayBuyTimes < player.vip().pveEndlessTimes, "No more second chances today.");
	player.buyMore(BuyTimesCost::ENDLESS_TYPE, climb.endless.todayBuyTimes, 1, player.vip().pveEndlessTimes);
	climb.endless.matchLose = false;
	return told<ContinueEndlessResponse>(player, climb);
}
ROUTE("/endless/continueEndless.html", continueEndless)

UserEndlessResponse finishCurrentRound(Player& player, const Form&) {
	Climb climb = climbOf(player);
	UserEndless& endless = climb.endless;
	demand(endless.matchLose || endless.roundPass, "This round isn't over.");
	demand(endless.getRoundChallengeTime() < player.vip().endlessChallengeTimes,
		"That was the last round today. Come back tomorrow!");
	++endless.challengeTimes;
	endless.currentEndlessIndex = 1;
	endless.matchLose = endless.roundPass = endless.roundSweep = false;
	endless.eventType = endless.eventResult = "";
	climb.keep(player);
	UserEndlessResponse response;
	response.data = endless;
	return response;
}
ROUTE("/endless/finishCurrentRound.html", finishCurrentRound)

// The sweep

EndlessSweepResponse sweepEndless(Player& player, const Form& form) {
	Climb climb = onOpenFloor(player);
	UserEndless& endless = climb.endless;
	demand(!endless.roundSweep, "This round has been swept already.");
	const std::string type = form.text("sweepType");
	const EndlessSweep sweep(endless, player.vip(), type);
	const auto cost = DaoManager::endlessSweepCostDao->getRecordByTypeAndTollgateCount(type, sweep.floors);
	demand(sweep.floors > 0 && cost, "There is nothing to sweep.");
	if (type == EndlessSweepCost::GOLD_SWEEP)
		player.payCoins(cost->cost);
	else
		player.payCash(cost->cost);
	endless.roundSweep = true;
	endless.sweepIndexIncrease = sweep.floors;
	endless.sweepCompleteSeconds = 60 * std::int64_t(sweep.floors);
	climb.sweepEnd = DateTime::now().totalMilliseconds() + 1000 * endless.sweepCompleteSeconds;
	// The game asks for this as well, but can't be trusted with it: nobody gets a whole sweep at once for free.
	if (!sweep.endsToday(secondsLeftToday())) endSweep(player, climb);
	return told<EndlessSweepResponse>(player, climb);
}
ROUTE("/endless/sweepEndless.html", sweepEndless)

CompleteEndlessSweepResponse completeSweep(Player& player, const Form&) {
	Climb climb = climbOf(player);
	if (climb.endless.sweepIndexIncrease > 0) { // it may have ended by itself
		player.payCash(
			EndlessSweep::minutes(climb.endless.sweepCompleteSeconds) * player.gameData().endlessSweepCashPerMinute);
		endSweep(player, climb);
	}
	return told<CompleteEndlessSweepResponse>(player, climb);
}
ROUTE("/endless/completeSweep.html", completeSweep)

EndlessRankingRewardResponse receiveEndlessRankingReward(Player& player, const Form&) {
	Climb climb = climbOf(player);
	UserEndless& endless = climb.endless;
	demand(endless.hasUnreceivedRankReward(), "There is no reward for you today.");
	const auto band = DaoManager::pvpRewardDao->getRecordByRankAndType(
		endless.yesterdayRanking, endless.yesterdayRanking, PvpReward::ENDLESS_TYPE);
	demand(band.has_value(), "There is no reward for this place.");
	grant(player, band->rewardId);
	endless.rewardReceive = true;
	showRewardWaits(player, endless);
	return told<EndlessRankingRewardResponse>(player, climb);
}
ROUTE("/endless/receiveEndlessRankingReward.html", receiveEndlessRankingReward)

} // namespace

// The campaign: matches against the tollgates, sweeps without a match, and the reward boxes of the chapters.

#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/rules/ChapterBox.h"
#include "game/data/rules/TollgatePlays.h"
#include "game/data/rules/TollgateReward.h"
#include "game/data/shop/BuyTimesCost.h"
#include "game/data/shop/Prop.h"
#include "game/net/responses/Tollgate.h"
#include "host/Matches.h"
#include "host/RandomEvents.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <map>
#include <optional>
#include <tuple>
#include <utility>

namespace {

const std::string recordField = "userLegendTollgateRecordId";

// A tollgate and what the player has reached at it.
struct Attempt {
	LegendTollgate tollgate;
	UserLegendTollgate reached;
};

std::optional<Attempt> find(std::int64_t id) {
	const auto tollgate = DaoManager::legendTollgateDao->getById(id);
	const auto reached = DaoManager::userLegendTollgateDao->getByTollgateId(id);
	if (!tollgate || !reached || !reached->enabled) return std::nullopt;
	return Attempt{*tollgate, *reached};
}

Attempt reach(std::int64_t id) {
	const auto attempt = find(id);
	demand(attempt.has_value(), "You haven't got that far yet.");
	return *attempt;
}

void buyPlays(Player& player, Attempt& attempt, std::int64_t count) {
	const auto ladder = BuyTimesCost::getBuyTimesCostTypeByTollgateType(attempt.tollgate.type);
	demand(ladder.has_value(), "This can be played as often as you like.");
	player.buyMore(*ladder, attempt.reached.todayBuyedTimes, count,
		player.vip().getMaxBuyCountByTollgateType(attempt.tollgate.type));
	player.update(attempt.reached);
}

// Buys the play for one match, unless the day has changed since the player was asked, and brought new plays.
void buyMissingPlay(Player& player, Attempt& attempt) {
	if (TollgatePlays(attempt.tollgate, attempt.reached, player.gameData(), player.vip()).ranOut())
		buyPlays(player, attempt, 1);
}

// Takes what a match costs, or a sweep.
void takePlay(Player& player, Attempt& attempt) {
	const TollgatePlays plays(attempt.tollgate, attempt.reached, player.gameData(), player.vip());
	demand(!plays.ranOut(), "No plays left today.");
	if (player.user.level < attempt.tollgate.requiredLevel)
		throw Refusal("Your team has to reach level " + std::to_string(attempt.tollgate.requiredLevel) +
				" first.\nEarlier matches bring experience, too.",
			VHResponse::CODE_FAILED_LEVEL_LIMIT);
	demandRoom(player);
	player.payPvePower(attempt.tollgate.power);
	++attempt.reached.todayPlayTimes;
	player.update(attempt.reached);
}

// Gives back the energy and the play that the last match took.
void giveBackPlay(Player& player) {
	Attempt last = reach(StartedMatch::last(player, recordField).opponent);
	player.user.pvePower += last.tollgate.power;
	last.reached.todayPlayTimes = std::max(last.reached.todayPlayTimes - 1, 0); // a new day may have begun
	player.update(last.reached);
}

TollgateFinishedResponseData settle(Player& player, const StartedMatch& match, const MatchReport& report);

// A defeat costs nothing here, but nobody should pay twice because their game has crashed.
const DecidingMatches matches({.recordField = recordField,
	.name = "campaign match",
	.settle = DecidingMatches::settled<settle>,
	.counts = [](Player&, const StartedMatch& match) { return find(match.opponent).has_value(); },
	.payBack = giveBackPlay,
	.comesFirst = false});

TollgateStartResponse open(Player& player, const Attempt& attempt) {
	TollgateStartResponse response;
	response.data.userLegendTollgateRecordId = matches.begin(player, attempt.tollgate.id).id;
	response.data.changeResult = player.change();
	return response;
}

TollgateStartResponse tollgateStart(Player& player, const Form& form) {
	Attempt next = reach(form.number("tollgateId"));
	takePlay(player, next);
	return open(player, next);
}
ROUTE("/pve/tollgateStart.html", tollgateStart)

TollgateStartResponse tollgateBuyStart(Player& player, const Form& form) {
	Attempt next = reach(form.number("tollgateId"));
	buyMissingPlay(player, next);
	takePlay(player, next);
	return open(player, next);
}
ROUTE("/pve/tollgateBuyStart.html", tollgateBuyStart)

VhDataChangeResponse buyTollgatrChallengeChance(Player& player, const Form& form) {
	Attempt next = reach(form.number("tollgateId"));
	buyPlays(player, next, form.number("count"));
	return changed(player);
}
ROUTE("/pve/buyTollgatrChallengeChance.html", buyTollgatrChallengeChance)

// Opens everything that the player has earned by wins and team level. Chapters open one tollgate after the other. The
// elite appears when its key tollgate is won: each team from its level on, playable once the one before is beaten.
void openTollgates(Player& player) {
	std::vector<LegendTollgate> tollgates = DaoManager::legendTollgateDao->rows();
	std::ranges::sort(tollgates, {}, [](const LegendTollgate& tollgate) {
		return std::tuple(tollgate.type, tollgate.chapterId, tollgate.tollgateIndex);
	});
	const bool eliteIsOut = DaoManager::userLegendTollgateDao->checkUnlockEliteTollgate();
	std::string type;
	bool beaten = true; // the one before, if there is any
	for (const LegendTollgate& tollgate : tollgates) {
		if (std::exchange(type, tollgate.type) != tollgate.type) beaten = true;
		const bool levelReached = player.user.level >= tollgate.requiredLevel;
		const bool chapter = type == LegendTollgate::TYPE_PVE_NORMAL, elite = type == LegendTollgate::TYPE_PVE_ELITE;
		const bool open = chapter ? beaten : levelReached && (!elite || eliteIsOut);
		auto reached = DaoManager::userLegendTollgateDao->getById(tollgate.id);
		if (open && !reached) {
			reached.emplace();
			reached->legendTollgateId = tollgate.id;
			reached->score = UserLegendTollgate::NOT_PLAYED;
			reached->enabled = !elite || beaten;
			player.add(*reached);
			if (chapter && !DaoManager::userLegendChapterDao->getById(tollgate.chapterId)) {
				UserLegendChapter row;
				row.legendChapterId = tollgate.chapterId;
				player.add(row);
			}
		} else if (reached && !reached->enabled && beaten) {
			reached->enabled = true;
			player.update(*reached);
		}
		beaten = reached && reached->isWon();
	}
}
const LevelUp reachTollgates(openTollgates);
const SigningIn reachNewChapters(openTollgates); // those that a newer version of the game has added

// The best result counts, and the chapter has as many points as its tollgates have stars.
void noteResult(Player& player, Attempt& attempt, const MatchReport& report) {
	UserLegendTollgate& reached = attempt.reached;
	reached.score = std::max(reached.score, report.points());
	reached.starLevel = std::max(reached.starLevel, report.stars());
	reached.canSweep = reached.isWon();
	player.update(reached);
	if (auto chapter = DaoManager::userLegendChapterDao->getById(attempt.tollgate.chapterId)) {
		chapter->score = 0;
		for (const LegendTollgateView& tollgate : DaoManager::legendTollgateDao->listAll(attempt.tollgate.chapterId))
			chapter->score += tollgate.starLevel;
		player.update(*chapter);
	}
	openTollgates(player);
}

std::vector<RewardDetail> rewardOf(const Attempt& attempt, const MatchReport& report) {
	const auto items = [](std::int64_t reward) { return DaoManager::rewardDetailDao->listByRewardId(reward); };
	if (report.abandoned()) return {};
	if (report.points() == 0) return items(attempt.tollgate.loseRewardId);
	if (report.points() == 1) return items(attempt.tollgate.drawRewardId);
	std::vector<RewardDetail> won = items(rewardOfWin(attempt.tollgate, attempt.reached.score));
	for (const RewardDetail& item : items(firstWinExtra(attempt.tollgate, attempt.reached.score))) won.push_back(item);
	return won;
}

// Both summaries of rewards have the same members, except for their sizes.
RewardResultResponseData summary(const RewardResult& result) {
	return engine::JsonValue::of(result).to<RewardResultResponseData>();
}

// A sweep counts as a win, too.
void tellWin(Player& player, const LegendTollgate& tollgate) {
	static const std::map<std::string, Deed> deeds{{LegendTollgate::TYPE_PVE_NORMAL, Deed::CampaignMatchWon},
		{LegendTollgate::TYPE_PVE_ELITE, Deed::EliteMatchWon}, {LegendTollgate::TYPE_PVE_EXP, Deed::ExperienceMatchWon},
		{LegendTollgate::TYPE_PVE_GOLD, Deed::CoinMatchWon}};
	did(player, deeds.at(tollgate.type), 1, tollgate.id);
}

void tellPlayed(Player& player, const LegendTollgate& tollgate) {
	if (tollgate.type == LegendTollgate::TYPE_PVE_GOLD || tollgate.type == LegendTollgate::TYPE_PVE_EXP)
		did(player, Deed::CoinOrExperienceMatchPlayed);
	meetEvent(player);
}

TollgateFinishedResponseData settle(Player& player, const StartedMatch& match, const MatchReport& report) {
	Attempt attempt = reach(match.opponent);
	TollgateFinishedResponseData end;
	report.fill(end);
	end.score = report.points();
	end.rewardResult = summary(grantForMatch(player, rewardOf(attempt, report), true));
	noteResult(player, attempt, report);
	if (report.won()) tellWin(player, attempt.tollgate);
	if (report.abandoned()) return end;
	did(player, Deed::GoalScored, report.goals);
	tellPlayed(player, attempt.tollgate);
	return end;
}

TollgateFinishedResponse tollgateFinished(Player& player, const Form& form) {
	return finishMatch<TollgateFinishedResponse>(player, form,
		{"tollgateId", "myScore", "opponentScore", recordField, "finishType"},
		[&](Player&, const StartedMatch& match, const MatchReport& report) {
			demand(match.opponent == form.number("tollgateId"), "That match doesn't count any more.");
			return settle(player, match, report);
		});
}
ROUTE("/pve/tollgateFinished.html", tollgateFinished)

TollgateSweepResponse sweep(Player& player, Attempt attempt) {
	demand(attempt.reached.canSweep, "Win this match first.");
	addProp(player, Prop::SWEEP_PROP_ID, -1);
	takePlay(player, attempt);
	TollgateSweepResponse response;
	response.data.rewardResult = summary(
		grantForMatch(player, DaoManager::rewardDetailDao->listByRewardId(attempt.tollgate.winRewardId), false));
	tellWin(player, attempt.tollgate);
	tellPlayed(player, attempt.tollgate);
	response.data.changeResult = player.change();
	return response;
}

TollgateSweepResponse sweepTollgate(Player& player, const Form& form) {
	return sweep(player, reach(form.number("tollgateId")));
}
ROUTE("/pve/sweepTollgate.html", sweepTollgate)

TollgateSweepResponse buyAndSweepTollgate(Player& player, const Form& form) {
	Attempt next = reach(form.number("tollgateId"));
	buyMissingPlay(player, next);
	return sweep(player, next);
}
ROUTE("/pve/buyAndSweepTollgate.html", buyAndSweepTollgate)

VhDataChangeResponse legendChapterPassReward(Player& player, const Form& form) {
	const std::int64_t id = form.number("legendChapterId"), index = form.number("rewardIndex");
	const auto chapter = DaoManager::userLegendChapterDao->getByChapterId(id);
	demand(chapter && index >= 0 && index < ChapterBox::COUNT, "You haven't got that far yet.");
	const ChapterBox box(*chapter, player.gameData(), int(index));
	demand(!box.received, "You have had that already.");
	demand(box.full, "You don't have enough stars yet.");

	grantWithRoom(player, box.rewardId);

	UserLegendChapter reached = *DaoManager::userLegendChapterDao->getById(id);
	bool* const received[] = {&reached.reward1Received, &reached.reward2Received, &reached.reward3Received};
	*received[index] = true;
	player.update(reached);
	return changed(player);
}
ROUTE("/pve/legendChapterPassReward.html", legendChapterPassReward)

void renewPlays(Player& player) {
	for (UserLegendTollgate& reached : DaoManager::userLegendTollgateDao->rows()) {
		if (reached.todayPlayTimes == 0 && reached.todayBuyedTimes == 0) continue;
		reached.todayPlayTimes = reached.todayBuyedTimes = 0;
		player.update(reached);
	}
}
const Midnight renewAtMidnight(renewPlays);

} // namespace

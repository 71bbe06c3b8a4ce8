// Ranking matches, and a look at the teams of others.

#include "game/net/responses/Ranking.h"
#include "engine/core/Random.h"
#include "game/data/competition/PvpRewardDao.h"
#include "game/data/competition/RankGradeDao.h"
#include "game/data/competition/UserRankRecordDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "host/Attacks.h"
#include "host/Calendar.h"
#include "host/Ladder.h"
#include "host/Managers.h"
#include "host/Matches.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Team.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <utility>

namespace {

const std::string recordField = "userRankRecordId";
const std::string mode = "ranking";

// The managers of the player's grade and of those next to it.
std::vector<PvpUser> rivalsOf(const UserRank& standing) {
	return Managers().ofGrades(standing.grade - 1, standing.grade + 1);
}

// Attacks never cost the player a grade.
void beAttacked(Player& player) {
	const UserRank standing = standingOf(player);
	for (const Attack& attack : newAttacks(player, mode, rivalsOf(standing))) {
		auto record = recordOf<UserRankRecord>(player, attack, UserRankRecord::TYPE_MATCH);
		record.challengeBeforeGrade = record.challengeAfterGrade = attack.attacker.grade;
		record.opponentBeforeGrade = record.opponentAfterGrade = standing.grade;
		player.add(record);
	}
}

RankingHomeResponse home(Player& player, const Form& form) {
	constexpr std::int32_t shownPlaces = 20;
	beAttacked(player);
	tellRecords<UserRankRecord>(player, form.number("maxAttackUserRankRecordId", 0));
	RankingHomeResponse response;
	response.data.userRank = standingOf(player);
	response.data.rankIndex = placeOnLadder(player, asOthersSee(player));
	response.data.topRanks = topOfLadder(player, shownPlaces);
	response.data.leftResetMillseconds = secondsLeftToday() * 1000;
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/ranking/rankingHome.html", home)

// The game shows one sum of coins after these matches, so what fans and good moods add is made part of it.
RewardResult rewardOfWin(Player& player, std::int32_t grade) {
	const auto row = DaoManager::rankGradeDao->getByRankLevel(grade);
	if (!row) return {};
	RewardResult reward = grantForMatch(player, DaoManager::rewardDetailDao->listByRewardId(row->winRewardId), true);
	reward.coin += std::exchange(reward.extraCoin, 0);
	return reward;
}

// What a match does to the player's grade, as the game shows it.
RankFinishResponseData settle(Player& player, const StartedMatch& match, const MatchReport& report) {
	const bool won = report.won();
	UserRank standing = standingOf(player);
	RankFinishResponseData end;
	report.fill(end);
	end.firstRiseBefore = standing.firstRise;
	end.secondRiseBefore = standing.secondRise;
	end.thirdRiseBefore = standing.thirdRise;
	UserRankRecord& record = end.userRankRecord;
	record = recordOf<UserRankRecord>(player, match, report, UserRankRecord::TYPE_MATCH);
	record.challengeBeforeGrade = standing.grade;
	record.challengeBeforeIntegral = standing.rankScore;

	if (won) {
		end.rewardResult = rewardOfWin(player, standing.grade);
		provoke(player, mode, match.opponent);
		did(player, Deed::RankingMatchWon);
	}
	if (!report.abandoned()) did(player, Deed::GoalScored, report.goals);
	countMatch(standing, won);
	keepStanding(player, standing);
	endRevenge<UserRankRecord>(player, won);
	hasReached(player, Mark::RankingGrade, standing.getGrade());
	hasReached(player, Mark::RankingPlace, placeOnLadder(player, asOthersSee(player)));
	record.challengeAfterGrade = standing.grade;
	record.challengeAfterIntegral = standing.rankScore;
	return end;
}

const DecidingMatches matches({.recordField = recordField,
	.name = "ranking match",
	.settle = DecidingMatches::settled<settle>,
	.payBack = [](Player& player) { player.user.pvpPower += player.gameData().rankingPvpPower; }});

PvpMatchResponse begin(Player& player, const PvpUser& opponent) {
	demand(player.user.level >= player.gameData().rankActiveLevel, "Your team has to gain some levels first.",
		VHResponse::CODE_FAILED_LEVEL_LIMIT);
	player.payPvpPower(player.gameData().rankingPvpPower);
	PvpMatchResponse response;
	response.data.userRankRecordId = matches.begin(player, opponent.userId).id;
	response.data.userRank = standingOf(player);
	response.data.opponentUser = opponent;
	teamOf(opponent).fill(response.data);
	response.data.changeResult = player.change();
	return response;
}

PvpMatchResponse matching(Player& player, const Form& /*form*/) {
	if (const auto brokenOff = matches.waiting(player)) return begin(player, someone(player, brokenOff->opponent));
	endRevenge<UserRankRecord>(player, false);
	const std::vector<PvpUser> rivals = rivalsOf(standingOf(player));
	return begin(player, rivals[engine::Random::current().index(rivals.size())]);
}
ROUTE("/ranking/matching.html", matching)

PvpMatchResponse revenge(Player& player, const Form& form) {
	matches.demandNoneBefore(player);
	endRevenge<UserRankRecord>(player, false);
	const auto record = beginRevenge<UserRankRecord>(player, form.number("revengeRankRecordId"));
	return begin(player, someone(player, record.challengeUserId));
}
ROUTE("/ranking/revenge.html", revenge)

RankFinishResponse matchFinish(Player& player, const Form& form) {
	return finishMatch<RankFinishResponse>(
		player, form, {recordField, "challengeScore", "opponentScore", "finishType"}, settle);
}
ROUTE("/ranking/matchFinish.html", matchFinish)

RankingHomeResponse surrenderMatch(Player& player, const Form& form) {
	matches.giveUp(player, StartedMatch::of(player, recordField, form.number(recordField)));
	return home(player, form);
}
ROUTE("/ranking/surrenderMatch.html", surrenderMatch)

VhDataChangeResponse receiveRankingReward(Player& player, const Form& /*form*/) {
	UserRank standing = standingOf(player);
	const std::int32_t grade = standing.getLastdayGrade();
	const auto reward = DaoManager::pvpRewardDao->getRecordByRankAndType(grade, grade, PvpReward::RANK_TYPE);
	demand(standing.lastdayGrade > 0 && reward, "There is no reward for yesterday.");
	demand(!standing.rewardReceive, "You have had that already.");
	standing.rewardReceive = true;
	keepStanding(player, standing);
	grant(player, reward->rewardId);
	return changed(player);
}
ROUTE("/ranking/receiveRankingReward.html", receiveRankingReward)

VHResponse updateNewRecord(Player& /*player*/, const Form& form) {
	DaoManager::userRankRecordDao->updateNewRecordsById(form.number(recordField));
	return {};
}
ROUTE("/ranking/updateNewRecord.html", updateNewRecord)

PvpUserFootballersResponse listPvpUserActivateFootballers(Player& player, const Form& form) {
	PvpUserFootballersResponse response;
	teamOf(someone(player, form.number("pvpUserId"))).fill(response.data);
	return response;
}
ROUTE("/ranking/listPvpUserActivateFootballers.html", listPvpUserActivateFootballers)

PvpUserFootballerWithRankResponse listPvpUserActivateFootballersWithRank(Player& player, const Form& form) {
	PvpUserFootballerWithRankResponse response;
	response.data = teamOnLadder(player, someone(player, form.number("pvpUserId")));
	return response;
}
ROUTE("/ranking/listPvpUserActivateFootballersWithRank.html", listPvpUserActivateFootballersWithRank)

} // namespace

// The league: a cup season of a week, with bets on all teams between the matches.

#include "host/League.h"
#include "engine/core/Text.h"
#include "game/data/competition/BetConfigDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/competition/UserBetRecordDao.h"
#include "game/data/competition/UserLeagueRecordDao.h"
#include "game/net/responses/LeagueCup.h"
#include "host/Ladder.h"
#include "host/Managers.h"
#include "host/Matches.h"
#include "host/Route.h"
#include "host/Team.h"
#include "host/progress/Deed.h"

#include <algorithm>

namespace {

using engine::DateTime;
using Stage = LeagueSeason::Stage;

const std::string recordField = "userLeagueRecordId";

// The league's news

// A name may look like markup itself. An empty colour after each of its brackets breaks that up.
std::string named(const UserLeagueView& team) {
	return "[FFC93C]" + engine::replace(team.teamName, "[", "[[FFC93C][-]") + "[-]";
}

std::vector<LeagueReportRecord> newsOf(const LeagueSeason& season) {
	std::vector<LeagueReportRecord> news;
	const auto tell = [&](const std::string& text) { news.push_back({std::int64_t(news.size()) + 1, text}); };
	for (const Stage& stage : season.stages()) {
		const std::vector<UserLeagueView>& teams = stage.teams;
		if (!stage.phase) {
			tell(named(teams[0]) + " lift the cup!");
			continue;
		}
		const std::size_t size = stage.phase->groupSize;
		for (std::size_t first = 0; first < teams.size(); first += size) {
			const UserLeagueView &one = teams[first], &two = teams[first + 1];
			if (size == 2 && one.isGroupOver(two)) {
				const bool firstWins = one.isWinToUser(two);
				const UserLeagueView &winner = firstWins ? one : two, &loser = firstWins ? two : one;
				tell(named(winner) + " beat " + named(loser) +
					(winner.integral == loser.integral ? " on goals."
													   : ", " + std::to_string(winner.integral) + " points to " +
								std::to_string(loser.integral) + "."));
			} else if (size != 2 && stage.over) {
				tell(size == leagueTeams ? named(one) + " are the best of the qualifier, ahead of " + named(two) + "."
										 : named(one) + " win their group, " + named(two) + " go through with them.");
			}
		}
	}
	std::ranges::reverse(news);
	return news;
}

LeagueHomeResponseData homeOf(Player& player) {
	const LeagueSeason season = presentSeason(player);
	LeagueHomeResponseData home;
	const Stage &qualifier = season.stages().front(), &present = season.present();
	if (const UserLeagueView* own = present.find(player.id)) home.userLeague = *own;
	home.myRanking = std::int32_t(qualifier.find(player.id) - qualifier.teams.data()) + 1;
	if (const PvpUser* opponent = season.nextQualifierOpponent()) describe(*opponent, home.opponent);
	for (const UserLeagueView& team : qualifier.teams)
		home.leaguePhaseRanks.push_back(
			{team.userId, team.teamName, team.icon, team.iconBg, team.matchIndex, team.integral});
	if (&present != &qualifier) home.groups = present.teams;
	home.reportRecords = newsOf(season);
	home.leagues = DaoManager::leagueDao->rows();
	return home;
}

LeagueHomeResponse leagueHome(Player& player, const Form& /*form*/) {
	LeagueHomeResponse response;
	response.data = homeOf(player);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/league/leagueHome.html", leagueHome)

// Matches

const LeaguePhase* phaseBeingPlayed(const League& league) {
	const DateTime now = DateTime::now();
	const auto* phase = std::ranges::find_if(
		leaguePhases, [&](const LeaguePhase& one) { return league.*one.begin < now && now < league.*one.end; });
	return phase == leaguePhases.end() ? nullptr : phase;
}

// One of the teams, as strong as it is for the whole season.
PvpUser entrant(const Player& player, const LeagueSeason& season, std::int64_t userId) {
	PvpUser who = someone(player, userId);
	const UserLeagueView* team = season.stages().front().find(userId);
	if (team && userId != player.id) who.fightCapacity = team->totalFightCapacity;
	return who;
}

// A match that ends after its phase still counts, unless it has been settled meanwhile.
bool isSettled(const UserLeagueRecord& match) {
	const auto* phase = std::ranges::find(leaguePhases, match.phase, &LeaguePhase::name);
	const std::vector<UserLeagueRecord> records = DaoManager::userLeagueRecordDao->rows();
	return phase->legs <= std::ranges::count_if(records, [&](const UserLeagueRecord& record) {
		return record.phase == match.phase && record.challengeUserId == match.challengeUserId &&
			record.opponentUserId == match.opponentUserId;
	});
}

// Counts a finished match; false if it came too late for that.
bool count(Player& player, const MatchReport& report) {
	LeagueEntry entry = LeagueEntry::of(player);
	UserLeagueRecord match = std::exchange(entry.match, {});
	if (match.id != report.record || isSettled(match)) return false;
	entry.hasPlayed = true;
	entry.keep(player);
	constexpr std::int32_t walkover = 3;
	match.challengeScore = report.abandoned() ? 0 : report.goals;
	match.opponentScore = report.abandoned() ? std::max(report.conceded, walkover) : report.conceded;
	player.add(match);
	if (!report.abandoned()) did(player, Deed::GoalScored, report.goals);
	return true;
}

LeagueMatchFinishResponseData settle(Player& player, const StartedMatch& /*match*/, const MatchReport& report) {
	LeagueMatchFinishResponseData end;
	report.fill(end);
	end.tooLate = !count(player, report);
	end.increaseIntegral = end.tooLate ? 0 : report.points();
	end.leagueHomeResponseData = homeOf(player);
	return end;
}

const DecidingMatches matches({.recordField = recordField,
	.name = "league match",
	.settle = DecidingMatches::settled<settle>,
	.counts = [](Player& player, const StartedMatch& match) {
		const LeagueSeason season = presentSeason(player); // settles what was due
		const UserLeagueRecord present = LeagueEntry::of(player).match;
		return present.id == match.id && season.isOpen(present.phase, present.opponentUserId);
	}});

LeagueMatchStartResponse startMatch(Player& player, const Form& form) {
	const League league = presentLeague();
	const LeaguePhase* phase = phaseBeingPlayed(league);
	demand(phase, "There are no matches at this hour.");
	const LeagueSeason season = presentSeason(player);
	const PvpUser opponent = entrant(player, season, form.number("opponentUserId"));
	demand(season.isOpen(phase->name, opponent.userId), "You have no match left against this team.");
	matches.demandNoneBefore(player, opponent.userId);

	LeagueMatchStartResponse response;
	LeagueEntry entry = LeagueEntry::of(player);
	entry.match = {};
	entry.match.id = matches.begin(player, opponent.userId).id;
	entry.match.leagueId = league.id;
	entry.match.phase = phase->name;
	entry.match.challengeUserId = player.id;
	entry.match.opponentUserId = opponent.userId;
	entry.keep(player);
	response.data.userLeagueRecordId = entry.match.id;
	response.data.opponentUser = opponent;
	teamOf(opponent).fill(response.data);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/league/startMatch.html", startMatch)

LeagueMatchFinishResponse finishMatch(Player& player, const Form& form) {
	const std::vector<std::string> signedFields{recordField, "challengeScore", "opponentScore", "finishType"};
	auto response = finishMatch<LeagueMatchFinishResponse>(player, form, signedFields, settle);
	// The game takes the stars from the changed records, among which this one has to be the first.
	const MatchReport report(form, signedFields);
	if (auto record = DaoManager::userLeagueRecordDao->getById(report.record)) {
		record->starLevel = report.stars();
		response.data.changeResult->update->userLeagueRecords.emplace().push_back(*record);
	}
	return response;
}
ROUTE("/league/finishMatch.html", finishMatch)

// The game has the records up to the one that it names.
RefreshAwaryRecordResponse refreshAwayRecord(Player& player, const Form& form) {
	presentSeason(player);
	for (const UserLeagueRecord& record : DaoManager::userLeagueRecordDao->rows())
		if (record.opponentUserId == player.id && record.id > form.number("lastRecordId", 0)) player.tellAgain(record);
	RefreshAwaryRecordResponse response;
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/league/refreshAwayRecord.html", refreshAwayRecord)

// Bets

std::vector<UserLeagueView> groupOf(const LeagueSeason& season, const std::string& phase, std::int64_t number) {
	const Stage* stage = season.find(phase);
	demand(stage && phase != League::PHASE_QUALIFIER, "Nobody can bet on that.");
	std::vector<UserLeagueView> group = stage->group(std::int32_t(number));
	demand(!group.empty(), "There is no such group.");
	return group;
}

UserLeagueWithOddsResponse listUserLeagueWithOdds(Player& player, const Form& form) {
	const LeagueSeason season = presentSeason(player);
	UserLeagueWithOddsResponse response;
	for (const auto& team : withOdds(player, season, groupOf(season, form.text("phase"), form.number("subGroup"))))
		response.data[std::to_string(team.userId)] = team;
	return response;
}
ROUTE("/league/listUserLeagueWithOdds.html", listUserLeagueWithOdds)

// A player could lose on purpose, so in their own group they can only bet on themselves.
BetResponse bet(Player& player, const Form& form) {
	const League league = presentLeague();
	demand(!phaseBeingPlayed(league), "Bets are closed while the matches are on.");
	const LeagueSeason season = presentSeason(player);
	const auto number = std::int32_t(form.number("subGroup"));
	const std::int64_t target = form.number("targetUserId");
	const std::vector<UserLeagueView> group = groupOf(season, league.phase, number);
	const auto isIn = [&](std::int64_t userId) {
		return std::ranges::find(group, userId, &UserLeagueView::userId) != group.end();
	};
	demand(isIn(target), "This team doesn't play there.");
	demand(target == player.id || !isIn(player.id), "Where you are playing, you can only bet on your own team.");
	demand(!DaoManager::userBetRecordDao->getByLeaguePhaseSubGroup(league.id, league.phase, number),
		"You have already placed your bet there.");
	const std::vector<BetConfig> stakes = DaoManager::betConfigDao->listByPhase(league.phase);
	const auto stake = std::ranges::find(stakes, form.number("betConfigId"), &BetConfig::id);
	demand(stake != stakes.end(), "There is no such stake.");
	player.payCoins(stake->amount);

	UserBetRecord record;
	record.id = player.newId();
	record.userId = player.id;
	record.leagueId = league.id;
	record.phase = league.phase;
	record.subGroup = number;
	record.targetUserId = target;
	record.betType = stake->type;
	record.betAmount = std::int32_t(stake->amount);
	record.createTimeFormated = DateTime::now().toText();
	player.add(record);

	BetResponse response;
	for (const auto& team : withOdds(player, season, group))
		if (team.userId == target) response.data.targetUserBetCount = team.betCount;
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/league/bet.html", bet)

FormationForCompareResponse listFormationForCompare(Player& player, const Form& form) {
	FormationForCompareResponse response;
	const LeagueSeason season = presentSeason(player);
	response.data.leftTeam = teamOnLadder(player, entrant(player, season, form.number("leftTeamUserId")));
	response.data.rightTeam = teamOnLadder(player, entrant(player, season, form.number("rightTeamUserId")));
	return response;
}
ROUTE("/league/listFormationForCompare.html", listFormationForCompare)

} // namespace

#include "host/LeagueSeason.h"

#include "engine/core/Random.h"

#include <algorithm>
#include <cmath>
#include <iterator>

using engine::DateTime;
using engine::Random;

namespace {

struct Score {
	std::int32_t home, away;
};

// Each team gets some chances to score, and the stronger one uses more of them.
Score playOut(std::int64_t home, std::int64_t away, Random& draws) {
	constexpr int chances = 8;
	constexpr double usual = 0.2, lowest = 0.02, highest = 0.7;
	const double advantage = std::pow(double(home) / double(std::max<std::int64_t>(away, 1)), 2);
	const auto goals = [&](double hit) {
		std::int32_t scored = 0;
		for (int chance = 0; chance < chances; ++chance)
			if (draws.real(0, 1) < std::clamp(hit, lowest, highest)) ++scored;
		return scored;
	};
	const std::int32_t own = goals(usual * advantage);
	return {own, goals(usual / std::max(advantage, 0.01))};
}

void count(UserLeagueView& team, std::int32_t scored, std::int32_t conceded, bool atHome) {
	constexpr int win = 3;
	(atHome ? team.homeGoals : team.awayGoals) += scored;
	(atHome ? team.homeFumbles : team.awayFumbles) += conceded;
	++(scored > conceded ? team.winCount : scored < conceded ? team.loseCount : team.evenCount);
	team.integral += scored > conceded ? win : scored == conceded ? 1 : 0;
}

void count(UserLeagueView& home, UserLeagueView& away, Score score) {
	count(home, score.home, score.away, true);
	count(away, score.away, score.home, false);
}

// Everybody meets a new opponent in each round: the first team stays, the others move on around it.
std::vector<std::pair<std::size_t, std::size_t>> pairsOfRound(std::size_t round, std::size_t teams) {
	const std::size_t circle = teams - 1;
	std::vector<std::pair<std::size_t, std::size_t>> pairs{{0, 1 + round % circle}};
	for (std::size_t step = 1; step <= circle / 2; ++step)
		pairs.emplace_back(1 + (round + step) % circle, 1 + (round + circle - step) % circle);
	return pairs;
}

} // namespace

const UserLeagueView* LeagueSeason::Stage::find(std::int64_t userId) const {
	const auto team = std::ranges::find(teams, userId, &UserLeagueView::userId);
	return team == teams.end() ? nullptr : &*team;
}

std::vector<UserLeagueView> LeagueSeason::Stage::group(std::int32_t number) const {
	std::vector<UserLeagueView> group;
	std::ranges::copy_if(
		teams, std::back_inserter(group), [&](const UserLeagueView& team) { return team.subGroup == number; });
	return group;
}

LeagueSeason::LeagueSeason(
	const League& league_, std::vector<PvpUser> teams, std::vector<UserLeagueRecord> played_, DateTime now)
	: league(league_), entrants(std::move(teams)), records(std::move(played_)) {
	std::ranges::sort(records, {}, &UserLeagueRecord::id);
	std::vector<std::int64_t> next;
	for (const PvpUser& entrant : entrants) next.push_back(entrant.userId);
	for (const LeaguePhase& phase : leaguePhases) {
		all.push_back(begin(phase, next));
		play(all.back(), now);
		all.back().over = now >= league.*phase.end;
		if (!all.back().over) return;
		next = qualified(all.back());
	}
	Stage placing{nullptr, {}, true};
	for (const std::int64_t userId : next) placing.teams.push_back(*all.back().find(userId));
	all.push_back(std::move(placing));
}

const LeagueSeason::Stage* LeagueSeason::find(const std::string& phase) const {
	const auto stage =
		std::ranges::find_if(all, [&](const Stage& one) { return one.phase && one.phase->name == phase; });
	return stage == all.end() ? nullptr : &*stage;
}

LeagueSeason::Stage LeagueSeason::begin(const LeaguePhase& phase, const std::vector<std::int64_t>& userIds) const {
	Stage stage{&phase, {}};
	for (const std::int64_t userId : userIds) {
		const PvpUser& entrant = *std::ranges::find(entrants, userId, &PvpUser::userId);
		UserLeagueView team;
		team.id = team.userId = userId;
		team.leagueId = league.id;
		team.phase = phase.name;
		team.matchIndex = 1;
		team.subGroup = std::int32_t(stage.teams.size() / phase.groupSize);
		team.totalFightCapacity = entrant.fightCapacity;
		team.teamName = entrant.teamName;
		team.icon = entrant.icon;
		team.iconBg = entrant.iconBg;
		stage.teams.push_back(std::move(team));
	}
	return stage;
}

// The matches are spread over the phase's hours. The player's own home matches can be played at any time in it.
std::vector<LeagueSeason::Fixture> LeagueSeason::fixturesOf(const Stage& stage) const {
	const DateTime begin = league.*stage.phase->begin, end = league.*stage.phase->end;
	std::vector<Fixture> fixtures;
	const auto add = [&](std::size_t home, std::size_t away, int leg, std::size_t round, std::size_t rounds) {
		const bool isOwn = stage.teams[home].userId == entrants.front().userId;
		fixtures.push_back(
			{home, away, leg, isOwn ? end : begin + (end - begin) * double(round + 1) / double(rounds + 1)});
	};
	const std::size_t size = stage.phase->groupSize;
	if (size == leagueTeams) {
		for (std::size_t round = 0; round < qualifierMatches; ++round)
			for (const auto& [home, away] : pairsOfRound(round, size)) add(home, away, 0, round, qualifierMatches);
		return fixtures;
	}
	const auto legs = std::size_t(stage.phase->legs);
	for (std::size_t first = 0; first < stage.teams.size(); first += size)
		for (std::size_t home = 0; home < size; ++home)
			for (std::size_t step = 1; step < size; ++step)
				for (std::size_t leg = 0; leg < legs; ++leg)
					add(first + home, first + (home + step) % size, int(leg), (step - 1) * legs + leg,
						(size - 1) * legs);
	return fixtures;
}

void LeagueSeason::play(Stage& stage, DateTime now) {
	const std::int64_t player = entrants.front().userId;
	const auto stageNumber = std::uint64_t(stage.phase - leaguePhases.data());
	const bool isQualifier = stage.phase->groupSize == leagueTeams;
	for (const Fixture& fixture : fixturesOf(stage)) {
		UserLeagueView &home = stage.teams[fixture.home], &away = stage.teams[fixture.away];
		const bool isPlayers = home.userId == player || away.userId == player;
		const UserLeagueRecord* known =
			isPlayers ? played(stage.phase->name, home.userId, away.userId, fixture.leg) : nullptr;
		if (!known && now < fixture.due) continue;

		Score score{};
		if (known) {
			score = {std::int32_t(known->challengeScore), std::int32_t(known->opponentScore)};
		} else {
			Random draws(((std::uint64_t(league.session) * leaguePhases.size() + stageNumber) * 1'000'003 +
							 std::uint64_t(home.userId)) *
					1'000'003 +
				std::uint64_t(away.userId) * 3 + std::uint64_t(fixture.leg));
			constexpr double unattended = 0.9; // share of its rating that a team keeps if a home match is missed
			const double part = home.userId == player ? unattended : 1;
			score = playOut(std::int64_t(part * double(home.totalFightCapacity)), away.totalFightCapacity, draws);
		}
		if (isPlayers && !known) {
			UserLeagueRecord record;
			record.leagueId = league.id;
			record.phase = stage.phase->name;
			record.challengeUserId = home.userId;
			record.opponentUserId = away.userId;
			record.challengeScore = score.home;
			record.opponentScore = score.away;
			newRecords.push_back(std::move(record));
		}
		count(home, away, score);
		++home.matchIndex;
		if (isQualifier) ++away.matchIndex;
	}
	const std::size_t size = stage.phase->groupSize;
	if (size == 2) return;
	for (auto group = stage.teams.begin(); group != stage.teams.end(); group += std::ptrdiff_t(size))
		std::stable_sort(group, group + std::ptrdiff_t(size),
			[](const UserLeagueView& one, const UserLeagueView& other) { return one.isAbove(other); });
}

const UserLeagueRecord* LeagueSeason::played(
	const std::string& phase, std::int64_t home, std::int64_t away, int leg) const {
	for (const UserLeagueRecord& record : records)
		if (record.phase == phase && record.challengeUserId == home && record.opponentUserId == away && leg-- == 0)
			return &record;
	return nullptr;
}

// Those who go on, in the order of the next phase; after the final, the places.
std::vector<std::int64_t> LeagueSeason::qualified(const Stage& stage) {
	std::vector<std::int64_t> next;
	const auto take = [&](std::size_t place) { next.push_back(stage.teams[place].userId); };
	const std::string phase = stage.phase->name;
	if (phase == League::PHASE_QUALIFIER) {
		constexpr std::size_t groups = 8; // each with one of the best, and all of the same strength
		for (std::size_t group = 0; group < groups; ++group)
			for (const std::size_t place : {group, 2 * groups - 1 - group, 2 * groups + group, 4 * groups - 1 - group})
				take(place);
	} else if (phase == League::PHASE_GROUP32) {
		// A group's winner meets the runner-up of its neighbour; teams of one group can only meet again in the final.
		const std::size_t size = stage.phase->groupSize, twoGroups = 2 * size;
		for (const std::size_t first : {std::size_t(0), size})
			for (std::size_t pair = 0; pair < stage.teams.size(); pair += twoGroups) {
				take(pair + first);
				take(pair + (size - first) + 1);
			}
	} else {
		std::vector<std::int64_t> losers;
		for (std::size_t pair = 0; pair < stage.teams.size(); pair += 2) {
			const bool firstWins = stage.teams[pair].isWinToUser(stage.teams[pair + 1]);
			take(firstWins ? pair : pair + 1);
			losers.push_back(stage.teams[firstWins ? pair + 1 : pair].userId);
			if (phase == League::PHASE_FINAL) next.push_back(losers.back());
		}
		if (phase == League::PHASE_SEMIFINAL) next.insert(next.end(), losers.begin(), losers.end()); // for third place
	}
	return next;
}

bool LeagueSeason::isOpen(const std::string& phase, std::int64_t opponent) const {
	const Stage* stage = find(phase);
	if (!stage) return false;
	const std::int64_t player = entrants.front().userId;
	if (phase == League::PHASE_QUALIFIER) {
		const PvpUser* next = nextQualifierOpponent();
		return next && next->userId == opponent;
	}
	const UserLeagueView *own = stage->find(player), *other = stage->find(opponent);
	return own && other && own != other && own->subGroup == other->subGroup &&
		!played(phase, player, opponent, stage->phase->legs - 1);
}

const PvpUser* LeagueSeason::nextQualifierOpponent() const {
	const std::int32_t next = all.front().find(entrants.front().userId)->matchIndex;
	return next > qualifierMatches ? nullptr : &entrants[std::size_t(next)];
}

double LeagueSeason::chance(const UserLeagueView& team, const UserLeagueView& other) const {
	constexpr int trials = 1000, legs = 3;
	Random draws(std::uint64_t(league.session) * 1'000'003 + std::uint64_t(std::min(team.userId, other.userId)));
	int wins = 0;
	for (int trial = 0; trial < trials; ++trial) {
		UserLeagueView one, two;
		one.totalFightCapacity = team.totalFightCapacity;
		two.totalFightCapacity = other.totalFightCapacity;
		for (int leg = 0; leg < legs; ++leg) {
			count(one, two, playOut(one.totalFightCapacity, two.totalFightCapacity, draws));
			count(two, one, playOut(two.totalFightCapacity, one.totalFightCapacity, draws));
		}
		if (one.isAbove(two)) ++wins;
	}
	return double(wins) / trials;
}

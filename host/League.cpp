#include "host/League.h"

#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/competition/LeaguePhaseRewardDao.h"
#include "game/data/competition/UserBetRecordDao.h"
#include "game/data/competition/UserLeagueRecordDao.h"
#include "game/data/rules/LeagueRewards.h"
#include "host/Mail.h"
#include "host/Managers.h"
#include "host/Seasons.h"

#include <algorithm>
#include <cmath>
#include <optional>

using engine::DateTime;
using Stage = LeagueSeason::Stage;

static constexpr const char *note = "league", *sender = "The league";

LeagueEntry LeagueEntry::of(const Player& player) {
	return player.record<LeagueEntry>(note);
}

void LeagueEntry::keep(Player& player) const {
	player.setRecord(note, *this);
}

namespace {

std::int64_t bestStrength(Player& player) {
	constexpr const char* fact = "bestStrength";
	const std::int64_t best = std::max<std::int64_t>(player.fact(fact), player.user.totalFightCapacity);
	player.setFact(fact, best);
	return best;
}
const Midnight rememberStrength([](Player& player) { bestStrength(player); });

// The player first, then the ten opponents of the qualifier from the weakest to the strongest, then all others. Most
// are a little weaker than the player, so that the cup is within reach.
std::vector<PvpUser> entrantsOf(const Player& player, const LeagueEntry& entry) {
	std::vector<PvpUser> entrants{asOthersSee(player)}, free = Managers().all();
	entrants.front().fightCapacity = entry.strength;
	for (PvpUser& manager : free) manager.fightCapacity = Managers::usualStrength(Managers::numberOf(manager));
	const auto invite = [&](std::int64_t strength) { // whoever comes closest to `strength`
		const auto closest = std::ranges::min_element(
			free, {}, [&](const PvpUser& manager) { return std::abs(manager.fightCapacity - strength); });
		entrants.push_back(*closest);
		free.erase(closest);
	};
	constexpr double first = 0.65, step = 0.05, usual = 0.85; // of the player's strength
	const double weekly = 0.01 * (entry.session % 5);         // not the same teams each time
	for (int match = 0; match < LeagueSeason::qualifierMatches; ++match) {
		const auto strength = std::int64_t((first + step * match + weekly) * double(entry.strength));
		invite(strength);
		// Nobody is as weak as a newly founded team, so its opponents go easy on it.
		entrants.back().fightCapacity = std::min(entrants.back().fightCapacity, strength);
	}
	std::ranges::sort(entrants.begin() + 1, entrants.end(), {}, &PvpUser::fightCapacity);
	while (entrants.size() < leagueTeams) invite(std::int64_t(usual * double(entry.strength)));
	return entrants;
}

LeagueSeason seasonAt(const Player& player, const League& league, const LeagueEntry& entry, DateTime moment) {
	return {league, entrantsOf(player, entry), DaoManager::userLeagueRecordDao->rows(), moment};
}

// The team that wins the bets on that group, once it is known; null until then.
const UserLeagueView* winnerOf(const std::vector<UserLeagueView>& group, bool phaseIsOver) {
	constexpr std::size_t pair = 2;
	if (group.size() != pair) return phaseIsOver && !group.empty() ? &group.front() : nullptr;
	if (!group[0].isGroupOver(group[1])) return nullptr;
	return &group[group[0].isWinToUser(group[1]) ? 0 : 1];
}

// A won bet pays more than its stake, however certain it was.
float oddsOf(double chance) {
	constexpr double paidOut = 0.95, least = 1.01, most = 3;
	return float(std::floor(std::clamp(paidOut / std::max(chance, 0.01), least, most) * 100) / 100);
}

// How many have bet on the team. The other managers prefer the better one.
std::int32_t betsOn(const UserLeagueView& team, double chance) {
	constexpr std::int64_t fewest = 150, most = 400;
	engine::Random crowd(std::uint64_t(team.userId) * 7 + team.phase.size());
	const auto others = engine::roundNearest(double(crowd.integer(fewest, most)) * chance);
	const auto own = DaoManager::userBetRecordDao->getByLeaguePhaseSubGroup(team.leagueId, team.phase, team.subGroup);
	return others + (own && own->targetUserId == team.userId ? 1 : 0);
}

void payBets(Player& player, const LeagueSeason& season) {
	for (const UserBetRecord& bet : DaoManager::userBetRecordDao->rows()) {
		const Stage* stage = season.find(bet.phase);
		if (!stage) continue;
		const std::vector<UserLeagueView> group = stage->group(bet.subGroup);
		const UserLeagueView* winner = winnerOf(group, stage->over);
		if (!winner || !player.firstTime("league bet " + std::to_string(bet.id))) continue;
		if (winner->userId != bet.targetUserId) continue;
		const auto teams = withOdds(player, season, group);
		const auto paid = std::ranges::find(teams, winner->userId, &UserLeagueWithOddsView::userId);
		const std::int64_t coins = betWinnings(paid->odds, bet.betAmount);
		player.user.gameCoin += coins;
		sendMail(player,
			{sender, "A nose for winners",
				"Your bet on " + winner->teamName + " has won. We have paid you " + std::to_string(coins) + " coins."});
	}
}

// The player's place, once nothing can change it, counted like the rewards: the champion has 0. None if the player
// hasn't played a match.
std::optional<std::size_t> placeOf(const Player& player, const LeagueSeason& season, const LeagueEntry& entry) {
	if (!entry.hasPlayed) return {};
	constexpr std::size_t placesByPhase[] = {6, 5, 4, 3}; // for those who got no further
	const auto& stages = season.stages();
	if (!season.present().phase) {
		const auto& placing = season.present().teams;
		const auto own = std::ranges::find(placing, player.id, &UserLeagueView::userId);
		if (own != placing.end()) return std::min<std::size_t>(std::size_t(own - placing.begin()), 2);
	}
	for (std::size_t stage = 1; stage < stages.size() && stage <= std::size(placesByPhase); ++stage)
		if (!stages[stage].find(player.id)) return placesByPhase[stage - 1];
	return {};
}

void payReward(Player& player, const League& league, std::int32_t session, std::size_t place) {
	const auto rewards = leagueRewards(DaoManager::leaguePhaseRewardDao->getRecordsByLeagueId(league.id));
	if (place >= rewards.size() || !player.firstTime("league reward " + std::to_string(session))) return;
	sendMail(player,
		{sender, league.name,
			place == 0 ? "You are the champion! The whole town is on its feet. This is yours."
					   : "Your season is over. Thank you for some fine matches: this is your share.",
			rewards[place]});
}

// A season that the clock has left by going back to an earlier one. Its reward is paid once its end has come.
struct LeftSeason {
	std::int32_t session = 0;
	std::int64_t place = 0;
	DateTime end;
	FIELDS(LeftSeason, session, place, end)
};

const LeagueOver payTheRest([](Player& player) {
	const std::vector<League> leagues = DaoManager::leagueDao->rows();
	if (leagues.empty()) return;
	const League& league = leagues.front();
	const LeagueEntry entry = LeagueEntry::of(player);
	LeftSeason left = player.record<LeftSeason>("leftLeague");
	if (entry.session == league.session) {
		const LeagueSeason season = seasonAt(player, league, entry, league.finalEndTimeFormate);
		payBets(player, season);
		if (const auto place = placeOf(player, season, entry))
			left = {entry.session, std::int64_t(*place), league.finalEndTimeFormate};
		LeagueEntry().keep(player);
	}
	if (left.end && left.end <= DateTime::now()) {
		payReward(player, league, left.session, std::size_t(left.place));
		left = {};
	}
	player.setRecord("leftLeague", left);
});

} // namespace

League presentLeague() {
	const std::vector<League> leagues = DaoManager::leagueDao->rows();
	demand(!leagues.empty(), "There is no league at present.");
	return leagues.front();
}

std::vector<UserLeagueWithOddsView> withOdds(
	const Player& player, const LeagueSeason& season, const std::vector<UserLeagueView>& group) {
	std::vector<UserLeagueWithOddsView> teams;
	const bool isPair = group.size() == 2;
	const double first = isPair ? season.chance(group[0], group[1]) : 0;
	for (const UserLeagueView& team : group) {
		const double chance = !isPair ? 1.0 / double(group.size()) : teams.empty() ? first : 1 - first;
		UserLeagueWithOddsView view;
		static_cast<UserLeagueView&>(view) = team;
		view.odds = isPair ? oddsOf(chance) : player.gameData().leagueGroup32Odds;
		view.betCount = betsOn(team, chance);
		teams.push_back(std::move(view));
	}
	return teams;
}

LeagueSeason presentSeason(Player& player) {
	const League league = presentLeague();
	LeagueEntry entry = LeagueEntry::of(player);
	if (entry.session != league.session) {
		entry = {};
		entry.session = league.session;
		entry.strength = bestStrength(player);
		entry.keep(player);
	}
	LeagueSeason season = seasonAt(player, league, entry, DateTime::now());
	for (UserLeagueRecord record : season.settled()) {
		record.id = player.newId();
		player.add(record);
	}
	payBets(player, season);
	if (const auto place = placeOf(player, season, entry)) payReward(player, league, entry.session, *place);
	return season;
}

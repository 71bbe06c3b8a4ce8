// The arena: each week five rounds in a group, then everybody against everybody for points and a place.

#include "game/net/responses/Arena.h"
#include "game/data/competition/PvpRewardDao.h"
#include "game/data/competition/UserArenaRecordDao.h"
#include "game/data/rules/ArenaPoints.h"
#include "game/data/shop/BuyTimesCost.h"
#include "host/Attacks.h"
#include "host/Calendar.h"
#include "host/Ladder.h"
#include "host/Mail.h"
#include "host/Managers.h"
#include "host/Matches.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Team.h"
#include "host/progress/Deed.h"

#include "engine/core/Random.h"
#include "engine/core/Text.h"

#include <algorithm>
#include <array>

namespace {

using engine::DateTime;

const std::string recordField = "userArenaRecordId";
const std::string mode = "arena";
constexpr std::int64_t daysOfSeason = 7;
constexpr std::size_t groupSize = 4, meleeSize = 9, topPlaces = 10, lastPlaces = 50;

// What a match can bring and cost is fixed when it begins, as the player was promised.
struct Stake {
	std::int64_t match = 0;
	std::int64_t season = 0;
	bool group = false;
	std::int64_t win = 0, loss = 0; // points
	FIELDS(Stake, match, season, group, win, loss)
};

struct Arena {
	UserArena player;
	ArenaReward last; // how the last season ended for the player; id 0 if they weren't in it
	std::int64_t season = 0;
	Stake stake;
	FIELDS(Arena, player, last, season, stake)

	static Arena of(const Player& player) { return player.record<Arena>(mode); }
	void keep(Player& owner) const { owner.setRecord(mode, *this); }
};

std::int64_t dayOfSeason() {
	return today() % daysOfSeason + 1;
}

// The better the manager, the more points each day.
std::int64_t pointsOf(std::int32_t manager, std::int64_t day) {
	constexpr std::int64_t mostADay = 140;
	return mostADay * day * manager / (Managers::count - 1);
}

// The player stands above managers with as many points.
std::int64_t placeWith(std::int64_t points, std::int64_t day) {
	std::int64_t place = 1;
	for (std::int32_t manager = 0; manager < Managers::count; ++manager) place += pointsOf(manager, day) > points;
	return place;
}

PvpUserWithArena rival(const PvpUser& manager, std::int64_t day, std::int64_t playersPoints) {
	PvpUserWithArena rival;
	describe(manager, rival);
	rival.integral = pointsOf(Managers::numberOf(manager), day);
	rival.arenaRanking = Managers::placeOf(manager) + (playersPoints >= rival.integral ? 1 : 0);
	rival.arenaWinCount = rival.integral / ArenaPoints::WIN_DOWN;
	rival.arenaLostCount = 5 * day - std::min(rival.arenaWinCount, 5 * day);
	return rival;
}

std::vector<PvpUserWithArena> ranking(
	Player& player, const UserArena& standing, std::int64_t day, std::size_t places, bool withPlayer) {
	std::vector<PvpUserWithArena> all;
	const Managers managers;
	for (const PvpUser& manager : managers.all()) all.push_back(rival(manager, day, standing.integral));
	if (withPlayer) {
		PvpUserWithArena& self = all.emplace_back();
		describe(asOthersSee(player), self);
		self.grade = standingOf(player).getGrade();
		self.integral = standing.integral;
		self.arenaRanking = placeWith(standing.integral, day);
		self.arenaWinCount = standing.winCount;
		self.arenaLostCount = standing.lostCount;
	}
	std::ranges::sort(all, {}, &PvpUserWithArena::arenaRanking);
	all.resize(places);
	return all;
}

// A new season

// The reward that is still due for the player's place in the last one.
std::int64_t rewardDue(const Arena& arena) {
	if (arena.last.id == 0 || arena.last.receiveReward) return 0;
	const std::int64_t place = arena.last.arenaRanking;
	const auto band = DaoManager::pvpRewardDao->getRecordByRankAndType(place, place, PvpReward::ARENA_TYPE);
	return band ? band->rewardId : 0;
}

// Makes room for another season: a reward that wasn't collected comes by mail.
void clearLast(Player& player, Arena& arena) {
	if (const std::int64_t reward = rewardDue(arena))
		sendMail(player,
			{"The arena", "Your reward", "You forgot it here after the season. It is yours all the same.", reward});
	arena.last = {};
}

void beginSeason(Player& player) {
	Arena arena = Arena::of(player);
	clearLast(player, arena);
	if (!arena.player.isInGroupMatch()) {
		arena.last.id = player.newId();
		arena.last.userId = player.id;
		arena.last.index = arena.season;
		arena.last.integral = arena.player.integral;
		arena.last.arenaRanking = placeWith(arena.player.integral, daysOfSeason);
		arena.last.createTime = DateTime::now().toText();
	}
	const std::int64_t present = weekOf(DateTime::now());
	if (arena.season < present - 1) clearLast(player, arena); // the player was away for longer
	arena.season = present;
	arena.player = {};
	arena.player.id = arena.player.userId = player.id;
	arena.player.createTime = DateTime::now().toText();
	arena.keep(player);
}
const NewWeek newSeason(beginSeason);

void renewChallenges(Player& player) {
	Arena arena = Arena::of(player);
	arena.player.challengeTimes = arena.player.challengeBuyTimes = 0;
	arena.player.groupMatchIds = "";
	arena.keep(player);
}
const Midnight newChallenges(renewChallenges);

// The group

// In their order; true for those that are won.
std::array<bool*, 5> roundsOf(UserArena& standing) {
	return {&standing.groupOnePass, &standing.groupTwoPass, &standing.groupThreePass, &standing.groupFourPass,
		&standing.groupFivePass};
}

// The first round is easy, each later one a little less so.
void drawGroup(const Player& player, UserArena& standing) {
	constexpr double first = 0.7, step = 0.05; // of the player's strength
	constexpr std::size_t choice = 12;
	const auto won = std::ranges::count_if(roundsOf(standing), [](const bool* round) { return *round; });
	std::vector<PvpUser> known = Managers().nearStrength(
		std::int64_t((first + step * double(won)) * double(player.user.totalFightCapacity)), choice);
	// Paying for new rivals brings none of the old ones back.
	const std::vector<std::string> former = engine::split(standing.groupMatchIds, ",");
	std::erase_if(known, [&](const PvpUser& manager) {
		return std::ranges::find(former, std::to_string(manager.userId)) != former.end();
	});
	std::vector<std::string> ids;
	while (ids.size() < groupSize) {
		const auto drawn = known.begin() + std::ptrdiff_t(engine::Random::current().index(known.size()));
		ids.push_back(std::to_string(drawn->userId));
		known.erase(drawn);
	}
	standing.groupMatchIds = engine::join(ids, ",");
	standing.groupRefreshTime = DateTime::now().toText();
}

// The outcome of a match

// The rounds are won one after the other; after each there are new opponents.
std::string winRound(const Player& player, UserArena& standing) {
	const auto rounds = roundsOf(standing);
	const auto next = std::ranges::find(rounds, false, [](const bool* passed) { return *passed; });
	if (next != rounds.end()) **next = true;
	if (!standing.isInGroupMatch()) return "Your group is won. Now the melee begins!";
	drawGroup(player, standing);
	return "Round " + std::to_string(next - rounds.begin() + 1) + " of 5 is won!";
}

ArenaMatchFinishResponseData settle(Player& player, const StartedMatch& match, const MatchReport& report) {
	const bool won = report.won();
	Arena arena = Arena::of(player);
	UserArena& standing = arena.player;
	ArenaMatchFinishResponseData end;
	report.fill(end);
	end.groupMatch = arena.stake.group;
	UserArenaRecord& record = end.userArenaRecord;
	record = recordOf<UserArenaRecord>(player, match, report, UserArenaRecord::TYPE_CHALLENGE);
	record.challengeBeforeIntegral = standing.integral;
	record.challengeBeforeRank = placeWith(standing.integral, dayOfSeason());
	end.tooLate = arena.stake.season != arena.season;
	if (!end.tooLate) {
		++(won ? standing.winCount : standing.lostCount);
		if (!arena.stake.group)
			standing.integral =
				std::max<std::int64_t>(0, standing.integral + (won ? arena.stake.win : arena.stake.loss));
		else if (won)
			end.groupWinMessage = winRound(player, standing);
	}
	arena.keep(player);
	record.challengeAfterIntegral = standing.integral;
	record.challengeAfterRank = placeWith(standing.integral, dayOfSeason());
	if (won) {
		did(player, Deed::ArenaMatchWon);
		provoke(player, mode, match.opponent);
	}
	if (!report.abandoned()) did(player, Deed::GoalScored, report.goals);
	endRevenge<UserArenaRecord>(player, won);
	return end;
}

const DecidingMatches matches({.recordField = recordField,
	.name = "arena match",
	.settle = DecidingMatches::settled<settle>,
	.counts =
		[](Player& player, const StartedMatch& match) {
			const Arena arena = Arena::of(player);
			return arena.stake.match == match.id && arena.stake.season == arena.season;
		},
	.payBack =
		[](Player& player) {
			player.user.pvpPower += player.gameData().arenaPvpPower;
			Arena arena = Arena::of(player);
			--arena.player.challengeTimes; // one more than usual, if a new day has begun
			arena.keep(player);
		}});

// Who can be played

// In the group nobody is out of reach, and nobody too easy.
PvpUser groupTeam(const Player& player, std::int64_t userId) {
	PvpUser team = someone(player, userId);
	const double own = double(player.user.totalFightCapacity);
	team.fightCapacity = std::clamp(team.fightCapacity, std::int64_t(0.6 * own), std::int64_t(0.95 * own));
	return team;
}

std::vector<PvpUser> opponents(Player& player, const UserArena& standing) {
	const bool isGroup = standing.isInGroupMatch();
	std::vector<PvpUser> offered;
	if (!isGroup) offered = Managers().nearPlace(placeWith(standing.integral, dayOfSeason()), meleeSize);
	for (const std::string& id : engine::split(isGroup ? standing.groupMatchIds : "", ","))
		if (!id.empty()) offered.push_back(groupTeam(player, std::stoll(id)));
	const auto first = matches.waiting(player); // whoever has to be played again stays on offer
	if (first && std::ranges::find(offered, first->opponent, &PvpUser::userId) == offered.end()) {
		if (offered.empty()) offered.emplace_back(); // on a new day the group is still to be drawn
		offered.front() = isGroup ? groupTeam(player, first->opponent) : someone(player, first->opponent);
	}
	return offered;
}

std::vector<PvpUserWithArena> shownOpponents(Player& player, const UserArena& standing) {
	std::vector<PvpUserWithArena> shown;
	for (const PvpUser& opponent : opponents(player, standing))
		shown.push_back(rival(opponent, dayOfSeason(), standing.integral));
	return shown;
}

UserArenaWithRank withRank(const UserArena& standing) {
	UserArenaWithRank ranked;
	static_cast<UserArena&>(ranked) = standing;
	ranked.ranking = placeWith(standing.integral, dayOfSeason());
	return ranked;
}

// Attacks cost no points, but there is something to take revenge for.
void beAttacked(Player& player, const Arena& arena) {
	if (arena.player.isInGroupMatch()) return;
	for (const Attack& attack : newAttacks(player, mode, opponents(player, arena.player))) {
		auto record = recordOf<UserArenaRecord>(player, attack, UserArenaRecord::TYPE_CHALLENGE);
		const PvpUserWithArena attacker = rival(attack.attacker, dayOfSeason(), arena.player.integral);
		record.challengeBeforeIntegral = record.challengeAfterIntegral = attacker.integral;
		record.opponentBeforeIntegral = record.opponentAfterIntegral = arena.player.integral;
		record.challengeBeforeRank = record.challengeAfterRank = attacker.arenaRanking;
		player.add(record);
	}
}

ArenaHomeResponse arenaHome(Player& player, const Form& form) {
	Arena arena = Arena::of(player);
	if (arena.player.isInGroupMatch() && arena.player.groupMatchIds.empty()) drawGroup(player, arena.player);
	arena.keep(player);
	beAttacked(player, arena);
	tellRecords<UserArenaRecord>(player, form.number("maxAttackUserArenaRecordId", 0));
	ArenaHomeResponse response;
	ArenaHomeResponseData& home = response.data;
	home.arenaRemainSeconds = (daysOfSeason - dayOfSeason()) * 86'400 + secondsLeftToday();
	home.refreshGroupSeconds = secondsLeftToday();
	home.userArenaWithRanking = withRank(arena.player);
	home.userRank = standingOf(player);
	if (arena.last.id != 0) home.arenaReward = arena.last;
	home.topRanking = ranking(player, arena.player, dayOfSeason(), topPlaces, !arena.player.isInGroupMatch());
	home.opponentUserWithArenas = shownOpponents(player, arena.player);
	home.changeResult = player.change();
	return response;
}
ROUTE("/arena/arenaHome.html", arenaHome)

ChangeArenaGroupResponse changeMatchGroup(Player& player, const Form& /*form*/) {
	Arena arena = Arena::of(player);
	demand(arena.player.isInGroupMatch(), "You have left your group behind.");
	matches.demandNoneBefore(player); // its opponent would stay on offer
	const VipConfig vip = player.vip();
	demand(vip.pvpArenaTimes + std::max(vip.pvpArenaBuyTimes, arena.player.challengeBuyTimes) >
			arena.player.challengeTimes,
		"You have no match left today."); // tomorrow's group is another one anyway
	// A new day brings a free one, and the page may not know that yet.
	if (!arena.player.groupMatchIds.empty()) player.payCoins(player.gameData().arenaRefreshGroupGold);
	drawGroup(player, arena.player);
	arena.keep(player);
	ChangeArenaGroupResponse response;
	response.data.opponentUserWithArenas = shownOpponents(player, arena.player);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/arena/changeMatchGroup.html", changeMatchGroup)

ArenaBuyChanceResponse buyArenaChance(Player& player, const Form& form) {
	Arena arena = Arena::of(player);
	player.buyMore(
		BuyTimesCost::ARENA_TYPE, arena.player.challengeBuyTimes, form.number("times"), player.vip().pvpArenaBuyTimes);
	arena.keep(player);
	ArenaBuyChanceResponse response;
	response.data.userArenaWithRanking = withRank(arena.player);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/arena/buyArenaChance.html", buyArenaChance)

// The matches

template <class Response>
Response begin(Player& player, const PvpUser& opponent) {
	Arena arena = Arena::of(player);
	UserArena& standing = arena.player;
	demand(player.user.level >= player.gameData().arenaActiveLevel, "Your team has to gain some levels first.",
		VHResponse::CODE_FAILED_LEVEL_LIMIT);
	demand(player.vip().pvpArenaTimes + standing.challengeBuyTimes > standing.challengeTimes,
		"You have no match left today.");
	player.payPvpPower(player.gameData().arenaPvpPower);
	++standing.challengeTimes;

	const std::int64_t place = placeWith(standing.integral, dayOfSeason());
	const PvpUserWithArena rank = rival(opponent, dayOfSeason(), standing.integral);
	Response response;
	response.data.userArenaRecordId = matches.begin(player, opponent.userId).id;
	arena.stake = {response.data.userArenaRecordId, arena.season, standing.isInGroupMatch(),
		ArenaPoints::ofWin(place, rank.arenaRanking), ArenaPoints::ofLoss(place, rank.arenaRanking, standing.integral)};
	arena.keep(player);
	if constexpr (requires { response.data.opponentUserWithArena; }) response.data.opponentUserWithArena = rank;
	teamOf(opponent).fill(response.data);
	response.data.changeResult = player.change();
	return response;
}

ArenaStartResponse startArenaMatch(Player& player, const Form& form) {
	if (!matches.waiting(player)) endRevenge<UserArenaRecord>(player, false);
	const std::vector<PvpUser> offered = opponents(player, Arena::of(player).player);
	matches.demandNoneBefore(player, form.number("opponentUserId"));
	const auto chosen = std::ranges::find(offered, form.number("opponentUserId"), &PvpUser::userId);
	demand(chosen != offered.end(), "This team doesn't play against you any more.");
	return begin<ArenaStartResponse>(player, *chosen);
}
ROUTE("/arena/startArenaMatch.html", startArenaMatch)

ArenaRevengeResponse revenge(Player& player, const Form& form) {
	matches.demandNoneBefore(player);
	endRevenge<UserArenaRecord>(player, false);
	const auto record = beginRevenge<UserArenaRecord>(player, form.number("revengeArenaRecordId"));
	return begin<ArenaRevengeResponse>(player, someone(player, record.challengeUserId));
}
ROUTE("/arena/revenge.html", revenge)

ArenaMatchFinishResponse arenaMatchFinish(Player& player, const Form& form) {
	return finishMatch<ArenaMatchFinishResponse>(
		player, form, {recordField, "challengeScore", "opponentScore", "finishType"}, settle);
}
ROUTE("/arena/arenaMatchFinish.html", arenaMatchFinish)

VHResponse updateNewRecord(Player& /*player*/, const Form& form) {
	DaoManager::userArenaRecordDao->updateNewRecordsById(form.number(recordField));
	return {};
}
ROUTE("/arena/updateNewRecord.html", updateNewRecord)

// The last season

VhDataChangeResponse receiveArenaReward(Player& player, const Form& /*form*/) {
	Arena arena = Arena::of(player);
	demand(arena.last.id != 0, "You weren't in the last melee.");
	demand(!arena.last.receiveReward, "You have had that already.");
	const std::int64_t reward = rewardDue(arena);
	demand(reward != 0, "There is no reward for this place.");
	grant(player, reward);
	arena.last.receiveReward = true;
	arena.last.receiveTime = DateTime::now().toText();
	arena.keep(player);
	return changed(player);
}
ROUTE("/arena/receiveArenaReward.html", receiveArenaReward)

ArenaLastRankResponse lastRank(Player& player, const Form& /*form*/) {
	const Arena arena = Arena::of(player);
	UserArena standing;
	standing.integral = arena.last.integral;
	ArenaLastRankResponse response;
	response.data.pvpUserWithArenaList = ranking(player, standing, daysOfSeason, lastPlaces, arena.last.id != 0);
	return response;
}
ROUTE("/arena/lastRank.html", lastRank)

} // namespace

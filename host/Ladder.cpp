#include "host/Ladder.h"

#include "host/Managers.h"
#include "host/Team.h"

#include <algorithm>

namespace {

constexpr const char* note = "ranking";
constexpr std::int64_t pointsOfWin = 20, pointsOfDefeat = 10;

bool hasPlayed(const UserRank& standing) {
	return standing.winCount + standing.lostCount > 0;
}

// Only the top grade has points; the managers in it are spaced evenly.
std::int64_t pointsOf(const PvpUser& manager) {
	constexpr std::int64_t apart = 30, atTop = Managers::count / UserRank::MAX_GRADE;
	const std::int64_t above = Managers::numberOf(manager) - (Managers::count - atTop) + 1;
	return std::max<std::int64_t>(0, above * apart);
}

// Among managers of the same grade the player stands first, having got there last.
bool isAbove(const UserRank& standing, const PvpUser& manager) {
	if (standing.grade != manager.grade) return standing.grade > manager.grade;
	return standing.grade < UserRank::MAX_GRADE || standing.rankScore > pointsOf(manager);
}

std::int32_t placeOfPlayer(const UserRank& standing, const std::vector<PvpUser>& managers) {
	return 1 + std::int32_t(std::ranges::count_if(managers, [&](const PvpUser& manager) {
		return !isAbove(standing, manager);
	}));
}

void forgetSeries(UserRank& standing) {
	standing.firstRise = standing.secondRise = standing.thirdRise = UserRank::RISE_NORMAL_SCORE;
}

void countPromotionMatch(UserRank& standing, bool won) {
	std::int32_t* const matches[] = {&standing.firstRise, &standing.secondRise, &standing.thirdRise};
	for (std::int32_t* match : matches)
		if (*match == UserRank::RISE_NORMAL_SCORE) {
			*match = won ? UserRank::RISE_WIN_SCORE : UserRank::RISE_LOSE_SCORE;
			break;
		}
	constexpr int decisive = 2;
	const auto ended = [&](std::int32_t result) {
		return std::ranges::count_if(matches, [&](const std::int32_t* match) { return *match == result; }) >= decisive;
	};
	if (ended(UserRank::RISE_WIN_SCORE))
		++standing.grade;
	else if (ended(UserRank::RISE_LOSE_SCORE))
		--standing.grade;
	else
		return;
	forgetSeries(standing);
}

void countTopMatch(UserRank& standing, bool won) {
	if (won)
		standing.rankScore += pointsOfWin;
	else if (standing.rankScore > 0)
		standing.rankScore = std::max<std::int64_t>(0, standing.rankScore - pointsOfDefeat);
	else
		--standing.grade;
}

} // namespace

UserRank standingOf(const Player& player) {
	UserRank first;
	first.id = first.userId = player.id;
	first.grade = 1;
	return player.record(note, first);
}

void keepStanding(Player& player, const UserRank& standing) {
	player.setRecord(note, standing);
}

void countMatch(UserRank& standing, bool won) {
	++(won ? standing.winCount : standing.lostCount);
	if (standing.isMaxSection())
		countTopMatch(standing, won);
	else if (standing.isTopLevelOfSection())
		countPromotionMatch(standing, won);
	else if (won)
		++standing.grade;
	else if (UserRank::getSectionLevel(standing.grade) > 1)
		--standing.grade;
	standing.todayRankKing = standing.isMaxSection() &&
		placeOfPlayer(standing, Managers().ofGrades(UserRank::MAX_GRADE, UserRank::MAX_GRADE)) == 1;
}

std::int32_t placeOnLadder(const Player& player, const PvpUser& who) {
	const UserRank standing = standingOf(player);
	if (Managers::isOne(who.userId))
		return Managers::placeOf(who) + (hasPlayed(standing) && isAbove(standing, who) ? 1 : 0);
	return hasPlayed(standing) ? placeOfPlayer(standing, Managers().all()) : 0;
}

PvpUserWithRank onLadder(const Player& player, const PvpUser& who) {
	PvpUserWithRank view;
	PvpUser shown = who;
	if (Managers::isOne(who.userId)) {
		view.rankScore = pointsOf(who);
		view.todayRankKing = placeOnLadder(player, who) == 1;
	} else {
		const UserRank standing = standingOf(player);
		static_cast<UserRank&>(view) = standing;
		shown.grade = standing.grade;
		shown.winCount = standing.winCount;
		shown.lostCount = standing.lostCount;
	}
	describe(shown, view);
	return view;
}

std::vector<PvpUserWithRank> topOfLadder(const Player& player, std::int32_t places) {
	const Managers managers;
	std::vector<PvpUserWithRank> top;
	for (auto manager = managers.all().rbegin(); std::ssize(top) < places; ++manager)
		top.push_back(onLadder(player, *manager));
	const PvpUser self = asOthersSee(player);
	const std::int32_t own = placeOnLadder(player, self);
	if (own > 0 && own <= places) {
		top.insert(top.begin() + own - 1, onLadder(player, self));
		top.pop_back();
	}
	return top;
}

PvpUserFootballerWithRankResponseData teamOnLadder(const Player& player, const PvpUser& who) {
	PvpUserFootballerWithRankResponseData team;
	team.rankIndex = placeOnLadder(player, who);
	team.pvpUserWithRank = onLadder(player, who);
	teamOf(who).fill(team);
	return team;
}

static void endRankingDay(Player& player) {
	UserRank standing = standingOf(player);
	if (!hasPlayed(standing)) return;
	standing.lastdayGrade = standing.grade;
	standing.lastdayRankKing = standing.todayRankKing;
	standing.lastdayRankScore = standing.rankScore;
	standing.rewardReceive = false;
	standing.refreshTime = engine::DateTime::now().toText();
	keepStanding(player, standing);
}
static const Midnight endRankingDayAtMidnight(endRankingDay);

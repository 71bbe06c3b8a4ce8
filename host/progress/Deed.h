#pragma once

#include "host/Player.h"

#include <cstdint>

// What a player does that daily tasks, achievements, events, sponsors or activities ask for. The tables name a deed by
// its number.
enum class Deed : std::int32_t {
	FanMeeting = 3,
	FanParty = 4,
	FanFestival = 5,
	EndlessMatchWon = 7,
	CampaignMatchWon = 8,
	EliteMatchWon = 9,
	ExperienceMatchWon = 10,
	CoinMatchWon = 11,
	RankingMatchWon = 12,
	ArenaMatchWon = 13,
	SmallAuction = 14,
	MiddleAuction = 15,
	GreatAuction = 16,
	BlueFootballerTraded = 17,
	RedFootballerTraded = 18,
	PurpleFootballerTraded = 19,
	OrangeFootballerTraded = 20,
	FriendPraised = 21,
	AgilityTrained = 22,
	StrengthTrained = 23,
	TechniqueTrained = 24,
	DefenseTrained = 25,
	SavingTrained = 26,
	StaminaTrained = 27,
	FootballerRecruited = 31,
	FootballerLevelGained = 32,
	SkillImproved = 33,
	EquipmentImproved = 34,
	GoalScored = 36,
	FootballerAwakened = 38,
	StoneMerged = 44,
	DaySignedIn = 45,
	CoinOrExperienceMatchPlayed = 46,

	// These follow from others: no route has to report them.
	AnyCampaignMatchWon = 29,
	AnyEliteMatchWon = 30,
	AnyTraining = 47,
	AnyFanEvent = 50,

	// Only activities ask for these.
	CashBought = 101,
	CashSpent = 102,
};

// What a player reaches rather than repeats.
enum class Mark : std::int32_t {
	TeamLevel = 28,
	RankingPlace = 35, // the smaller, the better
	FootballersOwned = 37,
	EndlessFloor = 39,
	FanLevel = 40,
	BusinessLevel = 41,
	Friends = 48,
	RankingGrade = 104, // only activities ask for it
};

// A route reports what has happened, and whatever asks for it counts it. `object` is what it was done with, for tasks
// that name one: the tollgate of a match.
//
//	did(player, Deed::EliteMatchWon, 1, tollgate.id);
void did(Player& player, Deed deed, std::int64_t times = 1, std::int64_t object = 0);
void hasReached(Player& player, Mark mark, std::int64_t value);

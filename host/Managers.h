#pragma once

#include "game/net/responses/PvpUser.h"
#include "host/Player.h"

#include <cstdint>
#include <vector>

// The other managers, as they are today: opponents, friends, voices in the chat. Nobody plays them, and nothing about
// them is stored. Who they are follows from their number, and how strong they are from the date as well, so that they
// stay the same all day.
class Managers {
public:
	static constexpr std::int32_t count = 600;

	Managers();

	// The weakest first: a manager's number is the index here.
	const std::vector<PvpUser>& all() const { return managers; }
	const PvpUser* find(std::int64_t userId) const; // null for anybody else
	static bool isOne(std::int64_t userId);
	static std::int32_t numberOf(const PvpUser& manager);
	static std::int32_t placeOf(const PvpUser& who);        // 1 for the best, 0 for anybody who isn't a manager
	static std::int64_t usualStrength(std::int32_t number); // each day's varies a little from it
	static std::int32_t vipLevelOf(const PvpUser& manager);

	// The `wanted` closest ones, also from the weakest to the strongest.
	std::vector<PvpUser> nearStrength(std::int64_t strength, std::size_t wanted) const;
	std::vector<PvpUser> nearPlace(std::int64_t place, std::size_t wanted) const;
	std::vector<PvpUser> ofGrades(std::int32_t lowest, std::int32_t highest) const;

private:
	std::vector<PvpUser> managers;
};

// The player as other managers see them. What they have reached in a mode is up to that mode.
PvpUser asOthersSee(const Player& player);
// Anybody whom the player can meet, themselves included; refuses an id that nobody has.
PvpUser someone(const Player& player, std::int64_t userId);

// Writes who somebody is into one of the records that lists show.
template <class View>
void describe(const PvpUser& who, View& view) {
	if constexpr (requires { view.friendId; })
		view.friendId = who.userId;
	else
		view.userId = who.userId;
	view.teamName = who.teamName;
	view.icon = who.icon;
	view.iconBg = who.iconBg;
	if constexpr (requires { view.level; }) view.level = who.level;
	if constexpr (requires { view.vipLevel; }) view.vipLevel = Managers::vipLevelOf(who);
	if constexpr (requires { view.totalFightCapacity; }) view.totalFightCapacity = who.fightCapacity;
	if constexpr (requires { view.formationId; }) view.formationId = who.formationId;
	if constexpr (requires { view.grade; }) view.grade = who.grade;
	if constexpr (requires {
					  view.winCount;
					  view.rankScore;
				  }) {
		view.winCount = who.winCount;
		view.lostCount = who.lostCount;
	}
	if constexpr (requires { view.rankWinCount; }) {
		view.rankWinCount = who.winCount;
		view.rankLostCount = who.lostCount;
	}
}

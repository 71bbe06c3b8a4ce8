#include "game/net/responses/PvpUser.h"

#include "engine/core/Numbers.h"

FIELDS_OF(PvpUser, userId, level, fightCapacity, teamName, icon, iconBg, winCount, lostCount, formationId, grade,
	maxEndlessIndex)

PvpUser::PvpUser(const PvpUserWithArena& arena)
	: userId(arena.userId), level(arena.level), fightCapacity(arena.totalFightCapacity), teamName(arena.teamName),
	  icon(arena.icon), iconBg(arena.iconBg), winCount(arena.rankWinCount), lostCount(arena.rankLostCount),
	  formationId(arena.formationId), grade(arena.grade) {}

std::string PvpUser::getWinRate() const {
	const double total = static_cast<double>(winCount) + static_cast<double>(lostCount);
	if (total == 0) return "0%";
	return engine::fixedText(static_cast<double>(winCount) * 100 / total, 2) + "%";
}

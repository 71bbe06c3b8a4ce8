// The re-roll: changes a footballer's abilities at random, within the limits of his card. He changes once the player
// has accepted the result; only the latest can be accepted.

#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "game/data/growth/RollConfigDao.h"
#include "game/data/growth/RollCostDao.h"
#include "game/data/growth/RollLimitDao.h"
#include "game/data/growth/UserRollDao.h"
#include "game/data/rules/Abilities.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/net/responses/Growth.h"
#include "host/Route.h"
#include "host/Squad.h"

#include <algorithm>

namespace {

constexpr const char* pending = "roll";

// What one roll can take and give, as fractions of the card's limit.
struct Span {
	double worst;
	double best;
};
constexpr Span commonSpan{-0.05, 0.1}, advancedSpan{-0.02, 0.15};

std::int32_t drawChange(std::int32_t rolled, std::int32_t limit, const Span& span) {
	const auto part = [&](double share) { return engine::roundNearest(double(limit) * share); };
	const auto change = std::int32_t(engine::Random::current().integer(int(part(span.worst)), int(part(span.best))));
	return std::clamp(change, -rolled, std::max(limit - rolled, 0));
}

RollResponse roll(Player& player, const Form& form) {
	const UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	const auto limit = DaoManager::rollLimitDao->getByFootballerCardId(footballer.footballerCardId);
	const auto cost = DaoManager::rollCostDao->getByCardQuality(card ? card->qualityType : "");
	const auto kind = DaoManager::rollConfigDao->getByRollType(form.text("rollType"));
	demand(card && card->isQiuyuan() && limit && cost && kind, "That can't be refined.");
	const UserRoll rolled = DaoManager::userRollDao->getByUserFootballerId(footballer.id).value_or(UserRoll());
	demand(std::ranges::any_of(
			   ABILITIES, [&](const Ability& ability) { return rolled.*ability.rolled < (*limit).*ability.rollLimit; }),
		"There is nothing left to refine.");
	demand(player.user.will >= cost->willCost, "You are short of will. Ranking matches bring some.");
	player.user.will -= cost->willCost;
	player.payCoins(kind->goldCost);
	player.payCash(kind->cashCost);

	RollResponse response;
	UserRollRecord& result = response.data.userRollRecord;
	result.id = player.newId();
	result.userId = player.id;
	result.userFootballerId = footballer.id;
	for (const Ability& ability : ABILITIES)
		result.*ability.rollChange = drawChange(rolled.*ability.rolled, (*limit).*ability.rollLimit,
			kind->rollType == RollConfig::ROLL_TYPE_COMMON ? commonSpan : advancedSpan);
	player.setRecord(pending, result);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/roll/roll.html", roll)

VhDataChangeResponse confirmRoll(Player& player, const Form& form) {
	const auto result = player.record<UserRollRecord>(pending);
	demand(result.id != 0 && result.id == form.number("userRollRecordId"), "That result is no longer on offer.");
	player.setNote(pending, "");

	UserFootballer footballer = ownedFootballer(player, result.userFootballerId);
	const auto known = DaoManager::userRollDao->getByUserFootballerId(footballer.id);
	UserRoll rolled = known.value_or(UserRoll());
	for (const Ability& ability : ABILITIES) {
		rolled.*ability.rolled += result.*ability.rollChange;
		footballer.*ability.current += result.*ability.rollChange;
	}
	if (known) {
		player.update(rolled);
	} else {
		rolled.id = player.newId();
		rolled.userFootballerId = footballer.id;
		player.add(rolled);
	}
	rate(footballer);
	player.update(footballer);
	rateTeam(player);
	return changed(player);
}
ROUTE("/roll/confirmRoll.html", confirmRoll)

} // namespace

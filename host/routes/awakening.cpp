// Awakening: a footballer who has reached his limit finds a new one.

#include "game/data/rules/Abilities.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/AwakeStuffDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <tuple>

namespace {

// Uses up the spare copies into which the least has been put.
void useCopies(Player& player, const UserFootballer& footballer, std::int64_t count) {
	std::vector<UserFootballer> copies = DaoManager::userFootballerDao->countCanBeAwakeStuffByUserIdAndFootballerCardId(
		player.id, footballer.footballerCardId, footballer.id);
	demand(std::int64_t(copies.size()) >= count, "You need more spare copies of that footballer.");
	std::ranges::sort(copies, {}, [](const UserFootballer& copy) {
		return std::tuple(copy.totalExp + copy.currentTrainPoint, copy.skillOneLevel + copy.skillTwoLevel,
			copy.fightCapacity, copy.id);
	});
	for (std::int64_t i = 0; i < count; ++i) dismiss(player, copies[std::size_t(i)]);
}

void payProps(Player& player, std::int64_t count) {
	const auto stars = DaoManager::userPropDao->getUserPropByType(Prop::AWAKE);
	demand(count == 0 || (stars && stars->count >= count), "You need more morning stars.");
	if (count > 0) addProp(player, stars->propId, -std::int32_t(count));
}

VhDataChangeResponse awakeFootballer(Player& player, const Form& form) {
	UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	footballer.footballerCard = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	const auto& card = footballer.footballerCard;
	const auto price = card && footballer.evolveTimes < card->maxEvolve
		? DaoManager::awakeStuffDao->getAwakeStuffByQualityAndTimes(card->qualityType, footballer.evolveTimes + 1)
		: std::nullopt;
	demand(price.has_value(), "There is no limit left to break.");
	demand(footballer.isMaxLevel(), "The highest level has to be reached first.");
	player.payCoins(price->consumeGold);
	payProps(player, price->propQuantity);
	useCopies(player, footballer, price->consumeCardQuantity);

	for (const Ability& ability : ABILITIES)
		footballer.*ability.current += (footballer.*ability.awakening)(player.gameData().awakeParamN);
	footballer.maxLevel = footballer.nextMaxLevel();
	footballer.additionalTrainPoint += price->additionalTrainPoint;
	++footballer.evolveTimes;
	rate(footballer);
	player.update(footballer);
	rateTeam(player);
	did(player, Deed::FootballerAwakened);
	return changed(player);
}
ROUTE("/train/awakeFootballer.html", awakeFootballer)

} // namespace

#include "host/Squad.h"

#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/rules/Abilities.h"
#include "game/data/rules/FightCapacity.h"
#include "game/data/squad/FightCapacityAmendDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/IllustratedHandbookDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/progress/Deed.h"

namespace {

FootballerCard cardOf(std::int64_t cardId) {
	const auto card =
		BaseDao::queryCachObjectWithoutValidate<FootballerCard>("select * from FootballerCard where id = ?", cardId);
	demand(!card.empty(), "There is no such footballer.");
	return card.front();
}

} // namespace

UserFootballer asOnCard(const FootballerCard& card) {
	UserFootballer footballer;
	footballer.footballerCardId = card.id;
	footballer.maxLevel = card.awakenBeforeLevel;
	footballer.level = 1;
	footballer.status = "NORMAL";
	for (const Ability& ability : ABILITIES) footballer.*ability.current = card.*ability.base;
	footballer.skillOneLevel = card.skillOneId ? 1 : 0;
	footballer.skillTwoLevel = card.skillTwoId ? 1 : 0;
	rate(footballer);
	return footballer;
}

UserFootballer newFootballer(Player& player, std::int64_t cardId) {
	UserFootballer footballer = asOnCard(cardOf(cardId));
	footballer.id = player.newId();
	footballer.userId = player.id;
	player.add(footballer);

	if (engine::Database::current().scalar(
			"select count(*) from IllustratedHandbook where footballerCardId = ?", {cardId}) == 0) {
		IllustratedHandbook entry;
		entry.id = player.newId();
		entry.footballerCardId = cardId;
		player.add(entry);
		hasReached(player, Mark::FootballersOwned,
			engine::Database::current().scalar("select count(*) from IllustratedHandbook"));
	}
	return footballer;
}

void rate(UserFootballer& footballer) {
	footballer.fightCapacity = fightCapacity(cardOf(footballer.footballerCardId).position, abilitiesOf(footballer));
}

void improve(UserFootballer& footballer, double factor) {
	for (const Ability& ability : ABILITIES)
		footballer.*ability.current = engine::roundNearest<std::int64_t>(double(footballer.*ability.current) * factor);
	rate(footballer);
}

std::int32_t strengthOf(const std::vector<UserFootballer>& eleven) {
	std::int32_t total = 0;
	for (const UserFootballer& footballer : eleven) {
		const FootballerCard card = cardOf(footballer.footballerCardId);
		const auto amend = DaoManager::fightCapacityAmendDao->getRecordByQualityType(card.qualityType);
		total += teamShare(card.position, footballer.fightCapacity, amend ? amend->k : 1);
	}
	return total;
}

void rateTeam(Player& player) {
	player.user.totalFightCapacity = strengthOf(DaoManager::userFootballerDao->queryTeamFootballers());
}

UserFootballer ownedFootballer(const Player&, std::int64_t id) {
	const auto footballer = DaoManager::userFootballerDao->getUserFootballerById(id);
	demand(footballer.has_value(), "That footballer isn't in your club.");
	return *footballer;
}

void dismiss(Player& player, const UserFootballer& footballer) {
	auto worn = BaseDao::queryCachObjectWithoutValidate<UserEquipment>(
		"select * from UserEquipment where footballerId = ?", footballer.id);
	for (UserEquipment& equipment : worn) {
		equipment.footballerId = 0;
		equipment.status = "NORMAL";
		player.update(equipment);
	}
	player.remove(footballer);
}

bool hasRoom(const Player& player, std::int32_t count) {
	return DaoManager::userFootballerDao->count4List() + count <= player.user.packageSize;
}
void demandRoom(const Player& player, std::int32_t count) {
	demand(hasRoom(player, count), "Your dressing room is full.", VHResponse::CODE_FAILED_PACKAGE_FULL);
}

// Equipment: worn, improved and sold.

#include "game/data/equipment/EquipmentLevelAttributeDao.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/rules/EquipmentLevel.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

#include <set>

namespace {

UserEquipment ownedEquipment(std::int64_t id) {
	const auto piece = DaoManager::userEquipmentDao->getById(id);
	demand(piece.has_value(), "You don't have that piece.");
	return *piece;
}

void refreshWearer(Player& player, std::int64_t footballerId) {
	UserFootballer footballer = ownedFootballer(player, footballerId);
	const std::vector<UserEquipment> worn = DaoManager::userEquipmentDao->listEquipmentsByFootballer(footballerId);
	footballer.equipUniformId = footballer.equipShoeId = footballer.equipAccessoryId = 0;
	for (const UserEquipment& piece : worn)
		(piece.equipType == UserEquipment::EQUIP_TYPE_UNIFORM       ? footballer.equipUniformId
				: piece.equipType == UserEquipment::EQUIP_TYPE_SHOE ? footballer.equipShoeId
																	: footballer.equipAccessoryId) = piece.id;
	dress(footballer, worn);
	rate(footballer);
	player.update(footballer);
}

void putOn(Player& player, UserEquipment piece, std::int64_t footballerId) {
	piece.footballerId = footballerId;
	piece.status = footballerId == 0 ? "NORMAL" : "WIELD";
	player.update(piece);
}

// The game names everything that he wears; a piece that somebody else had on comes over to him.
VhDataChangeResponse dressEquipment(Player& player, const Form& form) {
	const std::int64_t footballerId = ownedFootballer(player, form.number("footballerId")).id;
	std::set<std::int64_t> wearers{footballerId};
	for (const auto& [field, type] : {std::pair{"uniformId", UserEquipment::EQUIP_TYPE_UNIFORM},
			 {"shoeId", UserEquipment::EQUIP_TYPE_SHOE}, {"accessoryId", UserEquipment::EQUIP_TYPE_ACCESSORY}}) {
		const std::int64_t id = form.number(field);
		const auto former = DaoManager::userEquipmentDao->getByFootballerAndType(footballerId, type);
		if (former && former->id != id) putOn(player, *former, 0);
		if (id == 0 || (former && former->id == id)) continue;
		const UserEquipment piece = ownedEquipment(id);
		demand(piece.equipType == type, "That doesn't go there.");
		if (piece.footballerId != 0) wearers.insert(piece.footballerId);
		putOn(player, piece, footballerId);
	}
	for (const std::int64_t id : wearers) refreshWearer(player, id);
	rateTeam(player);
	return changed(player);
}
ROUTE("/equip/dressEquipment.html", dressEquipment)

// The game names the levels that its pieces have reached, and does so again until it gets an answer.
VhDataChangeResponse upgradeEquipment(Player& player, const Form& form) {
	const auto ids = form.list("equips", "equipmentId"), targets = form.list("equips", "equipmentLevel");
	demand(ids.size() == targets.size(), "Those levels make no sense.");
	std::set<std::int64_t> wearers;
	for (std::size_t i = 0; i < ids.size(); ++i) {
		UserEquipment piece = ownedEquipment(ids[i]);
		const std::int64_t steps = targets[i] - piece.currentLevel;
		if (steps <= 0) continue;
		demand(targets[i] <= piece.maxLevel, "It can't get any better than this.");
		for (std::int64_t step = 0; step < steps; ++step) {
			const auto next =
				DaoManager::equipmentLevelAttributeDao->getByEquipIdAndLevel(piece.equipId, piece.currentLevel + 1);
			demand(next.has_value(), "It can't get any better than this.");
			player.payCoins(next->upgradeGold);
			raise(piece, *next);
		}
		player.update(piece);
		did(player, Deed::EquipmentImproved, steps);
		if (piece.footballerId != 0) wearers.insert(piece.footballerId);
	}
	for (const std::int64_t id : wearers) refreshWearer(player, id);
	rateTeam(player);
	return changed(player);
}
ROUTE("/equip/upgradeEquipment.html", upgradeEquipment)

VhDataChangeResponse sell(Player& player, const Form& form) {
	const auto ids = form.list("userEquipmentIds");
	demand(!ids.empty(), "Choose something to sell first.");
	for (const std::int64_t id : ids) {
		const UserEquipment piece = ownedEquipment(id);
		demand(piece.footballerId == 0, "Somebody is still wearing that.");
		player.user.gameCoin += piece.sellPrice;
		player.remove(piece);
	}
	return changed(player);
}
ROUTE("/equip/sell.html", sell)

} // namespace

#include "game/data/equipment/UserEquipmentDao.h"

#include "game/data/squad/SortOrders.h"

FIELDS_OF(UserEquipment, id, userId, equipId, footballerId, name, qualityType, equipType, status, maxLevel,
	currentLevel, physicalPower, strength, defense, agility, technique, fighting, sellPrice)

TABLE(UserEquipment, .group = TableGroup::User, .key = "id",
	.updates = "footballerId, status, currentLevel, physicalPower, strength, defense, agility, technique, fighting, "
			   "sellPrice",
	.changes = {Add, Update, Remove})

namespace {

const std::string BAG_ORDER =
	" order by case equipType when 'UNIFORM' then 0 when 'SHOE' then 1 when 'ACCESSORY' then 2 else 10 end, " +
	qualityOrder("qualityType") + ", currentLevel desc, equipId desc";

} // namespace

std::optional<UserEquipment> UserEquipmentDao::getById(std::int64_t id) const {
	return getCachObject<UserEquipment>("select * from UserEquipment where id=?", id);
}

std::vector<UserEquipment> UserEquipmentDao::listNormalUserEquipments() const {
	return queryCachObject<UserEquipment>("select * from UserEquipment where status='NORMAL'" + BAG_ORDER);
}

std::vector<UserEquipment> UserEquipmentDao::listNormalUserEquipmentsByType(const std::string& equipType) const {
	return queryCachObject<UserEquipment>(
		"select * from UserEquipment where status='NORMAL' and equipType=?" + BAG_ORDER, equipType);
}

std::optional<UserEquipment> UserEquipmentDao::getBestNormalEquipment(const std::string& equipType) const {
	return getCachObject<UserEquipment>("select * from UserEquipment where status='NORMAL' and equipType=? order by " +
			qualityRank("qualityType") + " desc limit 1",
		equipType);
}

std::vector<UserEquipment> UserEquipmentDao::listEquipmentsByFootballer(std::int64_t userFootballerId) const {
	return queryCachObject<UserEquipment>(
		"select * from UserEquipment where status='WIELD' and footballerId=?", userFootballerId);
}

std::optional<UserEquipment> UserEquipmentDao::getByFootballerAndType(
	std::int64_t userFootballerId, const std::string& equipType) const {
	return getCachObject<UserEquipment>(
		"select * from UserEquipment where status='WIELD' and footballerId=? and equipType=?", userFootballerId,
		equipType);
}

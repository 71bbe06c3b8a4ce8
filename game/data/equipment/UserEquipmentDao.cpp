#include "game/data/equipment/UserEquipmentDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserEquipment, .group = TableGroup::User, .key = "id",
	.updates =
		"footballerId, status, currentLevel, physicalPower, strength, defense, agility, technique, fighting, sellPrice",
	.indexes = {"id"})
ACCESS_OBJECT(UserEquipmentDao, userEquipmentDao)

std::optional<UserEquipment> UserEquipmentDao::getById(std::int64_t id) const {
	return getCachObject<UserEquipment>("select * from UserEquipment where id=?", id);
}

std::vector<UserEquipment> UserEquipmentDao::listNormalUserEquipments() const {
	return queryCachObject<UserEquipment>(
		"select * from UserEquipment where status='NORMAL' order by case equipType when 'UNIFORM' then 0 when 'SHOE' "
		"then 1 when 'ACCESSORY' then 2 else 10 end asc, case qualityType when 'ORANGE' then 0 when 'PURPLE' then 1 "
		"when 'RED' then 2 when 'BLUE' then 3 when 'GREEN' then 4 when 'WHITE' then 5 else 10 end asc, currentLevel "
		"desc, equipId desc");
}

std::vector<UserEquipment> UserEquipmentDao::listNormalUserEquipmentsByType(const std::string& equipType) const {
	return queryCachObject<UserEquipment>(
		"select * from UserEquipment where status='NORMAL' and equipType=? order by case equipType when 'UNIFORM' then "
		"0 when 'SHOE' then 1 when 'ACCESSORY' then 2 else 10 end asc, case qualityType when 'ORANGE' then 0 when "
		"'PURPLE' then 1 when 'RED' then 2 when 'BLUE' then 3 when 'GREEN' then 4 when 'WHITE' then 5 else 10 end asc, "
		"currentLevel desc, equipId desc",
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

std::optional<UserEquipment> UserEquipmentDao::getBestNormalEquipment(const std::string& equipType) const {
	return getCachObject<UserEquipment>(
		"select *,(case qualityType when 'WHITE' then 1 when 'GREEN' then 2 when 'BLUE' then 3 when 'RED' then 4 when "
		"'PURPLE' then 5 when 'ORANGE' then 6 else 0 end) as qt from UserEquipment where status='NORMAL' and "
		"equipType=? order by qt desc limit 1",
		equipType);
}

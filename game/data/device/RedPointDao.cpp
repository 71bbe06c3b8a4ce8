#include "game/data/device/RedPointDao.h"

#include "game/data/squad/SortOrders.h"

namespace {

// Whether the best in `reserve` beats the worst in use. If nothing is in use, there is nothing to beat.
std::string isBetter(const std::string& reserve, const std::string& used, const std::string& name) {
	return "(select best not null and best > worst from (" + reserve + "), (" + used + ")) as " + name;
}

std::string equipment(const std::string& type, const std::string& worn, const std::string& name) {
	return isBetter("select max(" + qualityRank("qualityType") +
			") as best from UserEquipment where status='NORMAL' and equipType='" + type + "'",
		"select min(" + qualityRank("ue.qualityType") +
			") as worst from (select * from UserFootballer where status='ACTIVATE') t left join UserEquipment ue on "
			"t." +
			worn + "=ue.id where ue.equipType is null or ue.equipType='" + type + "'",
		name);
}

std::string footballer(const std::string& position, const std::string& name) {
	const auto rank = [&](const std::string& extreme, const std::string& status) {
		return "select " + extreme + " from (select * from UserFootballer where status='" + status +
			"') t left join FootballerCard fc on t.footballerCardId=fc.id where fc.position='" + position + "'";
	};
	return isBetter(rank("max(" + qualityRank("fc.qualityType") + ") as best", "NORMAL") +
			" and fc.id not in (select footballerCardId from UserFootballer where status='ACTIVATE')",
		rank("min(" + qualityRank("fc.qualityType") + ") as worst", "ACTIVATE"), name);
}

} // namespace

std::optional<RedPoint> RedPointDao::getRedPointCount() const {
	static const std::string query =
		"select (select count(*)>0 from UserAchievement where status='COMPLETED') as task, "
		"(select friendUpdate from User order by id) as friend, " +
		equipment("UNIFORM", "equipUniformId", "uniform") + ", " + equipment("SHOE", "equipShoeId", "shoe") + ", " +
		equipment("ACCESSORY", "equipAccessoryId", "accessory") + ", " + footballer("GK", "gk") + ", " +
		footballer("DF", "df") + ", " + footballer("MF", "mf") + ", " + footballer("FW", "fw");
	return getCachObjectWithoutValidate<RedPoint>(query);
}

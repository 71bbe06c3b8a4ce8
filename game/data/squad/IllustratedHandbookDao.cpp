#include "game/data/squad/IllustratedHandbookDao.h"

#include "game/data/squad/SortOrders.h"

TABLE(IllustratedHandbook, .group = TableGroup::User, .key = "id", .indexes = {"footballerCardId"}, .changes = {Add})

std::int32_t IllustratedHandbookDao::countAll() const {
	return scalar("select count(*) from IllustratedHandbook");
}

std::vector<IllustratedHandbookInfo> IllustratedHandbookDao::listByOptions(
	const std::optional<std::string>& qualityType, const std::optional<std::string>& position) const {
	return queryCachObjectWithoutValidate<IllustratedHandbookInfo>(
		"select t.*, (ih.footballerCardId not null) as owned from "
		"(select * from FootballerCard where qualityType=ifnull(?, qualityType) and position=ifnull(?, position)) t "
		"left join IllustratedHandbook ih on t.id=ih.footballerCardId order by " +
			qualityOrder("t.qualityType") + ", " + positionOrder("t.position") +
			", t.baseAgility+t.baseDefense+t.baseFighting+t.basePhysicalPower+t.baseStrength+t.baseTechnique desc, "
			"t.id asc",
		qualityType, position);
}

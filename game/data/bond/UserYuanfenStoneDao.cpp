#include "game/data/bond/UserYuanfenStoneDao.h"

#include "game/data/bond/YuanfenFootballerDao.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/squad/UserFootballerDao.h"

FIELDS_OF(UserYuanfenStone, id, yuanfenStoneId, status, activeIndex)

TABLE(UserYuanfenStone, .group = TableGroup::User, .key = "id", .changes = {Add, Update, Remove})

namespace {

// `allOwned` tells whether the player owns every card of the stone's bond.
std::string stones(const std::string& condition, const std::string& order) {
	return "select t.*, (select count(distinct(yf.yuanfenFootballerId))=count(distinct(uf.footballerCardId)) "
		   "and count(*)>0 from YuanfenFootballer yf left join UserFootballer uf "
		   "on uf.footballerCardId=yf.yuanfenFootballerId where yf.yuanfenStoneId=t.yuanfenStoneId) as allOwned "
		   "from (select uys.*, ys.quality from UserYuanfenStone uys "
		   "left join YuanfenStone ys on uys.yuanfenStoneId=ys.id where " +
		condition + ") t order by " + order;
}

const std::string BAG_ORDER = "allOwned desc, t.quality asc, t.yuanfenStoneId asc, t.id asc";

} // namespace

void UserYuanfenStoneView::attachBond() {
	yuanfenStone = DaoManager::yuanfenStoneDao->getById(yuanfenStoneId).value_or(YuanfenStone());
	yuanfenFootballers.clear();
	for (const std::int64_t cardId : DaoManager::yuanfenFootballerDao->listByStoneId(yuanfenStoneId))
		if (const auto footballer = DaoManager::userFootballerDao->getByFootballerId4Yuanfen(cardId))
			yuanfenFootballers.push_back(*footballer);
}

std::int32_t UserYuanfenStoneDao::countAll() const {
	return scalar("select count(*) from UserYuanfenStone");
}

std::vector<UserYuanfenStoneView> UserYuanfenStoneDao::listAllNormal() const {
	return queryCachObjectWithoutValidate<UserYuanfenStoneView>(stones("uys.status='NORMAL'", BAG_ORDER));
}

std::vector<UserYuanfenStoneView> UserYuanfenStoneDao::listNormalByQuality(std::int32_t quality) const {
	return queryCachObjectWithoutValidate<UserYuanfenStoneView>(
		stones("uys.status='NORMAL' and ys.quality=?", BAG_ORDER), quality);
}

std::optional<UserYuanfenStoneView> UserYuanfenStoneDao::getNormalFirst() const {
	return getCachObjectWithoutValidate<UserYuanfenStoneView>(stones("uys.status='NORMAL'", BAG_ORDER + " limit 1"));
}

std::vector<UserYuanfenStoneView> UserYuanfenStoneDao::listAllActive() const {
	return queryCachObjectWithoutValidate<UserYuanfenStoneView>(stones("uys.status='ACTIVATE'", "t.activeIndex asc"));
}

std::optional<UserYuanfenStoneView> UserYuanfenStoneDao::getFirst() const {
	return getCachObjectWithoutValidate<UserYuanfenStoneView>(
		stones("1", "t.status='ACTIVATE' desc, t.activeIndex asc, " + BAG_ORDER + " limit 1"));
}

std::optional<UserYuanfenStoneView> UserYuanfenStoneDao::getById(std::int64_t id) const {
	return getCachObjectWithoutValidate<UserYuanfenStoneView>(stones("uys.id=?", "t.id"), id);
}

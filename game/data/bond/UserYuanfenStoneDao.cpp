#include "game/data/bond/UserYuanfenStoneDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserYuanfenStone, .group = TableGroup::User, .key = "id", .indexes = {"id"})
ACCESS_OBJECT(UserYuanfenStoneDao, userYuanfenStoneDao)

std::int32_t UserYuanfenStoneDao::countAll() const {
	return scalar("select count(*) from UserYuanfenStone");
}

std::vector<UserYuanfenStoneView> UserYuanfenStoneDao::listAllNormal() const {
	return queryCachObjectWithoutValidate<UserYuanfenStoneView>(
		"select t.*, t2.allOwned as allOwned from (select uys.*, ys.quality from UserYuanfenStone uys left join "
		"YuanfenStone ys on uys.yuanfenStoneId=ys.id where uys.status='NORMAL') t left join (select us.yuanfenStoneId "
		"as id, count(distinct(yf.yuanfenFootballerId))=count(distinct(uf.footballerCardId)) as allOwned from "
		"UserYuanfenStone us, YuanfenFootballer yf left join UserFootballer uf on uf.footballerCardId = "
		"yf.yuanfenFootballerId where us.yuanfenStoneId = yf.yuanfenStoneId and us.status='NORMAL' group by "
		"yf.yuanfenStoneId) t2 on t.yuanfenStoneId=t2.id order by t2.allOwned desc, t.quality asc, t.yuanfenStoneId "
		"asc, t.id asc");
}

std::vector<UserYuanfenStone> UserYuanfenStoneDao::listNormalByQuality(std::int32_t quality) const {
	return queryCachObjectWithoutValidate<UserYuanfenStone>(
		"select t.*, t2.allOwned as allOwned from (select uys.*, ys.quality from UserYuanfenStone uys left join "
		"YuanfenStone ys on uys.yuanfenStoneId=ys.id where uys.status='NORMAL' and ys.quality=?) t left join (select "
		"us.yuanfenStoneId as id, count(distinct(yf.yuanfenFootballerId))=count(distinct(uf.footballerCardId)) as "
		"allOwned from UserYuanfenStone us, YuanfenFootballer yf left join UserFootballer uf on uf.footballerCardId = "
		"yf.yuanfenFootballerId where us.yuanfenStoneId = yf.yuanfenStoneId and us.status='NORMAL' group by "
		"yf.yuanfenStoneId) t2 on t.yuanfenStoneId=t2.id order by t2.allOwned desc, t.quality asc, t.yuanfenStoneId "
		"asc, t.id asc",
		quality);
}

std::vector<UserYuanfenStone> UserYuanfenStoneDao::listAllActive() const {
	return queryCachObjectWithoutValidate<UserYuanfenStone>(
		"select t.*, t2.allOwned as allOwned from (select uys.*, ys.quality from UserYuanfenStone uys left join "
		"YuanfenStone ys on uys.yuanfenStoneId=ys.id where uys.status='ACTIVATE') t left join (select "
		"us.yuanfenStoneId as id, count(distinct(yf.yuanfenFootballerId))=count(distinct(uf.footballerCardId)) as "
		"allOwned from UserYuanfenStone us, YuanfenFootballer yf left join UserFootballer uf on uf.footballerCardId = "
		"yf.yuanfenFootballerId where us.yuanfenStoneId = yf.yuanfenStoneId and us.status='ACTIVATE' group by "
		"yf.yuanfenStoneId) t2 on t.yuanfenStoneId=t2.id order by t.activeIndex asc");
}

std::optional<UserYuanfenStoneView> UserYuanfenStoneDao::getFirst() const {
	return getCachObjectWithoutValidate<UserYuanfenStoneView>(
		"select t.*, t2.allOwned as allOwned from (select uys.*, ys.quality from UserYuanfenStone uys left join "
		"YuanfenStone ys on uys.yuanfenStoneId=ys.id) t left join (select us.yuanfenStoneId as id, "
		"count(distinct(yf.yuanfenFootballerId))=count(distinct(uf.footballerCardId)) as allOwned from "
		"UserYuanfenStone us, YuanfenFootballer yf left join UserFootballer uf on uf.footballerCardId = "
		"yf.yuanfenFootballerId where us.yuanfenStoneId = yf.yuanfenStoneId group by yf.yuanfenStoneId) t2 on "
		"t.yuanfenStoneId=t2.id order by (case t.status when 'ACTIVATE' then 0 else 1 end) asc, t.activeIndex asc, "
		"t2.allOwned desc, t.quality asc, t.yuanfenStoneId asc, t.id asc limit 1");
}

std::optional<UserYuanfenStoneView> UserYuanfenStoneDao::getNormalFirst() const {
	return getCachObjectWithoutValidate<UserYuanfenStoneView>(
		"select t.*, t2.allOwned as allOwned from (select uys.*, ys.quality from UserYuanfenStone uys left join "
		"YuanfenStone ys on uys.yuanfenStoneId=ys.id where uys.status='NORMAL') t left join (select us.yuanfenStoneId "
		"as id, count(distinct(yf.yuanfenFootballerId))=count(distinct(uf.footballerCardId)) as allOwned from "
		"UserYuanfenStone us, YuanfenFootballer yf left join UserFootballer uf on uf.footballerCardId = "
		"yf.yuanfenFootballerId where us.yuanfenStoneId = yf.yuanfenStoneId and us.status='NORMAL' group by "
		"yf.yuanfenStoneId) t2 on t.yuanfenStoneId=t2.id order by t2.allOwned desc, t.quality asc, t.yuanfenStoneId "
		"asc, t.id asc limit 1");
}

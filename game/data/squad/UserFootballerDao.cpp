#include "game/data/squad/UserFootballerDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserFootballer, .group = TableGroup::User, .key = "id",
	.updates = "userId, footballerCardId, maxLevel, level, levelExp, totalExp, evolveTimes, status, lockStatus, "
			   "teamIndex, currentAgility, currentStrength, currentTechnique, currentDefense, currentFighting, "
			   "currentPhysicalPower, fightCapacity, currentTrainPoint, equipUniformId, equipShoeId, equipAccessoryId, "
			   "skillOneLevel, skillTwoLevel, additionalTrainPoint, equipAgility, equipStrength, equipTechnique, "
			   "equipDefense, equipFighting, equipPhysicalPower",
	.indexes = {"id"})
ACCESS_OBJECT(UserFootballerDao, userFootballerDao)

std::optional<UserFootballer> UserFootballerDao::getUserFootballerById(std::int64_t id) const {
	return getCachObject<UserFootballer>("select * from UserFootballer where id=?", id);
}

std::int32_t UserFootballerDao::count4List() const {
	return scalar("select count(*) from UserFootballer where status='NORMAL' or status='ACTIVATE'");
}

std::int32_t UserFootballerDao::countNormalFootballers() const {
	return scalar("select count(*) from UserFootballer where status='NORMAL'");
}

std::int32_t UserFootballerDao::countByFootballerId(std::int64_t footballerCardId) const {
	return scalar(
		"select count(*) from UserFootballer where footballerCardId = ? and (status='NORMAL' or status='ACTIVATE')",
		footballerCardId);
}

std::vector<UserFootballer> UserFootballerDao::queryTeamFootballers() const {
	return queryCachObject<UserFootballer>(
		"select * from UserFootballer where status='ACTIVATE' order by teamIndex asc");
}

std::vector<UserFootballer> UserFootballerDao::listByTeamIndex(std::int32_t teamIndex) const {
	return queryCachObject<UserFootballer>(
		"select * from UserFootballer where status='ACTIVATE' and teamIndex=?", teamIndex);
}

std::vector<UserFootballer4Formation> UserFootballerDao::queryNormalFootballersByType(
	const std::string& teamPosition) const {
	return queryCachObjectWithoutValidate<UserFootballer4Formation>(
		"select t.* from (select * from UserFootballer where status='NORMAL') t left join FootballerCard fc on "
		"t.footballerCardId=fc.id where fc.position=? order by case fc.qualityType WHEN 'ORANGE' THEN 0 WHEN 'PURPLE' "
		"THEN 1 WHEN 'RED' THEN 2 WHEN 'BLUE' THEN 3 WHEN 'GREEN' THEN 4 WHEN 'WHITE' THEN 5  else 10 end, "
		"t.fightCapacity desc, t.footballerCardId asc",
		teamPosition);
}

std::vector<UserFootballer> UserFootballerDao::queryOnlineFootballersByType(const std::string& teamPosition) const {
	return queryCachObject<UserFootballer>(
		"select t.*, (select count(1) from UserFootballer where footballerCardId=t.footballerCardId and "
		"((fightCapacity>t.fightCapacity) or (fightCapacity=t.fightCapacity and id<t.id)))!=0 as chongfu from (select "
		"* from UserFootballer uf where uf.status in ('NORMAL', 'ACTIVATE')) t left join FootballerCard fc on "
		"t.footballerCardId=fc.id where fc.position=? and chongfu=0 order by case fc.qualityType WHEN 'ORANGE' THEN 0 "
		"WHEN 'PURPLE' THEN 1 WHEN 'RED' THEN 2 WHEN 'BLUE' THEN 3 WHEN 'GREEN' THEN 4 WHEN 'WHITE' THEN 5  else 10 "
		"end, t.fightCapacity desc, t.footballerCardId asc",
		teamPosition);
}

std::vector<UserFootballer4Equipment> UserFootballerDao::queryOnlineFootballers() const {
	return queryCachObjectWithoutValidate<UserFootballer4Equipment>(
		"select t.* from (select * from UserFootballer where status in ('NORMAL', 'ACTIVATE')) t left join "
		"FootballerCard fc on t.footballerCardId=fc.id where fc.cardType='QIUYUAN' order by case t.status when "
		"'ACTIVATE' then 0 WHEN 'NORMAL' then 1 else 10 end asc, case fc.qualityType when 'ORANGE' then 0 when "
		"'PURPLE' then 1 when 'RED' then 2 when 'BLUE' then 3 when 'GREEN' then 4 when 'WHITE' then 5  else 10 end "
		"asc, t.level desc, case fc.position when 'FW' then 0 when 'MF' then 1 when 'DF' then 2 when 'GK' then 3 else "
		"10 end asc, t.footballerCardId asc");
}

std::vector<UserFootballer> UserFootballerDao::listCanTrain() const {
	return queryCachObject<UserFootballer>(
		"select t.* from (select * from UserFootballer where status in ('ACTIVATE', 'NORMAL')) t left join "
		"FootballerCard fc on t.footballerCardId=fc.id  where fc.cardType='QIUYUAN' and t.foreignAid=0 order by case "
		"t.status when 'ACTIVATE' then 0 WHEN 'NORMAL' then 1 else 10 end asc, case fc.qualityType when 'ORANGE' then "
		"0 when 'PURPLE' then 1 when 'RED' then 2 when 'BLUE' then 3 when 'GREEN' then 4 when 'WHITE' then 5  else 10 "
		"end asc, t.level desc, case fc.position when 'FW' then 0 when 'MF' then 1 when 'DF' then 2 when 'GK' then 3 "
		"else 10 end asc, t.footballerCardId asc");
}

std::vector<UserFootballer> UserFootballerDao::countCanBeAwakeStuffByUserIdAndFootballerCardId(
	std::int64_t userId, std::int64_t footballerCardId, std::int64_t id) const {
	return queryCachObject<UserFootballer>("select * from UserFootballer where userId=? and footballerCardId=? and "
										   "status='NORMAL' and lockStatus = 0 and evolveTimes = 0 and id!=?",
		userId, footballerCardId, id);
}

std::optional<UserFootballer> UserFootballerDao::getCurrentFootballerCard4Equipment() const {
	return getCachObject<UserFootballer>(
		"select t.* from (select * from UserFootballer where status in ('NORMAL', 'ACTIVATE')) t left join "
		"FootballerCard fc on t.footballerCardId=fc.id order by case t.status when 'ACTIVATE' then 0 WHEN 'NORMAL' "
		"then 1 else 10 end asc, case fc.qualityType when 'ORANGE' then 0 when 'PURPLE' then 1 when 'RED' then 2 when "
		"'BLUE' then 3 when 'GREEN' then 4 when 'WHITE' then 5  else 10 end asc, t.level desc, case fc.position when "
		"'FW' then 0 when 'MF' then 1 when 'DF' then 2 when 'GK' then 3 else 10 end asc limit 1");
}

std::optional<UserFootballer> UserFootballerDao::getBestActiveFootballer() const {
	return getCachObject<UserFootballer>(
		"select t.* from (select * from UserFootballer where status='ACTIVATE') t left join FootballerCard fc on "
		"t.footballerCardId=fc.id order by case fc.qualityType when 'ORANGE' then 0 when 'PURPLE' then 1 when 'RED' "
		"then 2 when 'BLUE' then 3 when 'GREEN' then 4 when 'WHITE' then 5  else 10 end asc, t.id asc limit 1");
}

std::optional<UserFootballer> UserFootballerDao::getBestNormalUserFootballer(const std::string& positionType) const {
	return getCachObject<UserFootballer>(
		"select t.*,(case fc.qualityType when 'WHITE' then 1 when 'GREEN' then 2 when 'BLUE' then 3 when 'RED' then 4 "
		"when 'PURPLE' then 5 when 'ORANGE' then 6 else 0 end) as fq from (select * from UserFootballer where "
		"status='NORMAL') t left join FootballerCard fc on t.footballerCardId=fc.id where fc.position=? and fc.id not "
		"in (select footballerCardId from UserFootballer where status='ACTIVATE') order by fq desc limit 1",
		positionType);
}

std::optional<UserFootballer4Yuanfen> UserFootballerDao::getByFootballerId4Yuanfen(std::int64_t footballerId) const {
	return getCachObjectWithoutValidate<UserFootballer4Yuanfen>(
		"select t.id as footballerId, t.name as footballerName, t.position as position, (uf.id is not null) as owned, "
		"(uf.status is not null and uf.status='ACTIVATE') as active  from (select * from FootballerCard where id=?) t "
		"left join UserFootballer uf on uf.footballerCardId=t.id order by active desc limit 1",
		footballerId);
}

std::optional<UserFootballerWithCard> UserFootballerDao::getUserFootballerWithCardById(std::int64_t id) const {
	return getCachObject<UserFootballerWithCard>(
		"select ufb.*,fbc.*,ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc where ufb.id=? and "
		"ufb.footballerCardId = fbc.id",
		id);
}

std::vector<UserFootballer4Sell> UserFootballerDao::listCanSell() const {
	return queryCachObjectWithoutValidate<UserFootballer4Sell>(
		"select t.*, fc.*, t.id as ufbId from (select t2.*, (t3.yuanfenFootballerId is not null) as isYuanfen from "
		"(select * from UserFootballer where lockStatus=0 and status='NORMAL' and foreignAid=0) t2 left join (select "
		"distinct(yuanfenFootballerId) from YuanfenFootballer where yuanfenStoneId in (select yuanfenStoneId from "
		"UserYuanfenStone where status='ACTIVATE')) t3 on t2.footballerCardId=t3.yuanfenFootballerId) t left join "
		"FootballerCard fc on t.footballerCardId=fc.id order by t.isYuanfen asc, case fc.qualityType when 'ORANGE' "
		"then 0 when 'PURPLE' then 1 when 'RED' then 2 when 'BLUE' then 3 when 'GREEN' then 4 when 'WHITE' then 5  "
		"else 10 end asc, t.level desc, case fc.position when 'FW' then 0 when 'MF' then 1 when 'DF' then 2 when 'GK' "
		"then 3 else 10 end asc,t.footballerCardId asc");
}

std::vector<UserFootballer4Trade> UserFootballerDao::listCanTrade() const {
	return queryCachObjectWithoutValidate<UserFootballer4Trade>(
		"select t.*, fc.*, t.id as ufbId from (select t2.*, (t3.yuanfenFootballerId is not null) as isYuanfen from "
		"(select * from UserFootballer where lockStatus=0 and status='NORMAL' and foreignAid=0) t2 left join (select "
		"distinct(yuanfenFootballerId) from YuanfenFootballer where yuanfenStoneId in (select yuanfenStoneId from "
		"UserYuanfenStone where status='ACTIVATE')) t3 on t2.footballerCardId=t3.yuanfenFootballerId) t left join "
		"FootballerCard fc on t.footballerCardId=fc.id where fc.cardType='QIUYUAN' and fc.qualityType in ('ORANGE', "
		"'PURPLE', 'RED') order by t.isYuanfen asc, case fc.qualityType when 'ORANGE' then 0 when 'PURPLE' then 1 when "
		"'RED' then 2 else 10 end desc, t.level asc, case fc.position when 'FW' then 0 when 'MF' then 1 when 'DF' then "
		"2 when 'GK' then 3 else 10 end asc, t.footballerCardId asc");
}

std::vector<UserFootballer4Update> UserFootballerDao::listAllForeignAids() const {
	return queryCachObject<UserFootballer4Update>(
		"select ufb.*, fbc.*, ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc where ufb.foreignAid=1 "
		"and ufb.footballerCardId=fbc.id order by footballerCardId desc");
}

std::optional<UserFootballerWithCard> UserFootballerDao::selectOneForeignAidUserFootballerByPosition(
	const std::string& position) const {
	return getCachObject<UserFootballerWithCard>(
		"select ufb.*,fbc.*,ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc where ufb.foreignAid = 1 "
		"and ufb.footballerCardId == fbc.id and fbc.position=? order by random() limit 1",
		position);
}

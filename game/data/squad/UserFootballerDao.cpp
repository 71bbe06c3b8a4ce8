#include "game/data/squad/UserFootballerDao.h"

#include "engine/core/Numbers.h"
#include "game/data/SceneParameters.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/SortOrders.h"

TABLE(UserFootballer, .group = TableGroup::User, .key = "id", .keeps = "foreignAid", .indexes = {"footballerCardId"},
	.changes = {Add, Update, Remove})

namespace {

// Line-up before reserves, players before experience cards, then quality and position.
const std::string DEFAULT_ORDER = statusOrder("ufb.status") + ", " + cardTypeOrder("fbc.cardType") + ", " +
	qualityOrder("fbc.qualityType") + ", " + positionOrder("fbc.position");

// Owned players with their cards.
std::string withCards(const std::string& condition, const std::string& order = DEFAULT_ORDER) {
	return "select ufb.*,fbc.*,ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc "
		   "where (ufb.status='NORMAL' or ufb.status='ACTIVATE') and ufb.footballerCardId=fbc.id "
		   "and fbc.cardType='QIUYUAN' and " +
		condition + " order by " + order + ", ufb.level desc, ufb.footballerCardId asc";
}

// Good players without a run of devil training, not counting one that was given up.
const std::string FOR_DEVIL_TRAINING =
	"fbc.qualityType in ('ORANGE', 'PURPLE', 'RED') "
	"and ufb.id not in (select udt.userFootballerId from UserDevilTrain udt where udt.status!='GIVE_UP')";

// The cards that belong to the bond of an active stone.
const std::string ACTIVE_BONDS = "(select distinct(yuanfenFootballerId) from YuanfenFootballer where yuanfenStoneId in "
								 "(select yuanfenStoneId from UserYuanfenStone where status='ACTIVATE'))";

// Reserves that the player may give away, with their cards.
const std::string DISPENSABLE =
	"select t.*, fc.*, t.id as ufbId from (select t2.*, (t3.yuanfenFootballerId is not null) as isYuanfen "
	"from (select * from UserFootballer where lockStatus=0 and status='NORMAL' and foreignAid=0) t2 left join " +
	ACTIVE_BONDS +
	" t3 on t2.footballerCardId=t3.yuanfenFootballerId) t left join FootballerCard fc on t.footballerCardId=fc.id";

// Line-up and reserves, joined with their cards to filter by.
const std::string ONLINE = "select t.* from (select * from UserFootballer where status in ('NORMAL', 'ACTIVATE')) t "
						   "left join FootballerCard fc on t.footballerCardId=fc.id";
const std::string ONLINE_ORDER = " order by " + statusOrder("t.status") + ", " + qualityOrder("fc.qualityType") +
	", t.level desc, " + positionOrder("fc.position");

} // namespace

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
	return scalar("select count(*) from UserFootballer "
				  "where footballerCardId=? and (status='NORMAL' or status='ACTIVATE')",
		footballerCardId);
}

std::vector<UserFootballer4List> UserFootballerDao::query4List() const {
	return queryCachObjectWithoutValidate<UserFootballer4List>(
		"select ufb.* from (select t2.*, (t3.yuanfenFootballerId is not null) as isYuanfen from UserFootballer t2 "
		"left join " +
		ACTIVE_BONDS +
		" t3 on t2.footballerCardId=t3.yuanfenFootballerId) as ufb,FootballerCard as fbc "
		"where (ufb.status='NORMAL' or ufb.status='ACTIVATE') and ufb.footballerCardId=fbc.id order by " +
		DEFAULT_ORDER + ", ufb.fightCapacity desc, ufb.level desc, ufb.footballerCardId asc");
}

std::vector<UserFootballer> UserFootballerDao::queryTeamFootballers() const {
	return queryCachObject<UserFootballer>(
		"select * from UserFootballer where status='ACTIVATE' order by teamIndex asc");
}

std::vector<UserFootballer4Formation> UserFootballerDao::queryTeamFootballers4Formation() const {
	return queryCachObjectWithoutValidate<UserFootballer4Formation>(
		"select * from UserFootballer where status='ACTIVATE' order by teamIndex asc");
}

std::vector<UserFootballer> UserFootballerDao::listByTeamIndex(std::int32_t teamIndex) const {
	return queryCachObject<UserFootballer>(
		"select * from UserFootballer where status='ACTIVATE' and teamIndex=?", teamIndex);
}

std::optional<UserFootballer> UserFootballerDao::getBestActiveFootballer() const {
	return getCachObject<UserFootballer>("select t.* from (select * from UserFootballer where status='ACTIVATE') t "
										 "left join FootballerCard fc on t.footballerCardId=fc.id order by " +
		qualityOrder("fc.qualityType") + ", t.id asc limit 1");
}

void UserFootballerDao::putInTeam(UserFootballer& footballer, std::int32_t teamIndex) const {
	place(footballer, "ACTIVATE", teamIndex);
}

void UserFootballerDao::putOnBench(UserFootballer& footballer) const {
	place(footballer, "NORMAL", 0);
}

void UserFootballerDao::place(UserFootballer& footballer, const std::string& status, std::int32_t teamIndex) const {
	const auto move = [&](UserFootballer& moved) {
		moved.status = status;
		moved.teamIndex = teamIndex;
	};
	move(footballer);
	auto stored = getUserFootballerById(footballer.id);
	if (!stored) return;
	move(*stored);
	update(*stored);
}

std::vector<UserFootballer4Formation> UserFootballerDao::queryNormalFootballersByType(
	const std::string& teamPosition) const {
	return queryCachObjectWithoutValidate<UserFootballer4Formation>(
		"select t.* from (select * from UserFootballer where status='NORMAL') t "
		"left join FootballerCard fc on t.footballerCardId=fc.id where fc.position=? order by " +
			qualityOrder("fc.qualityType") + ", t.fightCapacity desc, t.footballerCardId asc",
		teamPosition);
}

std::optional<UserFootballer> UserFootballerDao::getBestNormalUserFootballer(const std::string& positionType) const {
	return getCachObject<UserFootballer>(
		"select t.* from (select * from UserFootballer where status='NORMAL') t "
		"left join FootballerCard fc on t.footballerCardId=fc.id where fc.position=? "
		"and fc.id not in (select footballerCardId from UserFootballer where status='ACTIVATE') order by " +
			qualityRank("fc.qualityType") + " desc limit 1",
		positionType);
}

std::vector<UserFootballer> UserFootballerDao::queryOnlineFootballersByType(const std::string& teamPosition) const {
	// `chongfu` marks a row that another copy of its card surpasses.
	return queryCachObject<UserFootballer>(
		"select t.*, (select count(1) from UserFootballer where footballerCardId=t.footballerCardId and "
		"((fightCapacity>t.fightCapacity) or (fightCapacity=t.fightCapacity and id<t.id)))!=0 as chongfu "
		"from (select * from UserFootballer uf where uf.status in ('NORMAL', 'ACTIVATE')) t "
		"left join FootballerCard fc on t.footballerCardId=fc.id where fc.position=? and chongfu=0 order by " +
			qualityOrder("fc.qualityType") + ", t.fightCapacity desc, t.footballerCardId asc",
		teamPosition);
}

std::vector<UserFootballer4Equipment> UserFootballerDao::queryOnlineFootballers() const {
	return queryCachObjectWithoutValidate<UserFootballer4Equipment>(
		ONLINE + " where fc.cardType='QIUYUAN'" + ONLINE_ORDER + ", t.footballerCardId asc");
}

std::optional<UserFootballer> UserFootballerDao::getCurrentFootballerCard4Equipment() const {
	const std::int64_t chosen = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	std::optional<UserFootballer> current =
		chosen != 0 ? getUserFootballerById(chosen) : getCachObject<UserFootballer>(ONLINE + ONLINE_ORDER + " limit 1");
	if (current) current->footballerCard = DaoManager::footballerCardDao->getById(current->footballerCardId);
	return current;
}

std::vector<UserFootballer> UserFootballerDao::listCanTrain() const {
	return queryCachObject<UserFootballer>(
		ONLINE + " where fc.cardType='QIUYUAN' and t.foreignAid=0" + ONLINE_ORDER + ", t.footballerCardId asc");
}

std::vector<UserFootballer> UserFootballerDao::countCanBeAwakeStuffByUserIdAndFootballerCardId(
	std::int64_t userId, std::int64_t footballerCardId, std::int64_t id) const {
	return queryCachObject<UserFootballer>("select * from UserFootballer where userId=? and footballerCardId=? "
										   "and status='NORMAL' and lockStatus=0 and evolveTimes=0 and id!=?",
		userId, footballerCardId, id);
}

std::optional<UserFootballer> UserFootballerDao::getBestFootballer4DevilTrain() const {
	return getCachObject<UserFootballer>("select ufb.* from UserFootballer as ufb,FootballerCard as fbc "
										 "where (ufb.status='NORMAL' or ufb.status='ACTIVATE') "
										 "and ufb.footballerCardId=fbc.id and fbc.cardType='QIUYUAN' and " +
		FOR_DEVIL_TRAINING + " order by " + DEFAULT_ORDER + ", ufb.level desc, ufb.footballerCardId asc limit 1");
}

std::optional<UserFootballer4Yuanfen> UserFootballerDao::getByFootballerId4Yuanfen(std::int64_t footballerId) const {
	return getCachObjectWithoutValidate<UserFootballer4Yuanfen>(
		"select t.id as footballerId, t.name as footballerName, t.position as position, (uf.id is not null) as owned, "
		"(uf.status is not null and uf.status='ACTIVATE') as active from (select * from FootballerCard where id=?) t "
		"left join UserFootballer uf on uf.footballerCardId=t.id order by active desc limit 1",
		footballerId);
}

std::optional<UserFootballerWithCard> UserFootballerDao::getUserFootballerWithCardById(std::int64_t id) const {
	return getCachObject<UserFootballerWithCard>(
		"select ufb.*,fbc.*,ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc "
		"where ufb.id=? and ufb.footballerCardId=fbc.id",
		id);
}

std::vector<UserFootballerWithCard> UserFootballerDao::queryUpdateUserFootballers(std::int64_t userId) const {
	return queryCachObject<UserFootballerWithCard>(withCards("ufb.level!=maxLevel and ufb.userId=?"), userId);
}

std::vector<UserFootballerWithCard> UserFootballerDao::queryUpdateUfbsByUserIdAndFootballerLevel(
	std::int64_t userId, std::int64_t footballerLevel) const {
	return queryCachObject<UserFootballerWithCard>(
		withCards("ufb.level!=maxLevel and ufb.userId=? and ufb.level<?"), userId, footballerLevel);
}

std::vector<UserFootballerWithCard> UserFootballerDao::queryCanAwakeFootballers(std::int64_t userId) const {
	return queryCachObjectWithoutValidate<UserFootballerWithCard>(
		withCards("ufb.userId=? and fbc.maxEvolve>0", "(ufb.level=ufb.maxLevel) desc, " + DEFAULT_ORDER), userId);
}

std::vector<UserFootballerWithCard> UserFootballerDao::queryCanRollFootballers(std::int64_t userId) const {
	return queryCachObjectWithoutValidate<UserFootballerWithCard>(withCards("ufb.userId=?"), userId);
}

std::vector<UserFootballer4Update> UserFootballerDao::queryUserFootballersForEaten(std::int64_t exceptId) const {
	return queryCachObjectWithoutValidate<UserFootballer4Update>(
		"select ufb.*, fbc.*, ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc "
		"where ufb.id!=? and ufb.status='NORMAL' and ufb.lockStatus=0 and ufb.footballerCardId=fbc.id and "
		"((fbc.cardType='QIUYUAN' and fbc.qualityType in ('WHITE', 'GREEN', 'BLUE')) or fbc.cardType='EXP') order by " +
			cardTypeOrder("fbc.cardType") + " desc, " + qualityOrder("fbc.qualityType") +
			" desc, ufb.level desc, ufb.footballerCardId asc",
		exceptId);
}

std::vector<UserFootballerWithCard> UserFootballerDao::queryLabFootballers(
	int qualityLevel, const std::vector<std::int64_t>& exceptIds) const {
	const std::string level = "(" + qualityRank("fbc.qualityType") + "-1)";
	std::string chosen;
	for (const std::int64_t id : exceptIds) chosen += (chosen.empty() ? "" : ", ") + engine::toText(id);
	return queryCachObjectWithoutValidate<UserFootballerWithCard>(
		"select ufb.*,fbc.*,ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc "
		"where ufb.status='NORMAL' and ufb.lockStatus=0 and ufb.foreignAid=0 and ufb.footballerCardId=fbc.id "
		"and fbc.cardType='QIUYUAN' and " +
			level + (chosen.empty() ? ">=?" : "=? and ufb.id not in(" + chosen + ")") + " order by " + level +
			" desc, " + positionOrder("fbc.position") + ", ufb.level desc, ufb.footballerCardId asc",
		qualityLevel);
}

std::vector<UserFootballerWithCard> UserFootballerDao::queryUserFootballers4DevilTrain(
	const std::string& position) const {
	return queryCachObject<UserFootballerWithCard>(withCards("fbc.position=? and " + FOR_DEVIL_TRAINING), position);
}

std::vector<UserFootballer4Sell> UserFootballerDao::listCanSell() const {
	return queryCachObjectWithoutValidate<UserFootballer4Sell>(DISPENSABLE + " order by t.isYuanfen asc, " +
		qualityOrder("fc.qualityType") + ", t.level desc, " + positionOrder("fc.position") +
		", t.footballerCardId asc");
}

std::vector<UserFootballer4Trade> UserFootballerDao::listCanTrade() const {
	return queryCachObjectWithoutValidate<UserFootballer4Trade>(DISPENSABLE +
		" where fc.cardType='QIUYUAN' and fc.qualityType in ('ORANGE', 'PURPLE', 'RED') order by t.isYuanfen asc, " +
		qualityOrder("fc.qualityType") + " desc, t.level asc, " + positionOrder("fc.position") +
		", t.footballerCardId asc");
}

std::vector<UserFootballer4Update> UserFootballerDao::listAllForeignAids() const {
	return queryCachObject<UserFootballer4Update>(
		"select ufb.*, fbc.*, ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc "
		"where ufb.foreignAid=1 and ufb.footballerCardId=fbc.id order by footballerCardId desc");
}

std::optional<UserFootballerWithCard> UserFootballerDao::selectOneForeignAidUserFootballerByPosition(
	const std::string& position) const {
	return getCachObject<UserFootballerWithCard>(
		"select ufb.*,fbc.*,ufb.id as ufbId from UserFootballer as ufb,FootballerCard as fbc "
		"where ufb.foreignAid=1 and ufb.footballerCardId=fbc.id and fbc.position=? order by random() limit 1",
		position);
}

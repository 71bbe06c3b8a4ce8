#include "game/data/activity/UserActivityDetailsDao.h"

TABLE(UserActivityDetails, .group = TableGroup::User, .key = "id",
	.updates = "currentProgress, finished, received, finishDateTime", .indexes = {"activityId"},
	.changes = {Add, Update})

std::vector<UserActivityDetails> UserActivityDetailsDao::listAllByActivity(std::int64_t activityId) const {
	return queryCachObject<UserActivityDetails>(
		"select * from UserActivityDetails where activityId=? order by received asc, id asc", activityId);
}

std::vector<UserActivityDetails> UserActivityDetailsDao::listAllByActivityKeepOrder(std::int64_t activityId) const {
	return queryCachObject<UserActivityDetails>(
		"select * from UserActivityDetails where activityId=? order by id asc", activityId);
}

std::vector<UserActivityDetails> UserActivityDetailsDao::listAll4DailyType(
	std::int64_t activityId, engine::DateTime dayStart) const {
	return queryCachObjectWithoutValidate<UserActivityDetails>(
		"select uad.id,uad.activityId,uad.activityDetailsId,ad.rewardId,uad.finished,uad.received,ad.target "
		"from ActivityDetails ad left join (select * from UserActivityDetails where finishDateTime>=? and "
		"activityId=?) uad "
		"on ad.id=uad.activityDetailsId where ad.activityId=? order by ad.id asc",
		dayStart, activityId, activityId);
}

std::optional<UserActivityDetails> UserActivityDetailsDao::getUserActivityDetails(
	std::int64_t activityId, bool finished, bool received, engine::DateTime dayStart) const {
	return getCachObject<UserActivityDetails>("select * from UserActivityDetails where finishDateTime >= ? and "
											  "activityId = ? and finished=? and received=? limit 1",
		dayStart, activityId, finished, received);
}

std::vector<UserActivityDetails> UserActivityDetailsDao::listTop2ByActivity(std::int64_t activityId) const {
	return queryCachObject<UserActivityDetails>(
		"select * from UserActivityDetails where activityId=? order by target asc, id asc limit 2", activityId);
}

bool UserActivityDetailsDao::hasFinishedButUnreceivedRecord(std::int64_t activityId) const {
	return scalar("select count(*)>0 from UserActivityDetails where activityDetailsId in (select id from "
				  "ActivityDetails where activityId=? and cashPrice=0) and finished=1 and received=0",
			   activityId) > 0;
}

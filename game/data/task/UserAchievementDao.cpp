#include "game/data/task/UserAchievementDao.h"

FIELDS_OF(UserAchievement, id, achievementId, finished, status)

TABLE(UserAchievement, .group = TableGroup::User, .key = "id", .updates = "finished, status", .changes = {Update})

std::vector<UserAchievement> UserAchievementDao::listByTypeId(std::int64_t mainTypeId) const {
	return queryCachObject<UserAchievement>(
		"select t.* from (select * from UserAchievement) t left join Achievement a on t.achievementId=a.id where "
		"a.mainTypeId=? order by case t.status when 'COMPLETED' then 0 when 'DOING' then 1 when 'RECEIVED' then 2 else "
		"10 end asc, orderIndex asc, a.id asc",
		mainTypeId);
}

bool UserAchievementDao::checkHasCompletedAchievement() const {
	return scalar("select count(*) from UserAchievement where status='COMPLETED'") > 0;
}

bool UserAchievementDao::checkHasCompletedAchievementWithMainType(std::int64_t mainTypeId) const {
	return scalar("select count(*) from (select * from UserAchievement) t left join Achievement a on "
				  "t.achievementId=a.id where a.mainTypeId=? and t.status='COMPLETED' ",
			   mainTypeId) > 0;
}

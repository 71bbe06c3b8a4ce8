#include "game/data/player/UserTutorialDao.h"

TABLE(UserTutorial, .group = TableGroup::User, .key = "id", .updates = "finished")

void UserTutorialDao::insert(UserTutorial row, std::int64_t userId) const {
	row.userId = userId;
	TableDao::insert(row);
}

void UserTutorialDao::insert(const std::vector<UserTutorial>& rows, std::int64_t userId) const {
	for (const UserTutorial& row : rows) insert(row, userId);
}

std::vector<UserTutorial> UserTutorialDao::listCommonOrderUnfinished(std::int64_t userId) const {
	return queryCachObjectWithoutValidate<UserTutorial>(
		"select * from UserTutorial where userId=? and mainType=0 and finished=0 order by tutorialType asc", userId);
}

std::vector<UserTutorial> UserTutorialDao::listQiuchangUnfinished(std::int64_t userId) const {
	return queryCachObjectWithoutValidate<UserTutorial>(
		"select * from UserTutorial where userId=? and mainType=1 and finished=0 order by tutorialType asc", userId);
}

std::vector<UserTutorial> UserTutorialDao::listCommonDisorderUnfinished(std::int64_t userId) const {
	return queryCachObjectWithoutValidate<UserTutorial>(
		"select * from UserTutorial where userId=? and mainType=2 and finished=0 order by tutorialType asc", userId);
}

std::vector<UserTutorial> UserTutorialDao::listAllFinished(std::int64_t userId) const {
	return queryCachObjectWithoutValidate<UserTutorial>(
		"select * from UserTutorial where userId=? and finished=1 order by id asc", userId);
}

std::int32_t UserTutorialDao::countOrderUnfinishedBeforeType(std::int32_t tutorialType, std::int64_t userId) const {
	return scalar("select count(*) from UserTutorial where userId=? and mainType=0 and finished=0 and tutorialType<?",
		userId, tutorialType);
}

std::optional<UserTutorial> UserTutorialDao::getByTutorialType(std::int32_t tutorialType, std::int64_t userId) const {
	return getCachObjectWithoutValidate<UserTutorial>(
		"select * from UserTutorial where userId=? and tutorialType=?", userId, tutorialType);
}

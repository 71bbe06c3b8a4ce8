#include "game/data/task/SignRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(SignReward, .group = TableGroup::GameData, .indexes = {"typeName"})
ACCESS_OBJECT(SignRewardDao, signRewardDao)

std::vector<SignReward> SignRewardDao::listByType(const std::string& typeName) const {
	return queryCachObject<SignReward>("select * from SignReward where typeName=? order by id asc", typeName);
}

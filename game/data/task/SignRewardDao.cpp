#include "game/data/task/SignRewardDao.h"

TABLE(SignReward, .group = TableGroup::GameData, .indexes = {"typeName"})

std::vector<SignReward> SignRewardDao::listByType(const std::string& typeName) const {
	return queryCachObject<SignReward>("select * from SignReward where typeName=? order by id asc", typeName);
}

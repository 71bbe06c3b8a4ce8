#include "game/data/growth/UserDevilTrainDao.h"

TABLE(UserDevilTrain, .group = TableGroup::User, .key = "id", .changes = {Add, Update, Remove})

std::vector<UserDevilTrain> UserDevilTrainDao::listAll() const {
	return queryCachObject<UserDevilTrain>(
		"select * from UserDevilTrain where status!=? order by id asc", UserDevilTrain::STA_GIVE_UP);
}

std::optional<UserDevilTrain> UserDevilTrainDao::findById(std::int64_t id) const {
	return getCachObject<UserDevilTrain>("select * from UserDevilTrain where id=?", id);
}

#include "game/data/social/UserMailDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserMail, .group = TableGroup::User, .key = "id", .updates = "status, readOrReceiveTimeFormate")
ACCESS_OBJECT(UserMailDao, userMailDao)

std::optional<UserMail> UserMailDao::getRecordById(std::int64_t id) const {
	return getCachObject<UserMail>("select * from UserMail where id=?", id);
}

std::optional<UserMail> UserMailDao::getLastRecord() const {
	return getCachObject<UserMail>("select * from UserMail order by id desc limit 1");
}

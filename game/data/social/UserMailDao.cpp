#include "game/data/social/UserMailDao.h"

#include "game/data/database/DaoManager.h"
#include "game/data/reward/CodeRewardDetailDao.h"
#include "game/data/reward/RewardDetailDao.h"

TABLE(UserMail, .group = TableGroup::User, .key = "id", .updates = "status, readOrReceiveTimeFormate")
ACCESS_OBJECT(UserMailDao, userMailDao)

void UserMailDao::insertIfNecessary(const std::vector<UserMail>& mails) const {
	for (const UserMail& mail : mails) {
		if (getRecordById(mail.id)) continue;
		TableDao::insertIfNecessary({mail});
		if (mail.giftMail)
			DaoManager::codeRewardDetailDao->insertIfNecessary(mail.rewardDetails);
		else
			DaoManager::rewardDetailDao->insertForce(mail.rewardDetails);
	}
}

std::optional<UserMail> UserMailDao::getRecordById(std::int64_t id) const {
	return getCachObject<UserMail>("select * from UserMail where id=?", id);
}

std::optional<UserMail> UserMailDao::getLastRecord() const {
	return getCachObject<UserMail>("select * from UserMail order by id desc limit 1");
}

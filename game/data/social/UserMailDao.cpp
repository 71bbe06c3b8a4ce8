#include "game/data/social/UserMailDao.h"

#include "game/data/reward/CodeRewardDetailDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/time/GameTime.h"

FIELDS_OF(UserMail, id, userId, mailId, sender, status, mailTitle, mailContent, rewardId, createTimeFormate,
	reserveTimeFormate, readOrReceiveTimeFormate, giftMail, rewardDetails)

TABLE(UserMail, .group = TableGroup::User, .key = "id", .updates = "status, readOrReceiveTimeFormate",
	.changes = {Add, Update, Remove}, .receive = &UserMailDao::receive)

void UserMailDao::receive(Change change, const UserMail& mail) const {
	if (change != Change::Add) return table().apply(change, mail);
	if (getRecordById(mail.id)) return;
	remove(mail); // a row with a wrong checksum would stand beside the new one and spoil every list
	insert(mail);
	if (mail.giftMail)
		DaoManager::codeRewardDetailDao->insertIfNecessary(mail.rewardDetails);
	else
		DaoManager::rewardDetailDao->insertForce(mail.rewardDetails);
}

std::optional<UserMail> UserMailDao::getRecordById(std::int64_t id) const {
	return getCachObject<UserMail>("select * from UserMail where id=?", id);
}

std::optional<UserMail> UserMailDao::getLastRecord() const {
	return getCachObject<UserMail>("select * from UserMail order by id desc limit 1");
}

std::vector<UserMail> UserMailDao::listTopMails(std::int32_t limit) const {
	const engine::DateTime now = GameTime::instance().currentTime();
	return queryCachObject<UserMail>(
		"select * from UserMail where createTimeFormate<? and reserveTimeFormate>? "
		"and (readOrReceiveTimeFormate='' or readOrReceiveTimeFormate>?) and status!='DELETE' "
		"order by readOrReceiveTimeFormate asc, reserveTimeFormate asc, id asc limit ?",
		now, now, now.addDays(-1), limit);
}

std::int32_t UserMailDao::getUnreadMailCount() const {
	return scalar("select count(*) from UserMail where readOrReceiveTimeFormate=''");
}

#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/social/UserMail.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserMailDao : public TableDao<UserMail> {
public:
	// Stores the items of the reward, too. The server repeats mails; those already stored stay as they are.
	void receive(Change change, const UserMail& mail) const;

	std::optional<UserMail> getRecordById(std::int64_t id) const;
	std::optional<UserMail> getLastRecord() const;
	// What the player sees: unread ones first. Read ones stay for a day.
	std::vector<UserMail> listTopMails(std::int32_t limit) const;
	std::int32_t getUnreadMailCount() const;
};
ACCESS(UserMailDao, userMailDao)

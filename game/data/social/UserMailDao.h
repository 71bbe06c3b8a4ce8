#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/social/UserMail.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserMailDao : public TableDao<UserMail> {
public:
	// With what is in them. The server repeats mails; those that are stored already stay as they are.
	void receive(Change change, const UserMail& mail) const;

	std::optional<UserMail> getRecordById(std::int64_t id) const;
	std::optional<UserMail> getLastRecord() const;
	// What the player sees: first the unread ones. Read ones stay for a day.
	std::vector<UserMail> listTopMails(std::int32_t limit) const;
	std::int32_t getUnreadMailCount() const;
};
ACCESS(UserMailDao, userMailDao)

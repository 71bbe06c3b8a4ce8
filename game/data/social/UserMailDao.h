#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/social/UserMail.h"

#include <cstdint>
#include <optional>

class UserMailDao : public TableDao<UserMail> {
public:
	// New mails bring the details of their rewards with them.
	void insertIfNecessary(const std::vector<UserMail>& mails) const;

	std::optional<UserMail> getRecordById(std::int64_t id) const;
	std::optional<UserMail> getLastRecord() const;
};

#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/UserBuff.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class UserBuffDao : public TableDao<UserBuff> {
public:
	std::optional<UserBuff> getByTypeAndLinkId(const std::string& type, std::int64_t linkId) const;
	// Those in effect now.
	std::vector<UserBuff> listActiveBuff() const;
	// One for each type granted by an event, with only its type filled in.
	std::vector<UserBuff> listActiveEventBuff() const;
};
ACCESS(UserBuffDao, userBuffDao)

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
	// Those that count now.
	std::vector<UserBuff> listActiveBuff() const;
	// Of those that events gave one for each type, with nothing but the type.
	std::vector<UserBuff> listActiveEventBuff() const;
};
ACCESS(UserBuffDao, userBuffDao)

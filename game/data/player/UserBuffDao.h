#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/UserBuff.h"

#include <cstdint>
#include <optional>
#include <string>

class UserBuffDao : public TableDao<UserBuff> {
public:
	std::optional<UserBuff> getByTypeAndLinkId(const std::string& type, std::int64_t linkId) const;
};

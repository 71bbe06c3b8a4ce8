#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/QiutanReward.h"

#include <cstdint>
#include <optional>

class QiutanRewardDao : public TableDao<QiutanReward> {
public:
	std::optional<QiutanReward> getById(std::int64_t id) const;
};
ACCESS(QiutanRewardDao, qiutanRewardDao)

#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/QiutanActivityReward.h"

#include <vector>

class QiutanActivityRewardDao : public TableDao<QiutanActivityReward> {
public:
	std::int64_t getCurrentActivityId() const; // 0 for none
	std::vector<QiutanActivityReward> listAll() const;
	void clearAll() const { clear(); }
};
ACCESS(QiutanActivityRewardDao, qiutanActivityRewardDao)

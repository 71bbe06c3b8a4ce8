#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/SignReward.h"

#include <string>
#include <vector>

class SignRewardDao : public TableDao<SignReward> {
public:
	std::vector<SignReward> listByType(const std::string& typeName) const;
};
ACCESS(SignRewardDao, signRewardDao)

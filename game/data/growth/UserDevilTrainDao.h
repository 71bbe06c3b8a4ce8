#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/UserDevilTrain.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserDevilTrainDao : public TableDao<UserDevilTrain> {
public:
	// Without those that were given up.
	std::vector<UserDevilTrain> listAll() const;
	std::optional<UserDevilTrain> findById(std::int64_t id) const;
	void deleteAll() const { clear(); }
};
ACCESS(UserDevilTrainDao, userDevilTrainDao)

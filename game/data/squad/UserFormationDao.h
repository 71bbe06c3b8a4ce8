#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/UserFormation.h"
#include "game/data/squad/UserFormationView.h"

#include <cstdint>
#include <vector>

class UserFormationDao : public TableDao<UserFormation> {
public:
	// Every formation there is.
	std::vector<UserFormationView> listAllFormation(std::int64_t userId) const;
};
ACCESS(UserFormationDao, userFormationDao)

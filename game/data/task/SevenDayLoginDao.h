#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/task/SevenDayLogin.h"

#include <vector>

class SevenDayLoginDao : public TableDao<SevenDayLogin> {
public:
	std::vector<SevenDayLogin> listAll() const;
};
ACCESS(SevenDayLoginDao, sevenDayLoginDao)

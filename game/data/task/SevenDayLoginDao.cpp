#include "game/data/task/SevenDayLoginDao.h"

#include "game/data/database/DaoManager.h"

TABLE(SevenDayLogin, .group = TableGroup::GameData)
ACCESS_OBJECT(SevenDayLoginDao, sevenDayLoginDao)

std::vector<SevenDayLogin> SevenDayLoginDao::listAll() const {
	return queryCachObject<SevenDayLogin>("select * from SevenDayLogin order by loginDays asc");
}

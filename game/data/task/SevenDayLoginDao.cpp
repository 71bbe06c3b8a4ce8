#include "game/data/task/SevenDayLoginDao.h"

TABLE(SevenDayLogin, .group = TableGroup::GameData)

std::vector<SevenDayLogin> SevenDayLoginDao::listAll() const {
	return queryCachObject<SevenDayLogin>("select * from SevenDayLogin order by loginDays asc");
}

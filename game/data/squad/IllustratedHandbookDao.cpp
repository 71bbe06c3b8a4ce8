#include "game/data/squad/IllustratedHandbookDao.h"

#include "game/data/database/DaoManager.h"

TABLE(IllustratedHandbook, .group = TableGroup::User)
ACCESS_OBJECT(IllustratedHandbookDao, illustratedHandbookDao)

std::int32_t IllustratedHandbookDao::countAll() const {
	return scalar("select count(*) from IllustratedHandbook");
}

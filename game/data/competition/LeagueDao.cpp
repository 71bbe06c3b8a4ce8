#include "game/data/competition/LeagueDao.h"

#include "game/data/database/DaoManager.h"

TABLE(League, .group = TableGroup::Activity)
ACCESS_OBJECT(LeagueDao, leagueDao)

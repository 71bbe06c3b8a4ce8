#pragma once

#include "game/data/competition/League.h"
#include "game/data/database/TableDao.h"

class LeagueDao : public TableDao<League> {};

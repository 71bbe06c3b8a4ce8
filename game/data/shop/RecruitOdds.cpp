#include "game/data/shop/RecruitOdds.h"

#include "game/data/database/Table.h"

TABLE(RecruitOdds, .group = TableGroup::Host)

#include "game/data/club/ConsortiumDao.h"

TABLE(Consortium, .group = TableGroup::GameData)

std::vector<Consortium> ConsortiumDao::listAll() const {
	return queryCachObject<Consortium>("select * from Consortium order by unlockBusinessLevel asc");
}

std::vector<Consortium> ConsortiumDao::listByUnlockBusinessLevel(std::int32_t unlockBusinessLevel) const {
	return queryCachObject<Consortium>(
		"select * from Consortium where unlockBusinessLevel<=? order by unlockBusinessLevel asc", unlockBusinessLevel);
}

#include "game/data/squad/UserSpallDao.h"

#include "game/data/squad/SortOrders.h"

FIELDS_OF(UserSpall, id, footballerId, count, fameExp, synthetizeCount, popuLimitCount)

TABLE(UserSpall, .group = TableGroup::User, .key = "id", .updates = "count", .changes = {Add, Update})

bool UserSpall::canSynthetize(std::int64_t leftPopu) const {
	const bool limited = popuLimitCount > 0 && popuLimitCount < leftPopu;
	return count + (limited ? popuLimitCount : leftPopu) >= synthetizeCount;
}

std::vector<UserSpall> UserSpallDao::listAll() const {
	return queryCachObject<UserSpall>("select us.* from UserSpall us, FootballerCard fbc "
									  "where us.count > 0 and us.footballerId = fbc.id order by " +
		qualityOrder("fbc.qualityType") + ", us.count desc, us.id asc");
}

std::int32_t UserSpallDao::countAll() const {
	return scalar("select count(*) from UserSpall where count>0");
}

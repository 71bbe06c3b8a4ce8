#include "game/data/activity/ActivityDetails4VipDiscountDao.h"

TABLE(ActivityDetails4VipDiscount, .group = TableGroup::Activity)

std::vector<ActivityDetails4VipDiscount> ActivityDetails4VipDiscountDao::listByActivityId(
	std::int64_t activityId) const {
	return queryCachObject<ActivityDetails4VipDiscount>(
		"select t.*, (uvr.buyReward is not null and uvr.buyReward) as received from (select * from "
		"ActivityDetails4VipDiscount where activityId=?) t left join UserVipRecord uvr on t.vipLevel=uvr.vipLevel "
		"order by received asc, t.vipLevel asc",
		activityId);
}

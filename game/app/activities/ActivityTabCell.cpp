#include "game/app/activities/ActivityTabCell.h"

#include "game/app/VHConstanString.h"
#include "game/app/services/RedPointUtil.h"

BOUND_MEMBERS(ActivityTabCell, imageSprite, nameLabel, selectedObject, redPoint)
BOUND_HANDLERS(ActivityTabCell, clickTab)

void ActivityTabCell::show(const std::string& image, const std::string& name) {
	imageSprite->setSprite(image);
	nameLabel->setText(name);
}

void ActivityTabCell::initView() {
	using Names = VHConstanString;
	if (viewName == Names::VIEW_ZHILIAO)
		redPoint->setActive(RedPointUtil::showZhiliao());
	else if (viewName == Names::VIEW_ACTIVITY_EVENT)
		redPoint->setActive(RedPointUtil::showUserEvent());
	else if (viewName == Names::VIEW_GROWTH_FUND)
		redPoint->setActive(RedPointUtil::showActivityTabRedPoint4GrowthFund());
	else if (viewName == Names::VIEW_DAILY_RECHARGE)
		redPoint->setActive(RedPointUtil::showActivityTabRedPoint4Daily(activityId));
	else if (activityId > 0)
		redPoint->setActive(RedPointUtil::showActivityTabRedPoint(activityId));
}

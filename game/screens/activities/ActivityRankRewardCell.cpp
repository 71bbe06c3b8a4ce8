#include "game/screens/activities/ActivityRankRewardCell.h"

#include "game/app/VHConstanString.h"
#include "game/app/services/ForwardUtil.h"
#include "game/data/competition/RankGradeDao.h"

void ActivityRankRewardCell::init(const UserActivityDetails& details) {
	const auto grade = std::int32_t(details.target);
	section->init(grade);
	const auto row = DaoManager::rankGradeDao->getByRankLevel(grade);
	sectionRewardLabel->setText(interfaceText("activityRank.condition", row ? row->localizedRankName() : ""));
	ActivityRewardCell::init(details);
}

void ActivityRankRewardCell::initButton() {
	userActivityDetails.finished ? ActivityRewardCell::initButton() : showWay("common.go");
}

void ActivityRankRewardCell::clickUnfinished() {
	ForwardUtil::forward(VHConstanString::VIEW_RANKING_MATCH);
}

#include "game/screens/tasks/SignView.h"

#include "game/data/task/UserMonthSignRewardDao.h"
#include "game/data/task/UserWeekSignRewardDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Rewards.h"
#include "game/screens/tasks/DaySignRewardCell.h"
#include "game/screens/tasks/SignBoxCell.h"

#include "engine/core/Log.h"

#include <algorithm>

using engine::toText;

BOUND_MEMBERS(SignView, content, retry, continueDaysLabel, monthDaysLabel, daysRewardCells, continueSignBoxCells,
	monthSignBoxCells)
BOUND_HANDLERS(SignView, initView)

Routine SignView::_loadSignData() {
	Answer<LoadUserSignInfoResponse> loaded(Net::URL_LOAD_USER_SIGN_INFO);
	co_await loaded;
	retry->setActive(!loaded->success);
	if (!loaded->success) {
		engine::logWarning("load user sign info error : " + loaded->message);
		co_return;
	}
	content->setActive(true);
	const LoadUserSignInfoData& info = loaded->data;
	continueDaysLabel->setText(toText(info.currentContinueSignDays) + interfaceText("sign.day"));
	monthDaysLabel->setText(toText(info.userMonthSign.signTimes) + interfaceText("sign.day"));

	fill(daysRewardCells, info.userSigns, [&](DaySignRewardCell& cell, const UserSign& day, int index) {
		cell.initCell(day, index, info.currentRoundDay);
	});
	fill(continueSignBoxCells, info.userWeekSignRewards,
		[](SignBoxCell& cell, const UserWeekSignReward& box, int) { cell.initCell4Week(box); });
	fill(monthSignBoxCells, info.userMonthSignRewards,
		[](SignBoxCell& cell, const UserMonthSignReward& box, int) { cell.initCell4Month(box); });
	// The home screen's red point looks at the stored boxes.
	for (const auto& box : info.userWeekSignRewards) DaoManager::userWeekSignRewardDao->update(box);
	for (const auto& box : info.userMonthSignRewards) DaoManager::userMonthSignRewardDao->update(box);
}

template <class Cell, class Rows, class Init>
void SignView::fill(const std::vector<Ref<Cell>>& cells, const Rows& rows, Init init) {
	for (std::size_t i = 0; i < std::min(cells.size(), rows.size()); ++i) {
		init(*cells[i], rows[i], int(i));
		cells[i]->refreshHandler.clear();
		cells[i]->refreshHandler.add({this, &SignView::initView});
	}
}

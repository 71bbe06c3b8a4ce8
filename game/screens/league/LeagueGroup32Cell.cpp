#include "game/screens/league/LeagueGroup32Cell.h"

#include "game/data/competition/UserBetRecordDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/screens/league/TeamIconCell.h"

#include <algorithm>

void LeagueGroup32Cell::initCell(const std::vector<UserLeagueView>& group, bool showBetTip, ClickHandler handler) {
	groupUsers = group;
	clickHandler = std::move(handler);
	groupIndexLabel->setText(group.front().getGroupDesc());
	tipsObject->setActive(showBetTip);
	const bool isOwn = std::ranges::find(group, currentPlayer().id, &UserLeagueView::userId) != group.end();
	selectedFrameSprite->setActive(isOwn);
	if (isOwn) groupCellBgSprite->setSprite("bg_group32_green");
	refreshCell();
}

void LeagueGroup32Cell::refreshCell() {
	const UserLeagueView& first = groupUsers.front();
	const auto bet =
		DaoManager::userBetRecordDao->getByLeaguePhaseSubGroup(first.leagueId, first.phase, first.subGroup);
	teamGrid->node().destroyChildren();
	for (const UserLeagueView& team : groupUsers)
		Layout::create<TeamIconCell>("Prefabs/teamIconCell", &teamGrid->node()).initCell(team, bet);
	teamGrid->arrange();
}

void LeagueGroup32Cell::OnSelected() {
	tipsObject->setActive(false);
	clickHandler(groupUsers);
}

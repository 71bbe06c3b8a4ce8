#include "game/screens/ranking/RankDetailView.h"

#include "game/app/MainController.h"
#include "game/app/display/StonePicture.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"

#include <algorithm>

void RankDetailView::preInit(const PvpUserWithRank& user, std::int32_t place) {
	userId = user.userId;
	pvpUserWithRank = user;
	index = place;
}

void RankDetailView::onStart() {
	formationContainer->selectHandler.add({this, &RankDetailView::selectHandler});
	start("load", load());
}

Routine RankDetailView::load() {
	const FormFields form{{"pvpUserId", std::to_string(userId)}};
	if (index > 0) {
		Answer<PvpUserFootballersResponse> team(Net::URL_LIST_PVP_USER_ACTIVATE_FOOTBALLERS, form);
		co_await team;
		if (team->success) show(team->data);
		co_return;
	}
	Answer<PvpUserFootballerWithRankResponse> team(Net::URL_LIST_PVP_USER_ACTIVATE_FOOTBALLERS_WITH_RANK, form);
	co_await team;
	if (!team->success) co_return;
	pvpUserWithRank = team->data.pvpUserWithRank;
	index = team->data.rankIndex;
	show(team->data);
}

void RankDetailView::show(const PvpUserFootballersResponseData& team) {
	content->setActive(true);
	friendButton->setActive(userId != currentPlayer().id);
	level->setText("LV" + std::to_string(pvpUserWithRank.level));
	fightCapacity->setText(std::to_string(pvpUserWithRank.totalFightCapacity));
	ranking->setText(index > 0 ? std::to_string(index) : interfaceText("pvp.rank.not.in.ranking.board"));
	teamName->setText(pvpUserWithRank.teamName);
	icon->setSprite(pvpUserWithRank.icon);
	iconBg->setSprite(pvpUserWithRank.iconBg);

	pvpUserYuanfenStones = team.yuanfenStones;
	for (const PvpYuanfenView& active : pvpUserYuanfenStones) {
		const auto stone = DaoManager::yuanfenStoneDao->getById(active.yuanfenStoneId);
		if (!stone || active.activeIndex < 1 || active.activeIndex > std::ssize(yuanfenStones)) continue;
		Sprite& place = *yuanfenStones[std::size_t(active.activeIndex - 1)];
		place.setActive(true);
		place.setSprite(stonePicture(*stone));
	}
	pvpFootballerModelAndAttribute->preInit(pvpUserWithRank.getGrade());
	formationContainer->show(pvpUserWithRank.formationId, team.userFootballers);
}

void RankDetailView::selectHandler(RankDetailCell& cell) {
	if (currentCell) currentCell->changeSelect(false);
	currentCell = &cell;
	cell.changeSelect(true);
	pvpFootballerModelAndAttribute->init(cell.userFootballer);
}

void RankDetailView::clickStoneByIndex(std::int32_t slot) const {
	const auto active = std::ranges::find(pvpUserYuanfenStones, slot, &PvpYuanfenView::activeIndex);
	if (active == pvpUserYuanfenStones.end()) return;
	if (const auto stone = DaoManager::yuanfenStoneDao->getById(active->yuanfenStoneId))
		MainController::instance().showDescription(
			stone->localizedName(), interfaceText("common.item.tip.desc"), stone->localizedTip(), stonePicture(*stone));
}

Routine RankDetailView::clickFriend() {
	Answer<VHResponse> asked(Net::URL_FRIEND_REQUEST_SEND, {{"requestId", std::to_string(userId)}});
	co_await asked;
	if (asked->success)
		MainController::instance().showToastMessage(interfaceText("pvp.rank.view.team.info.makeFriend.tip"));
}

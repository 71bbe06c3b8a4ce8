#include "game/screens/endless/EndlessPveRankView.h"

#include "game/app/MainController.h"
#include "game/app/display/Amount.h"
#include "game/data/App.h"
#include "game/data/competition/PvpRewardDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Endless.h"
#include "game/screens/endless/EndlessPveRankCell.h"

void EndlessPveRankView::init(const PvpUser& player, const UserEndless& endless, const std::vector<PvpUser>& top) {
	pvpUser = player;
	userEndless = endless;
	topPvpUsers = top;
}

Routine EndlessPveRankView::initView() {
	showPlayer();
	showYesterday();
	co_await nextFrame();
	int place = 0;
	for (const PvpUser& user : topPvpUsers)
		Layout::create<EndlessPveRankCell>("Prefabs/endlessPveRankCell", &table->node()).init(user, ++place);
	table->arrange();
}

void EndlessPveRankView::showPlayer() {
	fightCapacity->setText(shortAmount(pvpUser.fightCapacity));
	teamName->setText(pvpUser.teamName);
	level->setText(std::to_string(pvpUser.level));
	icon->setSprite(pvpUser.icon);
	iconBg->setSprite(pvpUser.iconBg);
	section->init(pvpUser.grade);
	const std::int32_t best = userEndless.historyMaxRanking;
	historyMaxRanking->setText(best > 0 ? std::to_string(best) : interfaceText("endless.nothing"));
	historyMaxTollgateIndex->setText(std::to_string(userEndless.historyMaxEndlessIndex));
}

void EndlessPveRankView::showYesterday() {
	const std::int64_t place = userEndless.yesterdayRanking;
	yesterdayRanking->setText(place > 0 ? std::to_string(place) : interfaceText("endless.nothing"));
	receiveButton->setUsable(userEndless.hasUnreceivedRankReward());
	pvpReward = place > 0 ? DaoManager::pvpRewardDao->getRecordByRankAndType(place, place, PvpReward::ENDLESS_TYPE)
						  : std::nullopt;
	rewardObject->setActive(pvpReward.has_value());
	if (!pvpReward) return receiveButton->setUsable(false);
	for (const RewardDetail& row : DaoManager::rewardDetailDao->listByRewardId(pvpReward->rewardId))
		(row.isGoldReward() ? yesterdayRewardGold : yesterdayRewardCash)->setText(std::to_string(row.amount));
}

Routine EndlessPveRankView::clickReceiveRankReward() {
	Answer<EndlessRankingRewardResponse> received(Net::URL_RECEIVE_ENDLESS_RANKING_REWARD, FormFields{});
	co_await received;
	if (!received->success) co_return;
	userEndless = received->data.userEndless;
	showYesterday(); // which may be another day by now
	if (userEndless.yesterdayRanking > 0) App::sharedApp.showEndlessRankRedPoint = !userEndless.rewardReceive;
	userEndlessChangeHandler(userEndless);
	if (pvpReward) MainController::instance().showRewardAnimation(pvpReward->rewardId, 0);
}

#include "game/screens/club/FansView.h"

#include "game/app/MainController.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/services/MusicManager.h"
#include "game/data/club/BusinessDao.h"
#include "game/data/club/FanActivitySpendDao.h"
#include "game/data/club/FanLevelDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

void FansView::onStart() {
	_initView();
	start("refresh", _refreshFanActivity());
}

void FansView::_initView() {
	showFans();
	showEvents();
	showCosts();
}

void FansView::showFans() {
	const User user = currentPlayer();
	const auto level = DaoManager::fanLevelDao->getFanLevelById(user.fanLevel);
	fanLevelLabel->setText(level ? std::to_string(user.fanLevel) : "-");
	fanExp->setActive(level.has_value());
	if (level) fanExp->show(user.fanExp, level->expEnd);
	levelDescLabel->setText(level ? CachObject::localized(level->desc) : "");
	nextLevelDescLabel->setText(level ? CachObject::localized(level->nextDesc) : "");
}

void FansView::showEvents() {
	const User user = currentPlayer();
	const auto tunables = DaoManager::gameDataDao->getGameData();
	const auto business = DaoManager::businessDao->getCurrentBusiness(user.businessLevel);
	const std::int32_t left = business ? business->activityCount - user.fanActivityCountToday : 0;
	leftLabel->setText(std::to_string(left));
	businessLevelLabel->setText(
		std::to_string(user.businessLevel) + "/" + std::to_string(tunables ? tunables->maxBusinessLevel : 0));
	businessDescLabel->setText(
		business && !business->nextActivityDesc.empty() ? CachObject::localized(business->nextActivityDesc) : "");

	const bool festivals = currentAllowances().openHighFans;
	for (std::size_t i = 0; i < buttons.size(); ++i) buttons[i]->setUsable(left > 0 && (i < 2 || festivals));
	spokesman->setSprite(festivals ? "prolocutor" : "prolocutor_disabled");
	const auto opens = DaoManager::vipConfigDao->limitByOpenHighFans();
	vipHint->setActive(!festivals && opens);
	if (opens) vipHint->setText(interfaceText("fans.vipLimit", opens->level));
}

void FansView::showCosts() {
	for (const FanActivitySpend& event : DaoManager::fanActivitySpendDao->listAll())
		if (event.id >= 1 && event.id <= std::int64_t(costs.size())) {
			const auto place = std::size_t(event.id - 1);
			costs[place]->show(event.priceType == "GOLD" ? "gameCoin" : "cashCoin", event.cost);
			gains[place]->setText(interfaceText("fans.event." + std::to_string(event.id), event.addedFans));
		}
}

Routine FansView::_doAddFans(int id) {
	Answer<VhDataChangeResponse> added(Net::URL_ADD_FANS, {{"spendId", std::to_string(id)}});
	co_await added;
	if (!added->success) co_return;
	MainController::instance().showToastMessage(added->message);
	MusicManager::Instance().playAddFansSound();
	skeletonAnimation->reset();
	skeletonAnimation->set(0, "animation", false);
	_initView();
}

Routine FansView::_refreshFanActivity() {
	Answer<VhDataChangeResponse> refreshed(Net::URL_REFRESH_FAN_ACTIVITY);
	co_await refreshed;
	if (refreshed->success) _initView();
}

void FansView::clickBook() {
	MainController::instance().showHelpView(RuleTypeView::FANS);
}

#include "game/screens/campaign/TollgateDetailsController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/roles/PurchaseDialog.h"
#include "game/app/services/FingerHint.h"
#include "game/app/services/TriggeredEvent.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/User.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/rules/TollgateReward.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/shop/Prop.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/match/MatchMode.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Tollgate.h"
#include "game/screens/campaign/SweepResultView.h"

#include <algorithm>

namespace {

std::int32_t ticketCount() {
	const auto tickets = DaoManager::userPropDao->getUserPropByPropId(Prop::SWEEP_PROP_ID);
	return tickets ? tickets->count : 0;
}

FormFields tollgateForm() {
	return {{"tollgateId", std::to_string(SceneParameters::DETAIL_TOLLGATE_ID)}};
}

} // namespace

void TollgateDetailsController::onStart() {
	initView();
	start("finger", showFinger());
}

Routine TollgateDetailsController::showFinger() {
	co_await nextFrame();
	finger->setActive(needsFinger());
}

void TollgateDetailsController::initView() {
	tollgate = DaoManager::legendTollgateDao->getById(SceneParameters::DETAIL_TOLLGATE_ID);
	reached = DaoManager::userLegendTollgateDao->getByTollgateId(SceneParameters::DETAIL_TOLLGATE_ID)
				  .value_or(UserLegendTollgate());
	reached.legendTollgate = tollgate;
	startButton->setUsable(tollgate.has_value());
	if (!tollgate) return;
	showOpponent();
	showDemands();
	showProgress();
	showRewards();
}

void TollgateDetailsController::showOpponent() {
	nameLabel->setText(tollgate->localizedName());
	descLabel->setText(tollgate->localizedDesc());
	teamLabel->setText(tollgate->localizedTeamName());
	icon->setSprite(tollgate->icon);
	iconBg->setSprite(tollgate->iconBg);
	const auto formation = DaoManager::formationDao->getFormationById(std::int32_t(tollgate->formationId));
	formationLabel->setText(formation ? formation->name : "-");
}

void TollgateDetailsController::showDemands() {
	if (!tollgate) return;
	const User user = currentPlayer();
	capacityLabel->show(tollgate->fightCapacity, user.totalFightCapacity);
	for (const auto& label : powerLabels) label->show(tollgate->power, user.pvePower);
	levelLabel->show(tollgate->requiredLevel, user.level);
}

void TollgateDetailsController::showProgress() {
	sweepButton->setActive(reached.canSweep);
	ticketLabel->setText("( " + interfaceText("common.sweep.prop") + " " + std::to_string(ticketCount()) + " )");

	const bool chapter = tollgate->type == LegendTollgate::TYPE_PVE_NORMAL;
	const char* badge = reached.score == 0 ? "tollgate_fail"
		: reached.score == 1               ? "tollgate_draw"
		: reached.score == 3               ? "tollgate_pass"
										   : "";
	resultBadge->setActive(chapter && *badge);
	if (*badge) {
		resultBadge->setSprite(badge);
		resultBadge->useNaturalSize();
	}
	tipPanel->setActive(chapter);

	const TollgatePlays today = plays();
	countPanel->setActive(today.limited);
	countLabel->setText(std::to_string(today.remaining) + "/" + std::to_string(today.total));
}

void TollgateDetailsController::showRewards() {
	for (const auto& item : items) item->setActive(false);
	for (Label* amount : {expLabel.get(), coinLabel.get(), spiritLabel.get()})
		amount->node().parent()->setActive(false);
	auto next = items.begin();
	const std::int64_t reward = rewardOfWin(*tollgate, reached.score);
	std::vector<RewardDetail> rows = filterSingleReward(DaoManager::rewardDetailDao->listByRewardId(reward));
	std::ranges::stable_partition(rows, [](const RewardDetail& row) { return !row.isLuck(); });
	for (const RewardDetail& row : rows) {
		Label* amount = row.type == RewardType::EXP ? expLabel.get()
			: row.type == RewardType::COIN          ? coinLabel.get()
			: row.type == RewardType::SPIRIT        ? spiritLabel.get()
													: nullptr;
		if (amount) {
			amount->setText(std::to_string(row.amount));
			amount->node().parent()->setActive(row.amount > 0);
		} else if (next != items.end()) {
			(*next)->setActive(true);
			(*next++)->initCellWithOutShowCount(row);
		}
	}
	constexpr float room = 4; // items that fit without shrinking
	itemRow->setScale(std::min(1.f, room / float(std::max<std::ptrdiff_t>(next - items.begin(), 1))));
}

std::vector<RewardDetail> TollgateDetailsController::filterSingleReward(const std::vector<RewardDetail>& rows) {
	std::vector<RewardDetail> single;
	for (const RewardDetail& row : rows)
		if (std::ranges::none_of(single,
				[&](const RewardDetail& known) { return known.linkId == row.linkId && known.type == row.type; }))
			single.push_back(row);
	return single;
}

TollgatePlays TollgateDetailsController::plays() const {
	return {*tollgate, reached, DaoManager::gameDataDao->getGameData().value_or(GameData()), currentAllowances()};
}

void TollgateDetailsController::startPve() {
	play(&TollgateDetailsController::sendStart);
}

void TollgateDetailsController::sweepOnce() {
	const TollgatePlays today = plays();
	const bool possible = !today.ranOut() || today.purchasable > 0;
	if (possible && ticketCount() < 1) return showBuySweepPropDialog();
	play(&TollgateDetailsController::sendSweep);
}

void TollgateDetailsController::play(Send send) {
	const TollgatePlays today = plays();
	if (!today.ranOut()) return start((this->*send)(std::nullopt));

	MainController& main = MainController::instance();
	const auto ladder = BuyTimesCost::getBuyTimesCostTypeByTollgateType(tollgate->type);
	const auto step = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(*ladder, reached.todayBuyedTimes + 1);
	if (today.purchasable <= 0 || !step) return main.showAlert(interfaceText("tollgate.buy.times.runout"));

	if (main.dialog().isQuestionOpen()) main.dialog().clickCancel();
	main.showConfirm(interfaceText("tollgate.buy.chance.pre") + ConfirmBaseView::cashSprite +
			interfaceText("tollgate.buy.chance.pos", step->price, currentPlayer().vipLevel, today.purchasable),
		{this, "buy a play", [this, send, price = step->price] { start((this->*send)(price)); }});
}

Routine TollgateDetailsController::sendStart(std::optional<std::int32_t> price) {
	if (!zuqiu::canBegin(zuqiu::MatchMode::Campaign)) co_return;
	Answer<TollgateStartResponse> started(
		price ? Net::URL_TOLLGATE_START_BUY : Net::URL_TOLLGATE_START, tollgateForm());
	co_await started;
	if (started->success) {
		if (price)
			PlatformServices::current().submitConsumptionRecord(
				tollgate->getTollgateBuyCountName4TDGA(), 1, 1, 1, 1, *price);
		readyToStartPve(started->data.userLegendTollgateRecordId, currentPlayer(), *tollgate);
	} else if (!price)
		SceneParameters::autoCloseGameReadView = true;
}

void TollgateDetailsController::readyToStartPve(
	std::int64_t recordId, const User& user, const LegendTollgate& tollgate) {
	MainController& main = MainController::instance();
	if (!main.gotoView(VHConstanString::VIEW_QIUCHANG)) return;
	if (auto* match = main.currentViewAs<zuqiu::QiuchangView>()) match->initPve(recordId, user, tollgate);
}

Routine TollgateDetailsController::sendSweep(std::optional<std::int32_t> price) {
	Answer<TollgateSweepResponse> swept(price ? Net::URL_SWEEP_TOLLGATE_BUY : Net::URL_SWEEP_TOLLGATE, tollgateForm());
	co_await swept;
	if (!swept->success) co_return;
	PlatformServices::current().submitConsumptionRecord(interfaceText("common.sweep.prop"), 2, 1, 1, 0, 0);
	showSweepResult(*swept);
	initView();
	showTriggeredEvent();
}

void TollgateDetailsController::showSweepResult(const TollgateSweepResponse& reply) {
	MainController& main = MainController::instance();
	if (auto* result = main.popViewAs<SweepResultView>(VHConstanString::VIEW_SWEEP_RESULT))
		result->responseData = reply;
}

void TollgateDetailsController::showBuySweepPropDialog() {
	MainController& main = MainController::instance();
	if (!currentAllowances().canBuySweep) {
		const auto needed = DaoManager::vipConfigDao->limitByCanBuySweep();
		return main.showToastMessage(needed ? interfaceText("tollgate.sweep.prop.buy.limit", needed->level)
											: interfaceText("tollgate.sweep.prop.none"));
	}
	if (auto* dialog =
			main.popViewAs<PurchaseDialog>(VHConstanString::VIEW_POP_BUY, {this, &TollgateDetailsController::initView}))
		dialog->preinit4BuyProp(Prop::SWEEP_PROP_ID);
}

void TollgateDetailsController::clickAddCount() {
	MainController& main = MainController::instance();
	if (auto* dialog = main.popViewAs<PurchaseDialog>(VHConstanString::VIEW_POP_BUY))
		dialog->preinit4BuyTollgateChance(
			SceneParameters::DETAIL_TOLLGATE_ID, {this, &TollgateDetailsController::initView});
}

void TollgateDetailsController::formationSetting() {
	MainController::instance().popView(VHConstanString::VIEW_TEAM_FORMATION);
}

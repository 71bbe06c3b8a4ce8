#include "game/screens/growth/FootballerTradeView.h"

#include "game/app/MainController.h"
#include "game/app/display/Amount.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/growth/TickedRows.h"

static auto isOf(std::string quality) {
	return [quality = std::move(quality)](const UserFootballer4Trade& one) { return one.qualityType == quality; };
}

void FootballerTradeView::onStart() {
	table->cashScroll = true;
	initView();
}

void FootballerTradeView::initView() {
	const User user = currentPlayer();
	allQiuhun->setText(shortAmount(user.soul));
	allDouzhi->setText(shortAmount(user.spirit));
	footballers = DaoManager::userFootballerDao->listCanTrade();
	emptyMessage->setActive(footballers.empty());
	table->fill<FootballerTradeCell>("Prefabs/footballerTradeCell", std::ref(footballers), &FootballerTradeCell::show,
		[this](FootballerTradeCell& cell) {
			cell.selectHandler.add({this, &FootballerTradeView::choose});
		});
	refreshCount();
}

void FootballerTradeView::refreshAfterReload() {
	const auto before = footballers;
	initView();
	tickAgain(footballers, before);
	refreshCount();
}

void FootballerTradeView::choose(std::int64_t id) {
	toggleTick(footballers, id);
	refreshCount();
}

void FootballerTradeView::tickQuality(const std::string& quality, bool ticked) {
	tickAll(footballers, isOf(quality), ticked);
	refreshCount();
	if (ticked) tellHowManyLeave(footballers);
}

// Refreshes the cells in sight, the boxes, and what the ticked ones bring.
void FootballerTradeView::refreshCount() {
	std::int64_t qiuhun = 0, douzhi = 0;
	for (const UserFootballer4Trade& footballer : footballers) {
		if (!footballer.selected) continue;
		qiuhun += footballer.sellSoul;
		douzhi += footballer.totalExp;
	}
	tradeQiuhun->setText(shortAmount(qiuhun));
	tradeDouzhi->setText(shortAmount(douzhi));
	tradeButton->setUsable(qiuhun > 0);
	redCheckObject->setActive(areAllTicked(footballers, isOf("RED")));
	purpleCheckObject->setActive(areAllTicked(footballers, isOf("PURPLE")));
	table->refreshCells();
}

Routine FootballerTradeView::clickTrade() {
	Answer<VhDataChangeResponse> traded(Net::URL_FOOTBALLER_TRADE, tickedFootballers(footballers));
	co_await traded;
	if (!traded->success) co_return;
	MainController::instance().showToastMessage(interfaceText("qiutanShop.tradeSuccess"));
	initView();
}

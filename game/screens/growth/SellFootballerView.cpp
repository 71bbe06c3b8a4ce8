#include "game/screens/growth/SellFootballerView.h"

#include "game/app/MainController.h"
#include "game/app/display/QualityUtil.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/growth/TickedRows.h"

#include <algorithm>

namespace {

bool isCheap(const UserFootballer4Sell& footballer) {
	return footballer.isMultipleSellCard();
}
bool anybody(const UserFootballer4Sell& /*footballer*/) {
	return true;
}
bool isPrecious(const UserFootballer4Sell& footballer) {
	return QualityUtil::getQualityLevel(footballer.qualityType) > QualityUtil::getQualityLevel("BLUE");
}

} // namespace

void SellFootballerView::onStart() {
	table->spreadColumns(0);
	initView();
}

void SellFootballerView::initView() {
	cardsAmountLabel->setText(std::to_string(DaoManager::userFootballerDao->count4List()) + "/" +
		std::to_string(currentPlayer().packageSize));
	footballers = DaoManager::userFootballerDao->listCanSell();
	emptyMessage->setActive(footballers.empty());
	table->fill<SellFootballerCell>("Prefabs/sellFootballerCell", std::ref(footballers), &SellFootballerCell::show,
		[this](SellFootballerCell& cell) {
			Widget& ground = *cell.get<Widget>();
			ground.setSize({float(table->cellWidth), ground.height()});
			cell.selectHandler.add({this, &SellFootballerView::choose});
		});
	updateStatus();
}

void SellFootballerView::refreshAfterReload() {
	const auto before = footballers;
	initView();
	tickAgain(footballers, before);
	updateStatus();
}

void SellFootballerView::choose(std::int64_t id) {
	toggleTick(footballers, id);
	updateStatus();
}

// Refreshes the cells in sight, the sum and the buttons.
void SellFootballerView::updateStatus() {
	std::int64_t total = 0;
	bool any = false;
	for (const UserFootballer4Sell& footballer : footballers) {
		if (!footballer.selected) continue;
		total += footballer.sellPrice;
		any = true;
	}
	priceLabel->setText(std::to_string(total));
	confirmButton->setUsable(any);
	cancelButton->setUsable(any);
	checkBox->setActive(areAllTicked(footballers, isCheap));
	table->refreshCells();
}

void SellFootballerView::clickCheckBox() {
	if (!table->initComplete()) return;
	tickAll(footballers, isCheap, !checkBox->isActive());
	updateStatus();
	if (checkBox->isActive()) tellHowManyLeave(footballers);
}

void SellFootballerView::clickCancel() {
	tickAll(footballers, anybody, false);
	updateStatus();
}

void SellFootballerView::clickConfirm() {
	const bool asks = std::ranges::any_of(footballers, [](const auto& one) { return one.selected && isPrecious(one); });
	if (!asks) return start(doSell());
	MainController::instance().showConfirm(interfaceText("activity.trade.confirm"), interfaceText("common.confirm"),
		interfaceText("common.cancel"), {this, &SellFootballerView::doSell});
}

Routine SellFootballerView::doSell() {
	Answer<VhDataChangeResponse> sold(Net::URL_FOOTBALLER_SELL, tickedFootballers(footballers));
	co_await sold;
	if (sold->success) MainController::instance().showToastMessage(interfaceText("common.sell.success"));
	_clickClose();
}

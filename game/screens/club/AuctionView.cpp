#include "game/screens/club/AuctionView.h"

#include "game/app/MainController.h"
#include "game/app/overlays/HelpView.h"
#include "game/data/club/AuctionDao.h"
#include "game/data/club/AuctionDataViewDao.h"
#include "game/data/reward/RewardDetail.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/net/Answer.h"
#include "game/net/ListField.h"
#include "game/net/Net.h"

#include <algorithm>

Routine AuctionView::initView() {
	if (!levelCell) { // otherwise the player can go on with what is there, even without an answer
		okButton->setActive(false);
		cancelButton->setActive(false);
		emptyLabel->setActive(false);
	}
	Answer<LoadAuctionDataResponse> loaded(Net::URL_LOAD_AUCTION_DATA);
	co_await loaded;
	retry->setActive(!loaded->success && !levelCell);
	if (loaded->success) refreshView(loaded->data.userAuctions);
}

// Keeps the chosen level, since each pays a different price.
Routine AuctionView::readAgain() {
	const std::int32_t level = levelCell ? levelCell->auction.level : 0;
	co_await initView();
	for (AuctionLevelCell* cell : levelGrid->node().getAllBelow<AuctionLevelCell>())
		if (cell->auction.level == level) selectLevel(*cell);
}

void AuctionView::refreshView(const std::vector<AuctionData>& userAuctions) {
	clickCancel();
	closeDetailView();
	showLevels(userAuctions);
	showItems();
}

void AuctionView::showLevels(const std::vector<AuctionData>& userAuctions) {
	levelCell = nullptr;
	resetGrid(*levelGrid);
	AuctionLevelCell* lowest = nullptr;
	for (const Auction& level : DaoManager::auctionDao->listAll()) {
		const auto running = std::ranges::find(userAuctions, level.level, &AuctionData::acutionLevel);
		auto& cell = Layout::create<AuctionLevelCell>("Prefabs/auctionLevelCell", &levelGrid->node());
		cell.initCell(level, running == userAuctions.end() ? std::nullopt : std::optional(*running));
		cell.select.add({this, &AuctionView::selectLevel});
		cell.showDetail.add({this, &AuctionView::showLevelDetail});
		cell.receive.add({this, &AuctionView::receiveAuction});
		if (level.level == 1) lowest = &cell;
	}
	levelGrid->arrange();
	if (lowest) selectLevel(*lowest);
}

void AuctionView::showItems() {
	resetGrid(*itemGrid);
	bool any = false;
	for (UserProp& owned : DaoManager::userPropDao->listUserAuctionProp()) {
		owned.prop = DaoManager::propDao->getById(owned.propId);
		if (!owned.prop) continue;
		auto& cell = Layout::create<AuctionCell>("Prefabs/auctionCell", &itemGrid->node());
		cell.initCell(owned);
		cell.select.add({this, &AuctionView::selectHandler});
		any = true;
	}
	itemGrid->arrange();
	okButton->setActive(any);
	cancelButton->setActive(any);
	emptyLabel->setActive(!any);
}

void AuctionView::selectLevel(AuctionLevelCell& cell) {
	if (levelCell.get() == &cell) return;
	if (levelCell) {
		clickCancel();
		levelCell->changeSelected(false);
	}
	levelCell = &cell;
	cell.changeSelected(true);
}

void AuctionView::selectHandler(AuctionCell& item) {
	if (!levelCell) return;
	if (!levelCell->isNormalState())
		return MainController::instance().showToastMessage(interfaceText("auction.auctioning"));
	if (!item.changeSelected(1)) {
		levelCell->increseProp(*item.userProp.prop, 1);
		if (std::ranges::find(selectedCells, &item) == selectedCells.end()) selectedCells.push_back(&item);
	}
	refreshButtons();
}

void AuctionView::refreshButtons() {
	okButton->setUsable(!selectedCells.empty());
	cancelButton->setUsable(!selectedCells.empty());
}

void AuctionView::clickCancel() {
	for (AuctionCell* item : selectedCells) item->changeSelected(0);
	selectedCells.clear();
	isSent = false;
	if (levelCell) levelCell->clear();
	refreshButtons();
}

Routine AuctionView::clickOk() {
	if (!levelCell) co_return;
	const Auction level = levelCell->auction;
	FormFields form{{"auctionLevel", std::to_string(level.level)}};
	for (std::size_t i = 0; i < selectedCells.size(); ++i) {
		form.emplace_back(listField("props", i, "propId"), std::to_string(selectedCells[i]->userProp.propId));
		form.emplace_back(listField("props", i, "count"), std::to_string(selectedCells[i]->chosen()));
	}
	isSent = !selectedCells.empty(); // an empty choice is refused
	Answer<AuctionResponse> opened(Net::URL_AUCTION, form);
	co_await opened;
	if (!opened->success) co_return;
	MainController::instance().showToastMessage(interfaceText("auction.success"));
	DaoManager::auctionDataViewDao->insert(AuctionDataView(level.level, level.waitSeconds));
	refreshView(opened->data.auctionData.userAuctions);
}

void AuctionView::showLevelDetail(AuctionLevelCell& cell) {
	selectLevel(cell);
	if (cell.isNormalState() && cell.chosen() == 0) return;
	detailPanel->setActive(true);
	fillDetails();
	detailGrid->node().getAbove<ScrollView>()->resetPosition();
}

void AuctionView::fillDetails() {
	resetGrid(*detailGrid);
	const auto show = [this](std::int64_t propId, int units) {
		for (int i = 0; i < units; ++i) {
			auto& cell = Layout::create<AuctionDetailCell>("Prefabs/auctionDetailCell", &detailGrid->node());
			cell.initCell(propId);
			cell.remove.add({this, &AuctionView::deleteProp});
		}
	};
	if (levelCell->userAuction)
		for (const AuctionDataDetail& sold : levelCell->userAuction->propList) show(sold.propId, sold.count);
	else
		for (const AuctionCell* item : selectedCells) show(item->userProp.propId, item->chosen());
	detailGrid->arrange();
}

void AuctionView::deleteProp(AuctionDetailCell& detail) {
	if (!levelCell->isNormalState())
		return MainController::instance().showToastMessage(interfaceText("auction.itemIsAuctioning"));
	const auto item = std::ranges::find(selectedCells, detail.propId, [](auto* cell) { return cell->userProp.propId; });
	if (item == selectedCells.end()) return;
	(*item)->changeSelected(-1);
	levelCell->increseProp(*(*item)->userProp.prop, -1);
	if ((*item)->chosen() == 0) selectedCells.erase(item);
	fillDetails();
	detailGrid->node().getAbove<ScrollView>()->restrict(false);
}

void AuctionView::receiveAuction(AuctionLevelCell& cell) {
	if (cell.userAuction) start("receive", receive(*cell.userAuction));
}

Routine AuctionView::receive(AuctionData sold) {
	Answer<AuctionResponse> received(Net::URL_RECEIVE_AUCTION, {{"userAuctionId", std::to_string(sold.id)}});
	co_await received;
	if (!received->success) co_return;
	RewardDetail coins;
	coins.type = RewardType::COIN;
	coins.amount = std::int32_t(sold.gameCoin);
	MainController::instance().showRewardAnimation(std::vector{coins}, 0);
	DaoManager::auctionDataViewDao->deleteByLevel(sold.acutionLevel);
	refreshView(received->data.auctionData.userAuctions);
}

void AuctionView::answerBackKey() {
	if (detailPanel->isActive())
		closeDetailView();
	else
		_clickClose();
}

void AuctionView::clickBook() {
	MainController::instance().showHelpView(RuleTypeView::AUCTION);
}

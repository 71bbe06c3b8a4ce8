#include "game/screens/growth/UpdateController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/KapaiUtil.h"
#include "game/data/SceneParameters.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/growth/FootballerListController.h"

#include <limits>
#include <utility>

void UpdateController::onStart() {
	table->initCellHandler = [this](int index) { return createCell(index); };
	table->refreshCellHandler = [this](int index, Node& cell) { refreshCell(index, cell); };
	table->spreadColumns(0);
	initView();
}

void UpdateController::initView() {
	peilianButton->setUsable(false);
	checkObject->setActive(false);
	changeUpdateFootballer();
}

void UpdateController::changeUpdateFootballer() {
	const std::int64_t id = SceneParameters::UPDATE_FOOTBALLER_ID;
	auto& target = updateUserFootballerWithCard;
	target = DaoManager::userFootballerDao->getUserFootballerWithCardById(id);
	cardForCancel = nullptr;
	footballers = DaoManager::userFootballerDao->queryUserFootballersForEaten(id);
	table->refreshTable(int(footballers.size()));
	emptyMessage->setActive(footballers.empty());
	peilianTip->userFootballer = target;
	peilianTip->initView();
	footballerTitle->initTitleUfbwc(target ? &*target : nullptr);
	emptyObject->setActive(!target);
	kapaiBgSprite->setSprite("kapai_bg_" + (target ? target->qualityType : "NULL"));
	kapaiSprite->setSprite(target ? KapaiUtil::loadBigKapai(target->footballerCardId) : "");
}

Node* UpdateController::createCell(int index) {
	auto& cell = Layout::create<ExpCardPrefab>("Prefabs/expCard", &table->node());
	cell.clickExpCardEvent.add({this, &UpdateController::expCardClickHandle});
	refreshCell(index, cell.node());
	return &cell.node();
}

void UpdateController::refreshCell(int index, Node& cell) {
	auto& card = *cell.get<ExpCardPrefab>();
	card.userFootballer = &footballers[std::size_t(index)];
	card.initCell();
}

void UpdateController::redrawCells() {
	for (ExpCardPrefab* cell : table->cellsInSight<ExpCardPrefab>()) cell->initCell();
}

std::int64_t UpdateController::calculateEatenExps() const {
	std::int64_t exp = 0;
	for (const UserFootballer4Update& card : footballers)
		if (card.selected) exp += card.getEatenExp();
	return exp;
}

std::optional<FootballerGrowth> UpdateController::levelUpByCards() const {
	const std::int64_t exp = calculateEatenExps();
	if (!updateUserFootballerWithCard || exp <= 0) return std::nullopt;
	const UserFootballerWithCard& target = *updateUserFootballerWithCard;
	return growthBy(target, exp, levelCeiling(target, currentPlayer().level));
}

bool UpdateController::isAtTeamLimit() const {
	return updateUserFootballerWithCard->level >= footballerLevelLimit(currentPlayer().level);
}

bool UpdateController::checkMaxLevel() const {
	if (updateUserFootballerWithCard->isMaxLevel()) return true;
	const auto up = levelUpByCards();
	return up && up->reachesCeiling;
}

bool UpdateController::mayChooseMore() {
	if (!checkMaxLevel()) return true;
	MainController::instance().showAlert(interfaceText("upgrade.maxExp"));
	return false;
}

// Where no team level lets him grow further, the present one is named.
void UpdateController::showLevelLimit() {
	const auto next =
		DaoManager::teamLevelDao->getFirstByFootballerLevelLimit(std::int32_t(updateUserFootballerWithCard->level) + 1);
	const std::int32_t level = next ? next->level : currentPlayer().level;
	MainController::instance().showAlert(interfaceText("upgrade.levelLimitTip", level));
}

void UpdateController::refreshLevelup() {
	const auto up = levelUpByCards();
	const bool rises = up && !updateUserFootballerWithCard->isMaxLevel();
	peilianButton->setUsable(rises);
	if (rises)
		peilianTip->updateAttribute(*up, up->coins(), up->coins() < currentPlayer().gameCoin);
	else
		peilianTip->stopAnimation();
}

void UpdateController::choose(UserFootballer4Update& card) {
	if (!updateUserFootballerWithCard) return;
	if (isAtTeamLimit()) return showLevelLimit();
	if (!card.selected && !mayChooseMore()) return;
	toggle(card);
	const auto up = levelUpByCards();
	if (!up || !up->reachesCeiling) return;
	cardForCancel = &card;
	MainController::instance().showConfirm(interfaceText("upgrade.expOverload"),
		{this, &UpdateController::expOverConfirm}, {this, &UpdateController::expOverCancel});
}

void UpdateController::toggle(UserFootballer4Update& card) {
	card.selected = !card.selected;
	redrawCells();
	refreshLevelup();
}

void UpdateController::expOverCancel() {
	if (cardForCancel) toggle(*std::exchange(cardForCancel, nullptr));
}

void UpdateController::onCheckBoxValueChange() {
	if (!updateUserFootballerWithCard) return;
	if (checkObject->isActive()) {
		checkObject->setActive(false);
		for (UserFootballer4Update& card : footballers)
			if (card.isMultipleEatCard()) card.selected = false;
	} else {
		if (isAtTeamLimit()) return showLevelLimit();
		if (!mayChooseMore()) return;
		checkObject->setActive(true);
		chooseMany();
	}
	redrawCells();
	refreshLevelup();
}

// The cheap cards in their order, until they lead to the highest level within reach.
void UpdateController::chooseMany() {
	const UserFootballerWithCard& target = *updateUserFootballerWithCard;
	const auto most =
		growthBy(target, std::numeric_limits<std::int32_t>::max(), levelCeiling(target, currentPlayer().level));
	std::int64_t room = (most ? most->exp : 0) - calculateEatenExps();
	for (UserFootballer4Update& card : footballers) {
		if (room <= 0) return;
		if (!card.isMultipleEatCard() || card.selected) continue;
		card.selected = true;
		room -= card.getEatenExp();
	}
}

void UpdateController::peilian() {
	MainController& main = MainController::instance();
	if (updateUserFootballerWithCard->isMaxLevel())
		return main.showToastMessage(interfaceText("upgrade.partener.maxLevel"));
	const auto up = levelUpByCards();
	if (up && currentPlayer().gameCoin >= up->coins()) return start(toUpdate());
	main.showToastMessage(interfaceText("upgrade.partener.coinNotEnough"));
}

Routine UpdateController::toUpdate() {
	std::string eatenCardIds;
	for (const UserFootballer4Update& card : footballers)
		if (card.selected) eatenCardIds += (eatenCardIds.empty() ? "" : ",") + std::to_string(card.ufbId);
	const std::int32_t preCapacity = currentPlayer().totalFightCapacity;
	Answer<VhDataChangeResponse> raised(Net::URL_UPDATE_FOOTBALLER,
		{{"updateUserFootballerId", std::to_string(updateUserFootballerWithCard->ufbId)},
			{"eatenCardIds", eatenCardIds}});
	co_await raised;
	MainController& main = MainController::instance();
	if (!raised->success) {
		if (!raised->message.empty()) main.showAlert(raised->message);
		co_return;
	}
	skeletonAnimation->reset();
	skeletonAnimation->set(0, "animation", false);
	initView();
	const std::int32_t finalCapacity = raised->data->user->totalFightCapacity;
	if (finalCapacity != preCapacity) main.showFightCapacityChangeAnimation(preCapacity, finalCapacity);
}

void UpdateController::toSelectUpdateCard() {
	MainController::instance().popView(
		VHConstanString::VIEW_SELECT_UPDATE_FOOTBALLER, {this, &UpdateController::initView});
}

// The same footballer on the screen where fighting spirit raises him.
void UpdateController::clickDouzhiUpdate() {
	MainController& main = MainController::instance();
	if (!main.mayOpen(VHConstanString::VIEW_DOUZHI_UPDATE)) return;
	_clickClose();
	auto* list = main.currentViewAs<FootballerListController>();
	main.popView(VHConstanString::VIEW_DOUZHI_UPDATE,
		list ? CloseViewHandler(list, &FootballerListController::initView) : CloseViewHandler());
}

#include "game/screens/growth/UpdateController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Net.h"
#include "game/screens/growth/TickedRows.h"

#include <algorithm>
#include <utility>

void UpdateController::onStart() {
	table->spreadColumns(0);
	table->cashScroll = true;
	initView();
}

void UpdateController::initView() {
	peilianButton->setUsable(false);
	checkObject->setActive(false);
	showFootballer();
	cardForCancel = 0;
	footballers = DaoManager::userFootballerDao->queryUserFootballersForEaten(SceneParameters::UPDATE_FOOTBALLER_ID);
	table->fill<ExpCardPrefab>(
		"Prefabs/expCard", std::ref(footballers), &ExpCardPrefab::show, [this](ExpCardPrefab& cell) {
			cell.clickExpCardEvent.add({this, &UpdateController::choose});
		});
	emptyMessage->setActive(footballers.empty());
}

// Keeps the chosen cards, since a lesson or a question may be about them.
void UpdateController::refreshAfterReload() {
	const auto before = footballers;
	const std::int64_t asked = cardForCancel;
	const bool many = checkObject->isActive();
	initView();
	tickAgain(footballers, before);
	cardForCancel = asked;
	checkObject->setActive(many && std::ranges::count(footballers, true, &UserFootballer4Update::selected) > 0);
	table->refreshCells();
	refreshLevelup();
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

void UpdateController::refreshLevelup() {
	const auto up = levelUpByCards();
	const bool rises = up && !updateUserFootballerWithCard->isMaxLevel();
	peilianButton->setUsable(rises);
	if (rises)
		attributeTip->updateAttribute(*up, up->coins(), up->coins() <= currentPlayer().gameCoin);
	else
		attributeTip->stopAnimation();
}

void UpdateController::choose(std::int64_t id) {
	if (!updateUserFootballerWithCard) return;
	if (isAtTeamLimit()) return showLevelLimit();
	const auto card = std::ranges::find(footballers, id, &UserFootballer4Update::ufbId);
	if (card == footballers.end() || (!card->selected && !mayChooseMore())) return;
	toggle(id);
	const auto up = levelUpByCards();
	if (!up || !up->reachesCeiling) return;
	cardForCancel = id;
	MainController::instance().showConfirm(interfaceText("upgrade.expOverload"),
		{this, &UpdateController::expOverConfirm}, {this, &UpdateController::expOverCancel});
}

void UpdateController::toggle(std::int64_t id) {
	toggleTick(footballers, id);
	table->refreshCells();
	refreshLevelup();
}

void UpdateController::expOverCancel() {
	if (cardForCancel != 0) toggle(std::exchange(cardForCancel, 0));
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
	table->refreshCells();
	refreshLevelup();
	if (checkObject->isActive()) tellHowManyLeave(footballers);
}

// Chooses cheap cards in their order, until they lead to the highest level within reach.
void UpdateController::chooseMany() {
	const UserFootballerWithCard& target = *updateUserFootballerWithCard;
	const auto most = growthTo(target, levelCeiling(target, currentPlayer().level));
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
	if (up && currentPlayer().gameCoin >= up->coins()) return toUpdate();
	main.showToastMessage(interfaceText("upgrade.partener.coinNotEnough"));
}

void UpdateController::toUpdate() {
	std::string eatenCardIds;
	for (const UserFootballer4Update& card : footballers)
		if (card.selected) eatenCardIds += (eatenCardIds.empty() ? "" : ",") + std::to_string(card.ufbId);
	start(finish({Net::URL_UPDATE_FOOTBALLER,
		{{"updateUserFootballerId", std::to_string(updateUserFootballerWithCard->ufbId)},
			{"eatenCardIds", eatenCardIds}}}));
}

void UpdateController::clickDouzhiUpdate() {
	switchTo(VHConstanString::VIEW_DOUZHI_UPDATE);
}

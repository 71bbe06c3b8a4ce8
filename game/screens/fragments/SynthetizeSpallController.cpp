#include "game/screens/fragments/SynthetizeSpallController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/Need.h"
#include "game/app/roles/FootballerDetailScreen.h"
#include "game/app/services/MusicManager.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserSpallDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/fragments/SynthetizeSpallCell.h"

#include <algorithm>

void SynthetizeSpallController::onStart() {
	sythetizeAnimation->setActive(false);
	table->spreadColumns(0);
	refreshTable();
}

void SynthetizeSpallController::refreshTable() {
	spalls = DaoManager::userSpallDao->listAll();
	currentId = spalls.empty() ? 0 : spalls.front().footballerId;
	emptyLabel->setActive(spalls.empty());
	table->fill<SynthetizeSpallCell>(
		"Prefabs/synthetizeSpallCell", std::ref(spalls),
		[this](
			SynthetizeSpallCell& cell, const UserSpall& spall) { cell.show(spall, spall.footballerId == currentId); },
		[this](SynthetizeSpallCell& cell) {
			cell.selectHandler.add({this, &SynthetizeSpallController::selectHandler});
		});
	initModel();
}

void SynthetizeSpallController::refreshAfterReload() {
	const std::int64_t chosen = currentId;
	refreshTable();
	if (std::ranges::count(spalls, chosen, &UserSpall::footballerId) > 0) selectHandler(chosen);
}

void SynthetizeSpallController::selectHandler(std::int64_t footballerId) {
	stop("offer");
	currentId = footballerId;
	table->refreshCells();
	initModel();
}

const UserSpall* SynthetizeSpallController::current() const {
	const auto found = std::ranges::find(spalls, currentId, &UserSpall::footballerId);
	return found == spalls.end() ? nullptr : &*found;
}

void SynthetizeSpallController::initModel() {
	const UserSpall* spall = current();
	const auto card = DaoManager::footballerCardDao->getById(currentId);
	portrait->setActive(spall && card);
	searchButton->setActive(spall && card);
	emptyCard->setActive(!spall || !card);
	if (!spall || !card) return showEmpty();

	const std::int64_t popu = currentPlayer().popu;
	const bool canSynthetize = spall->canSynthetize(popu);
	portrait->show(*card);
	portrait->tint(canSynthetize ? Color{} : Color::hex(0x666666));
	spallHead->show(card->id, card->qualityType);
	showNeed(*spallCount, spall->count, spall->synthetizeCount);
	const std::int32_t missing = std::max(spall->synthetizeCount - spall->count, 0);
	const std::int32_t most = spall->popuLimitCount > 0 ? spall->popuLimitCount : missing;
	showNeed(*commonSpallCount, popu, std::min(missing, most));
	synthetizeButton->setActive(canSynthetize);
	missingLabel->setActive(!canSynthetize);
}

void SynthetizeSpallController::showEmpty() {
	spallHead->showEmpty();
	spallCount->setText("0");
	commonSpallCount->setText(std::to_string(currentPlayer().popu));
	spallCount->color = commonSpallCount->color = Color{};
	synthetizeButton->setActive(false);
	missingLabel->setActive(false);
}

Routine SynthetizeSpallController::clickSynthetize() {
	if (!synthetizeButton->isActive()) co_return;
	Answer<VhDataChangeResponse> made(Net::URL_SPALL_SYNTHETIZE, {{"footballerId", std::to_string(currentId)}});
	co_await made;
	if (!made->success) co_return;
	MainController::instance().showToastMessage(interfaceText("spall.synthetize.success"));
	MusicManager::Instance().playSpallSound();
	_playSynthetizeAnimation();
}

void SynthetizeSpallController::_playSynthetizeAnimation() {
	madeId = currentId;
	synthetizeButton->setActive(false);
	sythetizeAnimation->setActive(true);
	sythetizeAnimation->reset();
	sythetizeAnimation->end.add({this, &SynthetizeSpallController::_synthetizeAnimationEnd});
	sythetizeAnimation->set(0, "hecheng_1_1_1", false);
}

void SynthetizeSpallController::_synthetizeAnimationEnd() {
	sythetizeAnimation->setActive(false);
	if (currentId == madeId) {
		refreshTable();
		start("offer", offerFirst());
	} else { // the player has chosen another one meanwhile
		refreshAfterReload();
		table->stay();
	}
	engine::Touch::current().expectScreen(); // the button may be for another footballer now
}

// Whoever is about to choose another one doesn't call the first instead.
Routine SynthetizeSpallController::offerFirst() {
	synthetizeButton->setActive(false);
	co_await seconds(1);
	initModel();
}

void SynthetizeSpallController::gotoExchangeSpall() {
	MainController::instance().gotoView(VHConstanString::VIEW_EXCHANGE_SPALL, VHConstanString::VIEW_WELCOME);
}

void SynthetizeSpallController::showFootballerInfo() {
	if (!current()) return;
	if (auto* detail =
			MainController::instance().popViewAs<FootballerDetailScreen>(VHConstanString::VIEW_CHARACTOR_DETAIL))
		detail->preInit(0, currentId, false, false);
}

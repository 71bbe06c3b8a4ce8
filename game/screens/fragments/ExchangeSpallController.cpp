#include "game/screens/fragments/ExchangeSpallController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/FragmentExchange.h"
#include "game/data/squad/UserSpallDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/fragments/ExchangeSpallCell.h"

#include <algorithm>

void ExchangeSpallController::onStart() {
	exchangeAnimation->setActive(false);
	table->spreadColumns(0);
	table->cashScroll = true;
	refreshTable();
}

void ExchangeSpallController::refreshTable() {
	spalls = DaoManager::userSpallDao->listAll();
	emptyLabel->setActive(spalls.empty());
	scale.clear();
	value = 0;
	table->fill<ExchangeSpallCell>(
		"Prefabs/exchangeSpallCell", std::ref(spalls),
		[this](ExchangeSpallCell& cell, const UserSpall& spall) { cell.show(spall, countOnScale(spall.footballerId)); },
		[this](ExchangeSpallCell& cell) {
			cell.selectHandler.add({this, &ExchangeSpallController::selectHandler});
		});
	refreshSlider();
}

// What lies on the scale stays there, unless it has been exchanged and only the answer was lost.
void ExchangeSpallController::refreshAfterReload() {
	const std::vector<OnScale> before = scale;
	const std::int64_t worth = value;
	const std::vector<UserSpall> owned = spalls;
	refreshTable();
	if (!std::ranges::equal(owned, spalls, {}, &UserSpall::count, &UserSpall::count)) return;
	scale = before;
	value = worth;
	table->refreshCells();
	refreshSlider();
}

std::int32_t ExchangeSpallController::countOnScale(std::int64_t footballerId) const {
	const auto found = std::ranges::find(scale, footballerId, &OnScale::footballerId);
	return found == scale.end() ? 0 : found->count;
}

void ExchangeSpallController::selectHandler(std::int64_t footballerId) {
	if (exchangeAnimation->isActive()) return; // what lies on the scale is gone already
	const auto spall = std::ranges::find(spalls, footballerId, &UserSpall::footballerId);
	if (spall == spalls.end() || countOnScale(footballerId) >= spall->count) return;
	const auto known = std::ranges::find(scale, footballerId, &OnScale::footballerId);
	if (known == scale.end())
		scale.push_back({footballerId, 1});
	else
		++known->count;
	value += spall->fameExp;
	table->refreshCells();
	refreshSlider();
}

void ExchangeSpallController::refreshSlider() {
	const auto tunables = DaoManager::gameDataDao->getGameData();
	const std::int32_t measure = tunables ? tunables->omnipotentSpallSynthetizeExp : 0;
	const User user = currentPlayer();
	const FragmentExchange exchange(user.synthetizeValue + value, measure);
	countLabel->setText(std::to_string(exchange.rest) + "/" + std::to_string(measure));
	slider->fillAmount = measure > 0 ? float(exchange.rest) / float(measure) : 0;
	exchangeButton->setUsable(value > 0);
	cancelButton->setUsable(!scale.empty());
	omnipotentSpallCountLabel->setText(std::to_string(user.popu));
	omnipotentSpallIncreaseLabel->setText("+" + std::to_string(exchange.gained));
	omnipotentSpallIncreaseLabel->setActive(exchange.gained > 0);
}

void ExchangeSpallController::cancelExchangeSpall() {
	scale.clear();
	value = 0;
	table->refreshCells();
	refreshSlider();
}

Routine ExchangeSpallController::clickExchange() {
	FormFields form;
	for (std::size_t i = 0; i < scale.size(); ++i) {
		const std::string place = "[" + std::to_string(i) + "]";
		form.emplace_back("footballerIds" + place, std::to_string(scale[i].footballerId));
		form.emplace_back("counts" + place, std::to_string(scale[i].count));
	}
	Answer<VhDataChangeResponse> exchanged(Net::URL_SPALL_EXCHANGE, form);
	co_await exchanged;
	if (!exchanged->success) co_return;
	MainController::instance().showToastMessage(interfaceText("spall.exchange.success"));
	_playExchangeAnimation();
}

void ExchangeSpallController::_playExchangeAnimation() {
	exchangeButton->setUsable(false);
	exchangeAnimation->setActive(true);
	exchangeAnimation->reset();
	exchangeAnimation->end.add({this, &ExchangeSpallController::_exchangeAnimationEnd});
	exchangeAnimation->set(0, "duihuan_1_1_1", false);
}

void ExchangeSpallController::_exchangeAnimationEnd() {
	exchangeAnimation->setActive(false);
	refreshTable();
}

void ExchangeSpallController::gotoSynthetizeSpall() {
	MainController::instance().gotoView(VHConstanString::VIEW_SYNTHETIZE_SPALL, VHConstanString::VIEW_WELCOME);
}

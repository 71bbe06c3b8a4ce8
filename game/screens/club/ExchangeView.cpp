#include "game/screens/club/ExchangeView.h"

#include "game/app/MainController.h"
#include "game/data/club/ConsortiumDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

void ExchangeView::initView() {
	resetGrid(*goods);
	creditLabel->setText(std::to_string(currentPlayer().gongxian));
	for (const Consortium& sponsor : DaoManager::consortiumDao->listAll()) {
		auto& cell = Layout::create<ExchangeCell>("Prefabs/exchangeCell", &goods->node());
		cell.initCell(sponsor);
		cell.exchangeHandler.add({this, &ExchangeView::exchangeHandler});
	}
	goods->arrange();
}

Routine ExchangeView::exchange(std::int64_t consortiumId) {
	Answer<VhDataChangeResponse> exchanged(
		Net::URL_CONSORTIUM_EXCHANGE, {{"consortiumId", std::to_string(consortiumId)}});
	co_await exchanged;
	if (!exchanged->success) co_return;
	initView();
	MainController::instance().showToastMessage(interfaceText("buy.success.toBag"));
}

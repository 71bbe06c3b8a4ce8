#include "game/app/widgets/Price.h"

#include "game/app/display/Currency.h"
#include "game/data/player/CurrentPlayer.h"

BOUND_MEMBERS(Price, icon, amount, onGold)
BOUND_HANDLERS(Price)

void Price::show(const std::string& currency, std::int64_t cost) {
	this->currency = currency;
	this->cost = cost;
	refresh();
}

void Price::refresh() {
	if (currency.empty()) return;
	const Currency& paid = Currency::named(currency);
	const std::int64_t owned = currentPlayer().*paid.amount;
	affordable = owned >= cost;
	icon->setSprite(paid.sprite);
	amount->onGold = onGold;
	amount->show(cost, owned);
	get<engine::Arrangement>()->arrange();
}

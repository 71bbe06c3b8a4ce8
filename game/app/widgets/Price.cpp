#include "game/app/widgets/Price.h"

#include "game/app/display/Currency.h"
#include "game/data/player/CurrentPlayer.h"

BOUND_MEMBERS(Price, icon, amount, onGold)
BOUND_HANDLERS(Price)

void Price::show(const std::string& name, std::int64_t cost) {
	const Currency& currency = Currency::named(name);
	const std::int64_t owned = currentPlayer().*currency.amount;
	affordable = owned >= cost;
	icon->setSprite(currency.sprite);
	amount->onGold = onGold;
	amount->show(cost, owned);
	get<engine::Arrangement>()->arrange();
}

#include "game/screens/club/ExchangeCell.h"

#include "game/app/MainController.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/shop/PropDao.h"

#include <algorithm>

void ExchangeCell::initCell(const Consortium& sponsor) {
	consortium = sponsor;
	prop = DaoManager::propDao->getById(sponsor.exchangePropId);
	icon->setSprite(prop ? "prop_" + std::to_string(prop->iconId) : "");
	nameLabel->setText(prop ? prop->localizedName() : "-");

	const User user = currentPlayer();
	const std::int32_t price = sponsor.exchangePrice;
	progress->setValue(price > 0 ? std::min(1.0f, float(user.gongxian) / float(price)) : 1);
	progressLabel->setText(interfaceText("consortium.exchange.progress", user.gongxian, price));
	const bool locked = user.businessLevel < sponsor.unlockBusinessLevel;
	lockLabel->setActive(locked);
	lockLabel->setText(interfaceText("consortium.exchange.limit", sponsor.localizedName()));
	const bool usable = prop && !locked && user.gongxian >= price;
	exchangeButton->setUsable(usable);
	exchangeButton->node().getBelow<Label>()->color = usable ? Color() : Color::hex(0xC4C4C4);
}

void ExchangeCell::clickItemDetails() {
	if (prop && !prop->name.empty() && !prop->des.empty())
		MainController::instance().showDescription(
			prop->localizedName(), interfaceText("consortium.exchange.propDesc"), prop->localizedDes(), icon->sprite());
}

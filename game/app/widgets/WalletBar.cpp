#include "game/app/widgets/WalletBar.h"

#include "game/app/MainController.h"
#include "game/app/display/Amount.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/UserDao.h"

#include "engine/core/Text.h"

namespace {

const struct Currency {
	const char* name;
	const char* sprite;
	std::int64_t User::*amount;
	void (*more)(MainController& main); // null where the player can't get more here
	std::int64_t full = 0;              // where it stops to grow by itself
} currencies[] = {
	{"gameCoin", "game_coin", &User::gameCoin, nullptr},
	{"cashCoin", "cash_coin", &User::cashCoin, [](MainController& main) { main.gotoRecharge(); }},
	{"pvePower", "pve_power", &User::pvePower, [](MainController& main) { main.showPowerConfirmView(true); },
		User::MAX_PVE_POWER},
	{"pvpPower", "pvp_power", &User::pvpPower, [](MainController& main) { main.showPowerConfirmView(false); },
		User::MAX_PVP_POWER},
	{"spirit", "spirit", &User::spirit, nullptr},
	{"soul", "soul", &User::soul, nullptr},
	{"will", "will", &User::will, nullptr},
	{"popu", "popu", &User::popu, nullptr},
	{"honorPoint", "honor_point", &User::honorPoint, nullptr},
	{"gongxian", "gongxian", &User::gongxian, nullptr},
};

const Currency& find(const std::string& name) {
	for (const Currency& currency : currencies)
		if (name == currency.name) return currency;
	throw std::invalid_argument("there is no currency " + name);
}

} // namespace

void WalletEntry::init(const std::string& currency) {
	this->currency = currency;
	icon->setSprite(find(currency).sprite);
	more->setActive(find(currency).more);
	if (find(currency).more) return;
	// The amount gets the button's place as well.
	const float gained = more->node().position().x - amount->node().position().x;
	amount->node().setPosition(more->node().position());
	amount->setSize({amount->width() + gained, amount->height()});
}

void WalletEntry::refresh(const User& user) {
	const Currency& shown = find(currency);
	const std::string full = shown.full > 0 ? "/" + std::to_string(shown.full) : "";
	amount->setText(shortAmount(user.*shown.amount) + full);
}

void WalletEntry::clickMore() {
	find(currency).more(MainController::instance());
}

void WalletBar::onStart() {
	for (const std::string& currency : engine::split(shows, " "))
		Layout::create<WalletEntry>("Prefabs/common/walletBar#entry", &entries->node()).init(currency);
	entries->arrange();
	refresh();
}

void WalletBar::refresh() {
	const auto user = DaoManager::userDao->currentUser();
	if (!user) return;
	for (WalletEntry* entry : node().getAllBelow<WalletEntry>()) entry->refresh(*user);
}

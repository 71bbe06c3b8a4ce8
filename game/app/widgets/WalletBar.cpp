#include "game/app/widgets/WalletBar.h"

#include "game/app/MainController.h"
#include "game/app/display/Amount.h"
#include "game/app/display/Currency.h"
#include "game/data/player/UserDao.h"

#include "engine/core/Text.h"

#include <algorithm>

namespace {

// Where the player gets more of it, and where it stops growing by itself.
struct Source {
	const char* currency;
	void (*open)(MainController& main);
	std::int64_t full = 0;
};
constexpr Source sources[] = {
	{"cashCoin", [](MainController& main) { main.gotoRecharge(); }},
	{"pvePower", [](MainController& main) { main.showPowerConfirmView(true); }, User::MAX_PVE_POWER},
	{"pvpPower", [](MainController& main) { main.showPowerConfirmView(false); }, User::MAX_PVP_POWER},
};

// Null if the player can't get more here.
const Source* sourceOf(const std::string& currency) {
	const auto found = std::ranges::find(sources, currency, &Source::currency);
	return found == std::end(sources) ? nullptr : found;
}

} // namespace

void WalletEntry::init(const std::string& currency) {
	this->currency = currency;
	icon->setSprite(Currency::named(currency).sprite);
	more->setActive(sourceOf(currency));
	if (sourceOf(currency)) return;
	// The amount takes the button's place as well.
	const float gained = more->node().position().x - amount->node().position().x;
	amount->node().setPosition(more->node().position());
	amount->setSize({amount->width() + gained, amount->height()});
}

void WalletEntry::refresh(const User& user) {
	constexpr std::int64_t longest = 999; // that leaves room for the maximum after it
	const Source* source = sourceOf(currency);
	const std::int64_t owned = user.*Currency::named(currency).amount;
	const bool hasMark = source && source->full > 0 && owned <= longest;
	amount->setText(shortAmount(owned) + (hasMark ? "/" + std::to_string(source->full) : ""));
}

void WalletEntry::clickMore() {
	sourceOf(currency)->open(MainController::instance());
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

#include "game/app/display/Currency.h"

#include <stdexcept>

const Currency& Currency::named(const std::string& name) {
	static constexpr Currency all[] = {
		{"gameCoin", "game_coin", "common.gold", &User::gameCoin},
		{"cashCoin", "cash_coin", "common.cash", &User::cashCoin},
		{"pvePower", "pve_power", "common.pve.power", &User::pvePower},
		{"pvpPower", "pvp_power", "common.pvp.power", &User::pvpPower},
		{"spirit", "spirit", "common.spirit", &User::spirit},
		{"soul", "soul", "common.soul", &User::soul},
		{"will", "will", "common.will", &User::will},
		{"popu", "popu", "common.popu", &User::popu},
		{"honorPoint", "honor_point", "common.honorPoint", &User::honorPoint},
		{"gongxian", "gongxian", "common.gongxian", &User::gongxian},
	};
	for (const Currency& currency : all)
		if (name == currency.name) return currency;
	throw std::invalid_argument("there is no currency " + name);
}

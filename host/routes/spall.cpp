// Fragments: enough of one card make the footballer, and those nobody wants become common ones, which fit every card.

#include "game/data/rules/FragmentExchange.h"
#include "game/data/squad/UserSpallDao.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"

#include <algorithm>
#include <set>

namespace {

UserSpall ownedFragments(std::int64_t cardId) {
	const auto all = DaoManager::userSpallDao->listAll();
	const auto found = std::ranges::find(all, cardId, &UserSpall::footballerId);
	demand(found != all.end(), "You have no fragments of that footballer.");
	return *found;
}

VhDataChangeResponse synthetizeFootballer(Player& player, const Form& form) {
	const UserSpall fragments = ownedFragments(form.number("footballerId"));
	demand(fragments.canSynthetize(player.user.popu), "You don't have enough fragments.");
	demandRoom(player);
	const std::int32_t own = std::min(fragments.count, fragments.synthetizeCount);
	addSpalls(player, fragments.footballerId, -own);
	player.user.popu -= fragments.synthetizeCount - own;
	newFootballer(player, fragments.footballerId);
	return changed(player);
}
ROUTE("/spall/synthetizeFootballer.html", synthetizeFootballer)

VhDataChangeResponse synthetizeOmnipotentSpall(Player& player, const Form& form) {
	const auto cards = form.list("footballerIds"), counts = form.list("counts");
	demand(!cards.empty() && cards.size() == counts.size(), "Choose some fragments first.");
	std::set<std::int64_t> kinds;
	std::int64_t value = 0;
	for (std::size_t i = 0; i < cards.size(); ++i) {
		const UserSpall fragments = ownedFragments(cards[i]);
		demand(kinds.insert(cards[i]).second && counts[i] > 0 && counts[i] <= fragments.count,
			"You don't have enough fragments.");
		addSpalls(player, cards[i], -std::int32_t(counts[i]));
		value += fragments.fameExp * counts[i];
	}
	demand(value > 0, "Nobody gives anything for these.");
	const FragmentExchange exchange(
		player.user.synthetizeValue + value, player.gameData().omnipotentSpallSynthetizeExp);
	player.user.popu += exchange.gained;
	player.user.synthetizeValue = std::int32_t(exchange.rest);
	return changed(player);
}
ROUTE("/spall/synthetizeOmnipotentSpall.html", synthetizeOmnipotentSpall)

} // namespace

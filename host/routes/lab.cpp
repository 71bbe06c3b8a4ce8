// The laboratory: several footballers of one quality may become a new one.

#include "engine/core/Random.h"
#include "game/data/growth/ExperimentPriceDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/Experiment.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Route.h"
#include "host/Squad.h"

namespace {

bool isOpen(const ExperimentPrice& experiment) {
	const VipConfig allowances = currentAllowances();
	return experiment.id == 1 || (experiment.id == 2 ? allowances.openMiddleLab : allowances.openHighLab);
}

std::vector<FootballerCard> cardsOf(int qualityLevel, const std::string& position) {
	constexpr const char* qualities[] = {
		FootballerCard::QUALITY_RED, FootballerCard::QUALITY_PURPLE, FootballerCard::QUALITY_ORANGE};
	return BaseDao::queryCachObjectWithoutValidate<FootballerCard>(
		"select * from FootballerCard where qualityType = ? and position = ? and cardType = 'QIUYUAN' and "
		"approach = 'NORMAL'",
		std::string(qualities[qualityLevel - ExperimentOdds::RED]), position);
}

// A success takes all footballers that were used, a failure at least one of them.
VhDataChangeResponse experiment(Player& player, const Form& form) {
	auto& random = engine::Random::current();
	const auto kind = DaoManager::experimentPriceDao->getRecordById(form.number("experimentId"));
	demand(kind && isOpen(*kind), "That experiment isn't open to you.");
	auto used = chosenOf(
		DaoManager::userFootballerDao->queryLabFootballers(ExperimentOdds::RED, {}), form.list("footballerIds"));
	const auto count = std::int32_t(used.size());
	const int quality = used.front().qualityLevel();
	demand(count >= ExperimentOdds::MIN_FOOTBALLERS && count <= ExperimentOdds::MAX_FOOTBALLERS,
		"An experiment takes two to four footballers.");
	demand(std::ranges::all_of(used, [&](const auto& one) { return one.qualityLevel() == quality; }),
		"They must all be of one quality.");

	const ExperimentOdds odds(*kind, quality, count);
	const std::int64_t draw = random.integer(0, 99);
	const auto cards = cardsOf(quality + odds.isBetter(draw), form.text("position"));
	demand(!cards.empty(), "Choose a position first.");
	player.payCash(kind->getPriceByQualityLevel(quality));

	if (odds.succeeds(draw))
		newFootballer(player, cards[random.index(cards.size())].id);
	else
		for (auto spared = random.integer(0, count - 1); spared > 0; --spared)
			used.erase(used.begin() + std::ptrdiff_t(random.index(used.size())));
	for (const UserFootballerWithCard& lost : used) dismiss(player, ownedFootballer(player, lost.ufbId));
	return changed(player);
}
ROUTE("/activity/experiment.html", experiment)

} // namespace

#include "host/Team.h"

#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/rules/Abilities.h"
#include "game/data/rules/BondSlots.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Managers.h"
#include "host/Squad.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <iterator>
#include <string_view>

using engine::Random;
using engine::roundNearest;

namespace {

// Picks a manager's footballers: the better the manager, the rarer their cards.
class Scout {
public:
	Scout(Random& draws, double rank) : draws(draws), rank(rank), cards(DaoManager::footballerCardDao->rows()) {
		std::erase_if(cards, [](const FootballerCard& card) { return !card.isQiuyuan(); });
	}

	FootballerCard pick(const std::string& position) {
		const double wanted = rank * (qualities.size() - 1) + draws.real(-1, 1);
		const auto distance = [&](const FootballerCard& card) {
			const auto quality = std::ranges::find(qualities, card.qualityType) - qualities.begin();
			return card.position == position ? std::abs(double(quality) - wanted) : elsewhere;
		};
		std::ranges::sort(cards, {}, [&](const FootballerCard& card) { return std::pair(distance(card), card.id); });
		const auto alike = std::ranges::count(cards, distance(cards.front()), distance);
		const auto found = cards.begin() + std::ptrdiff_t(draws.index(std::size_t(alike)));
		FootballerCard card = *found;
		cards.erase(found); // nobody plays twice
		return card;
	}

private:
	static constexpr double elsewhere = 1000; // too far away to be picked
	static constexpr std::array<std::string_view, 6> qualities{FootballerCard::QUALITY_WHITE,
		FootballerCard::QUALITY_GREEN, FootballerCard::QUALITY_BLUE, FootballerCard::QUALITY_RED,
		FootballerCard::QUALITY_PURPLE, FootballerCard::QUALITY_ORANGE};

	Random& draws;
	double rank;
	std::vector<FootballerCard> cards;
};

// Makes him `factor` times as good as on his card: by levels first, as far as awakenings allow, and by training for the
// rest. His skills grow with his levels.
void grow(UserFootballer& footballer, double factor) {
	constexpr std::int64_t levelsForSkill = 10;
	const FootballerCard& card = *footballer.footballerCard;
	std::int64_t eachLevel = 0;
	for (const Ability& ability : ABILITIES) eachLevel += card.*ability.levelUp;
	const auto level =
		1 + roundNearest<std::int64_t>(std::max(0.0, factor - 1) * double(card.allPoint()) / double(eachLevel));
	while (footballer.evolveTimes < card.maxEvolve && footballer.maxLevel < level)
		footballer.maxLevel = ++footballer.evolveTimes == 1 ? card.awakenLevelOne : card.awakenLevelTwo;
	footballer.level = std::min(level, footballer.maxLevel);
	const auto skillLevel = [&](std::int64_t skill) {
		const auto known = DaoManager::footballerSkillDao->getSkillById(skill);
		return known ? std::min<std::int64_t>(known->maxLevel, 1 + footballer.level / levelsForSkill) : 0;
	};
	footballer.skillOneLevel = skillLevel(card.skillOneId);
	footballer.skillTwoLevel = skillLevel(card.skillTwoId);
	improve(footballer, factor);
}

// One more stone for each fifth of the ladder.
std::vector<PvpYuanfenView> pickStones(Random& draws, double rank) {
	std::vector<YuanfenStone> stock = DaoManager::yuanfenStoneDao->rows();
	std::vector<PvpYuanfenView> stones;
	for (std::int32_t slot = 1; slot <= bondSlots && rank >= double(slot) / (bondSlots + 1) && !stock.empty(); ++slot) {
		const auto found = stock.begin() + std::ptrdiff_t(draws.index(stock.size()));
		stones.push_back({found->id, slot, draws.real(0, 1) < rank});
		stock.erase(found);
	}
	return stones;
}

Team makeTeam(const PvpUser& manager) {
	const double rank = double(Managers::numberOf(manager)) / Managers::count;
	Random draws(std::uint64_t(manager.userId));
	Scout scout(draws, rank);
	const auto formation = DaoManager::formationDao->getFormationById(manager.formationId);
	demand(formation.has_value(), "This team isn't ready.");
	Team team;
	for (const auto& [position, players] : linesOf(formation->name))
		for (int i = 0; i < players; ++i) {
			const FootballerCard card = scout.pick(position);
			UserFootballer& footballer = team.footballers.emplace_back(asOnCard(card));
			footballer.footballerCard = card;
			footballer.id = manager.userId * 100 + std::ssize(team.footballers);
			footballer.userId = manager.userId;
			footballer.status = "ACTIVATE";
			footballer.teamIndex = std::int32_t(std::ssize(team.footballers) - 1);
		}
	const double factor = double(manager.fightCapacity) / strengthOf(team.footballers);
	for (UserFootballer& footballer : team.footballers) grow(footballer, factor);
	team.stones = pickStones(draws, rank);
	return team;
}

Team ownTeam() {
	Team team;
	team.footballers = DaoManager::userFootballerDao->queryTeamFootballers();
	for (const UserYuanfenStoneView& stone : DaoManager::userYuanfenStoneDao->listAllActive())
		team.stones.push_back({stone.yuanfenStoneId, stone.activeIndex, stone.allOwned});
	team.buffs = DaoManager::userBuffDao->listActiveBuff();
	return team;
}

} // namespace

Team teamOf(const PvpUser& who) {
	return Managers::isOne(who.userId) ? makeTeam(who) : ownTeam();
}

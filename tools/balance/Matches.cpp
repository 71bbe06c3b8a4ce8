#include "tools/balance/Matches.h"

#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "engine/core/Stage.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/PveTeamFootballerDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/rules/Abilities.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/team/Qiudui.h"
#include "host/Managers.h"
#include "host/Squad.h"
#include "host/Team.h"

#include <algorithm>
#include <iostream>

using namespace zuqiu;

namespace {

UserFootballer grown(const FootballerCard& card, std::int64_t level) {
	UserFootballer footballer = asOnCard(card);
	footballer.id = card.id;
	for (const Ability& ability : ABILITIES) footballer.*ability.current += card.*ability.levelUp * (level - 1);
	footballer.skillOneLevel = footballer.skillTwoLevel = 1 + level / 10;
	rate(footballer);
	return footballer;
}

SideInput ownTeam(std::int64_t level, const std::vector<std::string>& qualities) {
	SideInput side;
	side.formation = *DaoManager::formationDao->getFormationById(1);
	const std::vector<FootballerCard> cards = DaoManager::footballerCardDao->rows();
	std::vector<UserFootballer> eleven;
	for (const auto& [position, count] : {std::pair{"GK", 1}, {"DF", 4}, {"MF", 4}, {"FW", 2}})
		for (int i = 0; i < count; ++i) {
			int skipped = i / int(qualities.size());
			const std::string& quality = qualities[std::size_t(i) % qualities.size()];
			const auto card = std::ranges::find_if(cards, [&](const FootballerCard& card) {
				return card.position == position && card.qualityType == quality && skipped-- == 0;
			});
			eleven.push_back(grown(*card, level));
			side.players.emplace_back(eleven.back(), *card, Qiuchang::GROUP_RIGHT);
		}
	side.fightCapacity = strengthOf(eleven);
	return side;
}

// Plays as somebody does who has understood the game: sprints while there is room and energy, and shoots in front of
// the goal.
void playAlong(Qiuchang& pitch) {
	constexpr float shootingDistance = 130;
	const Qiuyuan* carrier = pitch.qiu ? pitch.qiu->owner : nullptr;
	if (pitch.stop || !carrier || !pitch.qiudui(carrier->group).isMyTeam) return;
	if (carrier->doorDist < shootingDistance) return pitch.shemen();
	if (carrier->dangqiannengliang < 0.4)
		pitch.jiasu(false);
	else if (carrier->dangqiannengliang > 0.7 && carrier->fangshouQiuyuan.empty())
		pitch.jiasu(true);
}

} // namespace

static SideInput teamOfManager(const PvpUser& manager) {
	SideInput side;
	side.teamName = manager.teamName;
	side.fightCapacity = manager.fightCapacity;
	side.formation = *DaoManager::formationDao->getFormationById(manager.formationId);
	for (const UserFootballer& footballer : teamOf(manager).footballers)
		side.players.emplace_back(footballer, *footballer.footballerCard, Qiuchang::GROUP_LEFT);
	return side;
}

SideInput opponentOf(std::int64_t id) {
	if (Managers::isOne(id)) return teamOfManager(*Managers().find(id));
	SideInput side;
	const auto take = [&](const auto& match) {
		if (!match) return;
		side.teamName = match->localizedTeamName();
		side.fightCapacity = match->fightCapacity;
		side.formation = *DaoManager::formationDao->getFormationById(std::int32_t(match->formationId));
	};
	take(DaoManager::legendTollgateDao->getById(id));
	take(DaoManager::endlessTollgateDao->getById(id));
	for (const PveTeamFootballer& footballer : DaoManager::pveTeamFootballerDao->getFootballersByTollgateId(id))
		side.players.emplace_back(footballer,
			*DaoManager::tollgateFootballerCardDao->getById(footballer.footballerCardId), Qiuchang::GROUP_LEFT);
	return side;
}

void Record::play(std::uint64_t seed, const SideInput& mine, const SideInput& opponent, bool isPve) {
	engine::Stage stage;
	engine::Random::current().seed(seed);
	auto& pitch = engine::Node::create("pitch").add<Qiuchang>();
	pitch.input.mine = mine;
	pitch.input.opponent = opponent;
	pitch.input.isPve = isPve;
	pitch.start("build", pitch.initDataAndView());
	for (int i = 0; i < 8; ++i) stage.frame();
	pitch.gameReady();
	pitch.tuoguan = true;
	while (pitch.gameStatus != Qiuchang::GAME_STATUS_OVER) {
		playAlong(pitch);
		stage.frame();
	}
	goals += pitch.myScore;
	conceded += pitch.opponentScore;
	++(pitch.myScore > pitch.opponentScore ? won : pitch.myScore < pitch.opponentScore ? lost : drawn);
}

void playMatches(
	std::int64_t first, std::int64_t last, std::int64_t level, int matches, const std::vector<std::string>& qualities) {
	DaoManager::initDao();
	const SideInput mine = ownTeam(level, qualities);
	std::cout << "team strength " << mine.fightCapacity << "\n";
	for (std::int64_t id = first; id <= last; ++id) {
		const SideInput opponent = opponentOf(id);
		if (opponent.players.empty()) continue;
		Record record;
		for (int seed = 1; seed <= matches; ++seed)
			record.play(std::uint64_t(seed), mine, opponent, !Managers::isOne(id));
		std::cout << id << "  " << opponent.fightCapacity << "  won " << record.won * 100 / matches << "%, drawn "
				  << record.drawn * 100 / matches << "%, lost " << record.lost * 100 / matches << "%  goals "
				  << engine::fixedText(double(record.goals) / matches, 1) << ":"
				  << engine::fixedText(double(record.conceded) / matches, 1) << "  " << opponent.teamName << std::endl;
	}
}

#include "tools/balance/Coaching.h"

#include "engine/core/Numbers.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/rules/Abilities.h"
#include "game/data/rules/FightCapacity.h"
#include "game/data/rules/FootballerGrowth.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FightCapacityPositionRateDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/ListField.h"

#include <algorithm>
#include <map>
#include <set>
#include <string>
#include <vector>

using engine::toText;

namespace {

constexpr int red = 3; // the first quality that isn't fed to others

// One of the squad; of several copies, the one that has come furthest.
struct Member {
	UserFootballerWithCard footballer;
	std::int64_t rating;  // now
	std::int64_t promise; // once he has the highest level that he can reach with this team
};

std::vector<Member> squadOf(const Client& client) {
	std::map<std::string, FightCapacityPositionRate> rates;
	for (const auto& row : DaoManager::fightCapacityPositionRateDao->rows()) rates.emplace(row.position, row);
	std::vector<Member> squad;
	std::set<std::int64_t> known;
	for (const auto& one : BaseDao::queryCachObjectWithoutValidate<UserFootballerWithCard>(
			 "select him.*, card.*, him.id as ufbId from UserFootballer him join FootballerCard card on card.id = "
			 "footballerCardId where cardType = 'QIUYUAN' order by fightCapacity desc")) {
		if (!known.insert(one.footballerCardId).second) continue;
		const Abilities growth = gainsOfLevels(one, levelCeiling(one, client.user.level) - one.level);
		squad.push_back({one, one.fightCapacity, one.fightCapacity + fightCapacity(rates.at(one.position), growth)});
	}
	return squad;
}

std::vector<Member> bestEleven(const Client& client, std::int64_t Member::*worth) {
	const std::vector<Member> squad = squadOf(client);
	std::vector<Member> eleven;
	const auto formation = DaoManager::formationDao->getFormationById(client.user.formationId);
	for (const auto& [position, players] : linesOf(formation->name)) {
		std::vector<Member> line;
		std::ranges::copy_if(squad, std::back_inserter(line),
			[&](const Member& member) { return member.footballer.position == position; });
		std::ranges::sort(line, std::greater(), worth);
		line.resize(std::min(line.size(), std::size_t(players)));
		eleven.insert(eleven.end(), line.begin(), line.end());
	}
	return eleven;
}

bool isIn(const std::vector<Member>& eleven, std::int64_t id) {
	return std::ranges::any_of(eleven, [&](const Member& member) { return member.footballer.ufbId == id; });
}

void lineUp(Client& client) {
	const auto eleven = bestEleven(client, &Member::rating);
	if (std::ranges::all_of(eleven, [](const Member& member) { return member.footballer.isActive(); })) return;
	Client::Fields form{{"formationId", toText(client.user.formationId)}};
	for (std::size_t i = 0; i < eleven.size(); ++i) {
		form.emplace(listField("details", i, "userFootballerId"), toText(eleven[i].footballer.ufbId));
		form.emplace(listField("details", i, "teamIndex"), std::to_string(i));
	}
	client.ask("/player/changeFormation.html", form);
}

// Two more levels, by fighting spirit or else by feeding him footballers that nobody needs.
bool raise(Client& client, const UserFootballerWithCard& pupil, const std::vector<Member>& needed) {
	const std::int64_t ceiling = levelCeiling(pupil, client.user.level), wanted = std::min(pupil.level + 2, ceiling);
	const std::string id = toText(pupil.ufbId);
	if (wanted <= pupil.level) return false;
	if (client.ask("/train/updateFootballerByDouzhi.html",
			{{"updateUserFootballerId", id}, {"increaseLevel", toText(wanted - pupil.level)}}))
		return true;
	std::string food;
	std::int64_t exp = 0;
	for (const auto& one : DaoManager::userFootballerDao->queryUserFootballersForEaten(pupil.ufbId)) {
		if (one.isQiuyuan() && (one.qualityLevel() >= red || isIn(needed, one.ufbId))) continue;
		exp += one.getEatenExp();
		food += (food.empty() ? "" : ",") + toText(one.ufbId);
		const auto up = growthBy(pupil, exp, ceiling);
		if (!up || up->reached.level >= wanted) break;
	}
	return !food.empty() &&
		client.ask("/train/updateFootballer.html", {{"updateUserFootballerId", id}, {"eatenCardIds", food}});
}

// They go up together, the lowest first.
void raiseAll(Client& client) {
	for (bool raised = true; raised;) {
		auto eleven = bestEleven(client, &Member::promise);
		std::ranges::sort(eleven, {}, [](const Member& member) { return member.footballer.level; });
		raised =
			std::ranges::any_of(eleven, [&](const Member& member) { return raise(client, member.footballer, eleven); });
	}
}

// Good footballers that the team doesn't need bring souls, and give back the spirit that they were raised with. Returns
// whether anybody has gone.
bool letGo(Client& client, const std::vector<Member>& needed) {
	bool gone = false;
	for (const UserFootballer4Trade& one : DaoManager::userFootballerDao->listCanTrade())
		if (one.qualityLevel() >= red && !isIn(needed, one.ufbId))
			gone |= client.ask("/activity/tradeFootballer.html", {{"userFootballerIds[0]", toText(one.ufbId)}});
	return gone;
}

} // namespace

void dress(Client& client) {
	std::vector<UserFootballer> team = DaoManager::userFootballerDao->queryTeamFootballers();
	std::ranges::sort(team, std::greater(), &UserFootballer::fightCapacity);
	std::vector<UserEquipment> pieces = DaoManager::userEquipmentDao->rows();
	std::ranges::sort(pieces, std::greater(), &UserEquipment::allAdd);
	for (std::size_t i = 0; i < team.size(); ++i) {
		const auto choose = [&](const char* type) {
			auto left = i;
			const auto found = std::ranges::find_if(
				pieces, [&](const UserEquipment& piece) { return piece.equipType == type && left-- == 0; });
			return found == pieces.end() ? 0 : found->id;
		};
		const std::int64_t uniform = choose(UserEquipment::EQUIP_TYPE_UNIFORM),
						   shoe = choose(UserEquipment::EQUIP_TYPE_SHOE),
						   accessory = choose(UserEquipment::EQUIP_TYPE_ACCESSORY);
		const UserFootballer& him = team[i];
		if (uniform == him.equipUniformId && shoe == him.equipShoeId && accessory == him.equipAccessoryId) continue;
		client.ask("/equip/dressEquipment.html",
			{{"footballerId", toText(him.id)}, {"uniformId", toText(uniform)}, {"shoeId", toText(shoe)},
				{"accessoryId", toText(accessory)}});
	}
}

void trainFully(Client& client, std::int64_t id, const std::string& position) {
	const char* ability = position == "GK" ? "FIGHTING" : position == "DF" ? "DEFENSE" : "TECHNIQUE";
	while (client.ask("/train/footballerTrain.html", {{"userFootballerId", toText(id)}, {"abilityType", ability}})) {
	}
}

void refine(Client& client, std::int64_t id) {
	if (!client.ask("/roll/roll.html", {{"userFootballerId", toText(id)}, {"rollType", "COMMON"}})) return;
	const auto result = client.answer["userRollRecord"].to<UserRollRecord>();
	std::int64_t gain = 0;
	for (const Ability& ability : ABILITIES) gain += result.*ability.rollChange;
	if (gain > 0) client.ask("/roll/confirmRoll.html", {{"userRollRecordId", toText(result.id)}});
}

void coach(Client& client) {
	lineUp(client);
	if (client.isOpen(&GameData::equipActiveLevel)) dress(client);
	if (client.isOpen(&GameData::fbUpgradeActiveLevel)) raiseAll(client);
	constexpr std::int64_t reserve = 20'000; // coins for more important things than re-rolls
	const std::vector<Member> eleven = bestEleven(client, &Member::promise);
	for (const Member& member : eleven) {
		const UserFootballerWithCard& him = member.footballer;
		if (client.isOpen(&GameData::trainActiveLevel)) trainFully(client, him.ufbId, him.position);
		if (client.isOpen(&GameData::rollActiveLevel) && client.user.gameCoin >= reserve) refine(client, him.ufbId);
	}
	if (client.isOpen(&GameData::qiutanActiveLevel) && letGo(client, eleven)) {
		lineUp(client);
		raiseAll(client);
	}
}

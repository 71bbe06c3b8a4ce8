#include "World.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <algorithm>
#include <array>
#include <map>
#include <numeric>
#include <set>

namespace {

const std::array<std::string, 6> abilities{"agility", "strength", "technique", "defense", "fighting", "physicalPower"};
const std::vector<std::string> looks{"head", "hair", "eye", "body", "hand", "foot", "sleeve"};

// A footballer of the player's catalogue, from whom an opponent takes looks, skills and strong points.
struct Card {
	std::string name;
	std::string position;
	std::string quality;
	std::array<double, 6> base{};
	std::vector<std::string> look;
	std::array<std::string, 2> skills;
};

std::map<std::string, Card> readCards(const Sheet& sheet) {
	std::map<std::string, Card> cards;
	for (const Sheet::Row& row : sheet.rows) {
		const auto cell = [&](const std::string& column) { return row.cells[sheet.column(column)]; };
		Card card{
			cell("name"), cell("position"), cell("qualityType"), {}, {}, {cell("skillOneId"), cell("skillTwoId")}};
		for (std::size_t i = 0; i < abilities.size(); ++i) {
			std::string column = "base" + abilities[i];
			column[4] = static_cast<char>(column[4] - 'a' + 'A');
			card.base[i] = engine::toDouble(cell(column));
		}
		for (const std::string& part : looks) card.look.push_back(cell(part));
		cards.emplace(cell("id"), std::move(card));
	}
	return cards;
}

// The value of one column for the value of another.
std::map<std::string, std::string> lookUp(const Sheet& sheet, const std::string& key, const std::string& value) {
	std::map<std::string, std::string> found;
	for (const Sheet::Row& row : sheet.rows) found[row.cells[sheet.column(key)]] = row.cells[sheet.column(value)];
	return found;
}

// The positions of a line-up: the goalkeeper, then the lines of the formation, "4-4-2", from the back.
std::vector<std::string> positionsOf(const std::string& formation) {
	std::vector<std::string> positions{"GK"};
	const std::vector<std::string> lines = engine::split(formation, "-");
	const std::array<std::string, 3> names{"DF", "MF", "FW"};
	for (std::size_t i = 0; i < lines.size() && i < names.size(); ++i)
		positions.insert(positions.end(), static_cast<std::size_t>(engine::toInt32(lines[i])), names[i]);
	return positions;
}

class LineUps {
public:
	explicit LineUps(World& world_)
		: world(world_), cards(readCards(world.sheet("FootballerCard"))),
		  skillLevels(lookUp(world.sheet("FootballerSkill"), "id", "maxLevel")),
		  formations(lookUp(world.sheet("Formation"), "id", "name")),
		  keeperFactors(lookUp(world.sheet("FightCapacityAmend"), "qualityType", "k")) {
		for (const std::string& ability : abilities)
			rates.push_back(lookUp(world.sheet("FightCapacityPositionRate"), "position", ability + "Rate"));
		const Sheet& sheet = world.sheet("Opponent");
		for (const Sheet::Row& row : sheet.rows)
			if (!teams.emplace(row.cells[sheet.column("tollgateId")], &row).second)
				world.mistake(row.place, "this opponent has a team already");
	}

	// Gives every match of a table its team, and adds columns for what follows from it.
	void attach(Sheet& matches, const std::string& captainColumn) {
		const std::size_t capacity = matches.addColumn("fightCapacity");
		if (!captainColumn.empty()) matches.addColumn(captainColumn);
		const std::size_t id = matches.column("id");
		const std::size_t formation = matches.column("formationId");
		for (Sheet::Row& row : matches.rows) {
			const auto team = teams.find(row.cells[id]);
			if (team == teams.end()) {
				world.mistake(row.place, "there is no row in Opponent.csv for " + row.cells[id]);
				continue;
			}
			const Team made = lineUp(*team->second, formations[row.cells[formation]]);
			row.cells[capacity] = engine::toText(made.fightCapacity);
			if (!captainColumn.empty()) row.cells.back() = made.captain;
			teams.erase(team);
		}
	}

	void finish() {
		for (const auto& [id, row] : teams) world.mistake(row->place, "there is no tollgate or floor " + id);
		world.sheets.erase("Opponent");
		world.sheets.emplace(footballers.name, std::move(footballers));
		world.sheets.emplace(opponentCards.name, std::move(opponentCards));
	}

private:
	struct Team {
		std::int64_t fightCapacity = 0;
		std::string captain;
	};

	Team lineUp(const Sheet::Row& row, const std::string& formation) {
		const Sheet& sheet = world.sheet("Opponent");
		const std::string& id = row.cells[sheet.column("tollgateId")];
		const double ability = engine::toDouble(row.cells[sheet.column("ability")]);
		const int skillLevel = engine::toInt32(row.cells[sheet.column("skillLevel")]);
		const std::vector<std::string> eleven = engine::split(row.cells[sheet.column("footballers")], " ");
		const std::vector<std::string> positions = positionsOf(formation);
		if (eleven.size() != positions.size()) {
			world.mistake(row.place, "has " + std::to_string(eleven.size()) + " footballers in place of eleven");
			return {};
		}
		if (std::set(eleven.begin(), eleven.end()).size() != eleven.size())
			world.mistake(row.place, "somebody plays twice");

		Team team;
		for (std::size_t slot = 0; slot < eleven.size(); ++slot) {
			const auto found = cards.find(eleven[slot]);
			if (found == cards.end()) {
				world.mistake(row.place, "there is no footballer " + eleven[slot]);
				continue;
			}
			const Card& card = found->second;
			if (card.position != positions[slot])
				world.mistake(row.place,
					card.name + " (" + eleven[slot] + ") is " + card.position + ", but place " +
						std::to_string(slot + 1) + " of " + formation + " is for " + positions[slot]);

			team.captain = opponentCard(row.place, eleven[slot], card, skillLevel);
			std::vector<std::string> cells{engine::toText(engine::toInt64(id) * 100 + static_cast<std::int64_t>(slot)),
				id, team.captain, engine::toText(static_cast<std::int64_t>(slot))};
			const double scale = ability * 6 / std::accumulate(card.base.begin(), card.base.end(), 0.0);
			double strength = 0;
			for (std::size_t i = 0; i < abilities.size(); ++i) {
				const auto value = engine::roundNearest<std::int64_t>(card.base[i] * scale);
				cells.push_back(engine::toText(value));
				strength += static_cast<double>(value) * engine::toDouble(rates[i][card.position]);
			}
			cells.push_back(engine::toText(engine::roundNearest<std::int64_t>(strength)));
			footballers.rows.push_back({row.place, std::move(cells)});
			const double factor = slot == 0 ? engine::toDouble(keeperFactors[card.quality]) : 1;
			team.fightCapacity += engine::roundNearest<std::int64_t>(strength * factor);
		}
		return team;
	}

	// The id of an opponent modelled on a card, with skills of that level.
	std::string opponentCard(const Place& place, const std::string& id, const Card& card, int skillLevel) {
		const std::string made = engine::toText(engine::toInt64(id) * 100 + skillLevel);
		if (!known.insert(made).second) return made;
		std::vector<std::string> cells{made, card.name, card.position, card.quality};
		cells.insert(cells.end(), card.look.begin(), card.look.end());
		for (const std::string& skill : card.skills) {
			cells.push_back(skill);
			cells.push_back(engine::toText(std::min(skillLevel, engine::toInt32(skillLevels[skill]))));
		}
		cells.push_back(id);
		opponentCards.rows.push_back({place, std::move(cells)});
		return made;
	}

	World& world;
	std::map<std::string, Card> cards;
	std::map<std::string, std::string> skillLevels;
	std::map<std::string, std::string> formations;
	std::map<std::string, std::string> keeperFactors;
	std::vector<std::map<std::string, std::string>> rates; // by ability, then by position
	std::map<std::string, const Sheet::Row*> teams;        // those that no match has taken yet
	std::set<std::string> known;
	Sheet footballers{"PveTeamFootballer",
		{"id", "tollgateId", "footballerCardId", "position", "agility", "strength", "technique", "defense", "fighting",
			"physicalPower", "fightCapacity"},
		{}};
	Sheet opponentCards{"TollgateFootballerCard",
		{"id", "name", "position", "qualityType", "head", "hair", "eye", "body", "hand", "foot", "sleeve", "skillOneId",
			"skillOneLevel", "skillTwoId", "skillTwoLevel", "figureFootballerCardId"},
		{}};
};

} // namespace

void expandOpponents(World& world) {
	LineUps lineUps(world);
	lineUps.attach(world.sheet("LegendTollgate"), "");
	lineUps.attach(world.sheet("EndlessTollgate"), "captainId");
	lineUps.finish();
}

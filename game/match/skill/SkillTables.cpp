#include "game/match/skill/SkillTables.h"

#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/flights/QiuSkillState.h"

#include "engine/layout/Binding.h"
#include "engine/storage/Sheet.h"

#include <algorithm>
#include <iterator>
#include <map>

namespace zuqiu {

namespace {

using engine::Sheet;
using Line = Sheet::Line;

template <class Row>
struct Table {
	std::map<std::int64_t, Row> rows; // by the number in the first column
	std::vector<std::string> mistakes;

	template <class Read>
	Table(const std::string& name, Read&& read) {
		mistakes = Sheet::each("match/" + name + ".csv", [&](const Line& line) {
			const std::int64_t number = std::int64_t(line.number(line.sheet.columns.front()));
			if (!rows.try_emplace(number, read(line)).second) line.fail(std::to_string(number) + " stands here twice");
		});
	}
	const Row* find(std::int64_t number) const {
		const auto found = rows.find(number);
		return found == rows.end() ? nullptr : &found->second;
	}
};

// The name of a state's class, which must exist for one of these kinds.
template <class... Kinds>
std::string stateOf(const Line& line, const std::string& column) {
	const std::string& name = line[column];
	if (!(SkillStateClasses<Kinds>::has(name) || ...)) line.fail("there is no state \"" + name + "\"");
	return name;
}

// "-" is an empty name.
std::vector<std::string> names(const Line& line, const std::string& column) {
	std::vector<std::string> all = line.words(column);
	std::ranges::replace(all, "-", "");
	return all;
}

const Table<SkillEffect>& effects() {
	static const Table<SkillEffect> table("effects", [](const Line& line) {
		return SkillEffect{stateOf<QiuyuanSkillState, ShoumenyuanSkillState>(line, "state"), line["material"],
			names(line, "animations"), line["sound"]};
	});
	return table;
}

const Table<SkillFlight>& flights() {
	static const Table<SkillFlight> table("flights", [](const Line& line) {
		SkillFlight flight{stateOf<QiuSkillState>(line, "state"), line["material"], names(line, "animations"),
			names(line, "sounds"), {}};
		if (!engine::parseValue(line["offset"], flight.offset)) line.fail("offset takes three numbers");
		return flight;
	});
	return table;
}

template <class Kind>
Table<SkillStatus> statuses(const char* name) {
	return {name, [](const Line& line) { return SkillStatus{stateOf<Kind>(line, "state"), names(line, "parts")}; }};
}
const Table<SkillStatus>& playerStatuses() {
	static const auto table = statuses<QiuyuanSkillState>("player_statuses");
	return table;
}
const Table<SkillStatus>& keeperStatuses() {
	static const auto table = statuses<ShoumenyuanSkillState>("keeper_statuses");
	return table;
}

const Table<SkillTrigger>& triggers() {
	static const Table<SkillTrigger> table("triggers", [](const Line& line) {
		const bool isKeepers = line["of"] == "keeper";
		if (!isKeepers && line["of"] != "player") line.fail("\"" + line["of"] + "\" is neither player nor keeper");
		return SkillTrigger{isKeepers,
			isKeepers ? stateOf<ShoumenyuanSkillState>(line, "watch") : stateOf<QiuyuanSkillState>(line, "watch"),
			stateOf<ShifangSkillState>(line, "release")};
	});
	return table;
}

} // namespace

const SkillEffect* SkillEffect::find(std::int64_t skillId) {
	return effects().find(skillId);
}
const SkillFlight* SkillFlight::find(std::int64_t skillId) {
	return flights().find(skillId);
}
const SkillStatus* SkillStatus::ofPlayer(std::int64_t statusId) {
	return playerStatuses().find(statusId);
}
const SkillStatus* SkillStatus::ofKeeper(std::int64_t statusId) {
	return keeperStatuses().find(statusId);
}
const SkillTrigger* SkillTrigger::find(std::int64_t triggerId) {
	return triggers().find(triggerId);
}

std::vector<std::string> skillTableMistakes() {
	std::vector<std::string> all;
	for (const auto& some : {effects().mistakes, flights().mistakes, playerStatuses().mistakes,
			 keeperStatuses().mistakes, triggers().mistakes})
		std::ranges::copy(some, std::back_inserter(all));
	return all;
}

} // namespace zuqiu

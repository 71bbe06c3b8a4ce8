#include "game/match/skill/SkillTables.h"

#include "engine/core/Numbers.h"
#include "engine/core/Resources.h"
#include "engine/core/Text.h"

#include <map>

namespace zuqiu {

namespace {

using Cells = std::vector<std::string>;

// The lines below the headings; the first cell is the number.
template <class Row, class Read>
std::map<std::int64_t, Row> read(const char* table, Read&& readRow) {
	std::map<std::int64_t, Row> rows;
	const auto lines = engine::split(engine::Resources::read(std::string("match/") + table + ".csv"), "\n");
	for (std::size_t i = 1; i < lines.size(); ++i) {
		if (engine::trim(lines[i]).empty()) continue;
		const Cells cells = engine::split(engine::trim(lines[i]), ",");
		readRow(rows[engine::toInt64(cells[0])], cells);
	}
	return rows;
}

// Names with blanks between them; "-" is an empty one.
std::vector<std::string> names(const std::string& cell) {
	if (cell.empty()) return {};
	std::vector<std::string> all = engine::split(cell, " ");
	for (std::string& name : all)
		if (name == "-") name.clear();
	return all;
}

template <class Row>
const Row* lookUp(const std::map<std::int64_t, Row>& rows, std::int64_t id) {
	const auto found = rows.find(id);
	return found == rows.end() ? nullptr : &found->second;
}

std::map<std::int64_t, SkillStatus> statuses(const char* owner) {
	auto all = read<SkillStatus>(owner, [](SkillStatus& status, const Cells& cells) {
		status = {cells[1], names(cells[2])};
	});
	return all;
}

} // namespace

const SkillEffect* SkillEffect::find(std::int64_t skillId) {
	static const auto rows = read<SkillEffect>("effects", [](SkillEffect& effect, const Cells& cells) {
		effect = {cells[1], cells[2], names(cells[3]), cells[4]};
	});
	return lookUp(rows, skillId);
}

const SkillFlight* SkillFlight::find(std::int64_t skillId) {
	static const auto rows = read<SkillFlight>("flights", [](SkillFlight& flight, const Cells& cells) {
		const auto offset = engine::split(cells[5], " ");
		const auto part = [&](std::size_t i) { return float(engine::toDouble(offset[i])); };
		flight = {cells[1], cells[2], names(cells[3]), names(cells[4]), {part(0), part(1), part(2)}};
	});
	return lookUp(rows, skillId);
}

const SkillStatus* SkillStatus::ofPlayer(std::int64_t statusId) {
	static const auto rows = statuses("player_statuses");
	return lookUp(rows, statusId);
}

const SkillStatus* SkillStatus::ofKeeper(std::int64_t statusId) {
	static const auto rows = statuses("keeper_statuses");
	return lookUp(rows, statusId);
}

const SkillTrigger* SkillTrigger::find(std::int64_t triggerId) {
	static const auto rows = read<SkillTrigger>("triggers", [](SkillTrigger& trigger, const Cells& cells) {
		trigger = {cells[1] == "keeper", cells[2], cells[3]};
	});
	return lookUp(rows, triggerId);
}

} // namespace zuqiu

#include "World.h"

#include "engine/cipher/Digest.h"
#include "game/data/database/Table.h"

#include <cstdint>
#include <set>

namespace {

void writeRows(World& world, const Table& table, const Sheet& sheet, std::string& script) {
	std::vector<const Table::Column*> columns;
	for (const std::string& name : sheet.columns) {
		columns.push_back(table.column(name));
		if (!columns.back()) world.mistake({sheet.file, 1}, "the game has no column " + name);
	}
	for (const Table::Column& column : table.columns())
		if (!sheet.has(column.name)) world.mistake({sheet.file, 1}, "lacks the column " + column.name);
	for (const Sheet::Row& row : sheet.rows) {
		const std::unique_ptr<CachObject> record = table.make();
		for (std::size_t i = 0; i < columns.size(); ++i)
			if (columns[i] && !row.cells[i].empty() && !table.set(*record, *columns[i], row.cells[i]))
				world.mistake(row.place, "\"" + row.cells[i] + "\" is no value for " + sheet.columns[i]);
		script += table.insertScript(*record);
	}
}

} // namespace

std::string writeScript(World& world) {
	std::string script;
	std::set<std::string> left;
	for (const auto& [name, sheet] : world.sheets) left.insert(name);
	for (const Table* table : Table::all()) {
		script += table->createScript();
		const auto sheet = world.sheets.find(table->name());
		const bool filled = table->group() != TableGroup::Device && table->group() != TableGroup::User;
		if (sheet != world.sheets.end() && filled) {
			if (table->name() != "GameDataVersion") writeRows(world, *table, sheet->second, script);
			left.erase(table->name());
		} else if (filled) {
			world.mistakes.push_back(table->name() + ".csv: is missing");
		}
	}
	// This number tells a game that it comes with different tables than before, or that its server has different ones.
	const auto number = std::uint32_t(std::stoul(engine::md5Hex(script).substr(0, 7), nullptr, 16)) + 1;
	Sheet versions = world.sheets.at("GameDataVersion");
	const std::size_t column = versions.addColumn("dataVersion");
	for (Sheet::Row& row : versions.rows) row.cells[column] = std::to_string(number);
	writeRows(world, *Table::find("GameDataVersion"), versions, script);
	script = "PRAGMA user_version=" + std::to_string(number) + ";\nPRAGMA encoding='UTF-8';\nbegin;\n" + script +
		"commit;\n";
	for (const std::string& name : left) world.mistakes.push_back(name + ".csv: the game has no such table");
	return script;
}

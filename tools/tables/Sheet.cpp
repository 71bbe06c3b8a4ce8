#include "Sheet.h"

#include "engine/core/Text.h"

#include <algorithm>
#include <fstream>
#include <iterator>
#include <stdexcept>

namespace {

[[noreturn]] void fail(const Place& place, const std::string& message) {
	throw std::runtime_error(place.file + ":" + std::to_string(place.line) + ": " + message);
}

// The cells of a line. One that holds a comma stands in quotes; a quote inside is written twice.
std::vector<std::string> cellsOf(const std::string& line, const Place& place) {
	std::vector<std::string> cells(1);
	bool quoted = false;
	for (std::size_t i = 0; i < line.size(); ++i) {
		if (line[i] == '"') {
			if (quoted && i + 1 < line.size() && line[i + 1] == '"')
				cells.back() += line[++i];
			else
				quoted = !quoted;
		} else if (line[i] == ',' && !quoted) {
			cells.emplace_back();
		} else {
			cells.back() += line[i];
		}
	}
	if (quoted) fail(place, "a quote is not closed");
	return cells;
}

// Rows become columns and columns rows.
std::vector<Sheet::Row> turned(const std::vector<Sheet::Row>& lines) {
	std::vector<Sheet::Row> rows(lines.front().cells.size());
	for (std::size_t i = 0; i < rows.size(); ++i) {
		rows[i].place = lines.front().place;
		for (const Sheet::Row& line : lines) rows[i].cells.push_back(line.cells[i]);
	}
	return rows;
}

void repeatMarkedCells(std::vector<Sheet::Row>& rows) {
	for (std::size_t i = 0; i < rows.size(); ++i)
		for (std::size_t j = 0; j < rows[i].cells.size(); ++j)
			if (rows[i].cells[j] == "^") {
				if (i == 0) fail(rows[i].place, "there is no row before the first to repeat");
				rows[i].cells[j] = rows[i - 1].cells[j];
			}
}

} // namespace

bool Sheet::has(const std::string& column) const {
	return std::ranges::find(columns, column) != columns.end();
}

std::size_t Sheet::column(const std::string& wanted) const {
	const auto found = std::ranges::find(columns, wanted);
	if (found == columns.end()) throw std::runtime_error(file + ": there is no column " + wanted);
	return static_cast<std::size_t>(found - columns.begin());
}

std::size_t Sheet::addColumn(const std::string& added) {
	columns.push_back(added);
	for (Row& row : rows) row.cells.emplace_back();
	return columns.size() - 1;
}

void Sheet::removeColumn(const std::string& removed) {
	const auto index = static_cast<std::ptrdiff_t>(column(removed));
	columns.erase(columns.begin() + index);
	for (Row& row : rows) row.cells.erase(row.cells.begin() + index);
}

void Sheet::append(Sheet part) {
	if (part.columns != columns) fail({part.file, 1}, "has other columns than " + file);
	std::ranges::move(part.rows, std::back_inserter(rows));
}

Sheet Sheet::read(const std::filesystem::path& file, const std::filesystem::path& folder) {
	const std::string shown = file.lexically_relative(folder).generic_string();
	std::ifstream stream(file);
	std::vector<Row> lines;
	int number = 0;
	for (std::string line; std::getline(stream, line);) {
		const Place place{shown, ++number};
		if (engine::trim(line).empty()) continue;
		lines.push_back({place, cellsOf(line, place)});
		if (lines.back().cells.size() != lines.front().cells.size())
			fail(place,
				"has " + std::to_string(lines.back().cells.size()) + " cells, but the first line has " +
					std::to_string(lines.front().cells.size()));
	}
	if (lines.empty()) throw std::runtime_error(shown + ": is empty or can't be read");

	if (lines.front().cells.front() == "column") {
		lines = turned(lines);
		lines.front().cells.erase(lines.front().cells.begin());
		for (std::size_t i = 1; i < lines.size(); ++i) lines[i].cells.erase(lines[i].cells.begin());
	}
	Sheet sheet{file.stem().string(), lines.front().cells, {lines.begin() + 1, lines.end()}, shown};
	repeatMarkedCells(sheet.rows);
	return sheet;
}

#include "engine/storage/Sheet.h"

#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/core/Text.h"

#include <algorithm>
#include <charconv>
#include <filesystem>
#include <iterator>
#include <stdexcept>

namespace engine {

namespace {

[[noreturn]] void fail(const Sheet::Place& place, const std::string& message) {
	throw std::runtime_error(place.says(message));
}

// The cells of a line. One that holds a comma is in quotes; a quote inside is written twice.
std::vector<std::string> cellsOf(const std::string& line, const Sheet::Place& place) {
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

Sheet Sheet::parse(const std::string& text, const std::string& file) {
	return parse(text, file, [](const std::string& message) { throw std::runtime_error(message); });
}

Sheet Sheet::parse(const std::string& text, const std::string& file, const std::function<void(std::string)>& wrong) {
	std::vector<Row> lines;
	int number = 0;
	for (const std::string& written : split(text, "\n")) {
		const Place place{file, ++number};
		const std::string line = trim(written);
		if (line.empty()) continue;
		Row row{place, cellsOf(line, place)};
		if (!lines.empty() && row.cells.size() != lines.front().cells.size())
			wrong(place.says("has " + std::to_string(row.cells.size()) + " cells, but the first line has " +
				std::to_string(lines.front().cells.size())));
		else
			lines.push_back(std::move(row));
	}
	if (lines.empty()) throw std::runtime_error(file + ": is empty or can't be read");

	if (lines.front().cells.front() == "column") {
		lines = turned(lines);
		lines.front().cells.erase(lines.front().cells.begin());
		for (std::size_t i = 1; i < lines.size(); ++i) lines[i].cells.erase(lines[i].cells.begin());
	}
	Sheet sheet{
		std::filesystem::path(file).stem().string(), lines.front().cells, {lines.begin() + 1, lines.end()}, file};
	repeatMarkedCells(sheet.rows);
	return sheet;
}

std::vector<std::string> Sheet::each(const std::string& file, const std::function<void(const Line&)>& read) {
	std::vector<std::string> mistakes;
	const auto note = [&](const std::string& mistake) {
		logWarning(mistake);
		mistakes.push_back(mistake);
	};
	if (!Resources::exists(file)) return mistakes;
	try {
		const Sheet sheet = parse(Resources::read(file), file, note);
		for (const Row& row : sheet.rows) {
			try {
				read({sheet, row});
			} catch (const std::runtime_error& error) {
				note(error.what());
			}
		}
	} catch (const std::runtime_error& error) {
		note(error.what());
	}
	return mistakes;
}

std::string Sheet::Place::says(const std::string& message) const {
	return file + ":" + std::to_string(line) + ": " + message;
}

const std::string& Sheet::Line::operator[](const std::string& column) const {
	return row.cells[sheet.column(column)];
}

std::vector<std::string> Sheet::Line::words(const std::string& column) const {
	const std::string& cell = (*this)[column];
	return cell.empty() ? std::vector<std::string>() : split(cell, " ");
}

double Sheet::Line::number(const std::string& column, double ifEmpty) const {
	const std::string& cell = (*this)[column];
	if (cell.empty()) return ifEmpty;
	double value = 0;
	const auto [stop, error] = std::from_chars(cell.data(), cell.data() + cell.size(), value);
	if (error != std::errc() || stop != cell.data() + cell.size())
		fail(column + " takes a number, not \"" + cell + "\"");
	return value;
}

void Sheet::Line::fail(const std::string& message) const {
	engine::fail(row.place, message);
}

} // namespace engine

#pragma once

#include <functional>
#include <string>
#include <vector>

namespace engine {

// A table from a .csv file: rows of texts under column names. Each row knows its place in the file, for messages.
//
// A line holds one row. A cell with a comma is in quotes, and a quote inside is written twice. "^" repeats the cell of
// the row before. In a file whose first cell is "column", each line holds a column instead.
struct Sheet {
	struct Place {
		std::string file;
		int line = 0;

		std::string says(const std::string& message) const; // "arena/Reward.csv:3: message"
	};
	struct Row {
		Place place;
		std::vector<std::string> cells;
	};
	// A row with the names of its columns. What it can't answer throws a std::runtime_error that names the place.
	struct Line {
		const Sheet& sheet;
		const Row& row;

		const std::string& operator[](const std::string& column) const;
		std::vector<std::string> words(const std::string& column) const;    // separated by blanks
		double number(const std::string& column, double ifEmpty = 0) const; // throws if it isn't one
		[[noreturn]] void fail(const std::string& message) const;
	};

	std::string name;
	std::vector<std::string> columns;
	std::vector<Row> rows;
	std::string file = name + ".csv"; // the first, if there are several

	bool has(const std::string& column) const;
	// A column's place in the rows; throws if there is none of that name.
	std::size_t column(const std::string& name) const;
	// Adds an empty cell to every row.
	std::size_t addColumn(const std::string& name);
	void removeColumn(const std::string& name);

	// Adds the rows of another file of the same table.
	void append(Sheet part);

	// Throws a std::runtime_error that names the line that can't be read.
	static Sheet parse(const std::string& text, const std::string& file);
	// Passes on the rows of a table in the assets, if the file exists. A row with a mistake is skipped. Mistakes are
	// logged, and returned for tests.
	static std::vector<std::string> each(const std::string& file, const std::function<void(const Line&)>& read);

private:
	static Sheet parse(const std::string& text, const std::string& file, const std::function<void(std::string)>& wrong);
};

} // namespace engine

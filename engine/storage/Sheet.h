#pragma once

#include <functional>
#include <string>
#include <vector>

namespace engine {

// A table as its .csv file tells it: rows of texts under column names. Each row knows where it is written, to name it when
// something is wrong with it.
//
// One row stands on a line. A cell that holds a comma stands in quotes, and a quote inside is written twice. "^" repeats
// the cell of the row before. A file whose first cell is "column" holds a column a line.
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
	// A row with the names of its columns. What it can't answer it throws as a std::runtime_error that names the place.
	struct Line {
		const Sheet& sheet;
		const Row& row;

		const std::string& operator[](const std::string& column) const;
		std::vector<std::string> words(const std::string& column) const;    // with blanks between them
		double number(const std::string& column, double ifEmpty = 0) const; // nothing but a number
		[[noreturn]] void fail(const std::string& message) const;
	};

	std::string name;
	std::vector<std::string> columns;
	std::vector<Row> rows;
	std::string file = name + ".csv"; // the first of them

	bool has(const std::string& column) const;
	// Where a column stands in the rows; throws where there is none of that name.
	std::size_t column(const std::string& name) const;
	// Gives every row one more cell, empty so far.
	std::size_t addColumn(const std::string& name);
	void removeColumn(const std::string& name);

	// Takes over the rows of another file of the same table.
	void append(Sheet part);

	// Throws a std::runtime_error that names the line which can't be read.
	static Sheet parse(const std::string& text, const std::string& file);
	// Hands over the rows of a table in the assets, none where the file is missing. A row with a mistake is left out. The
	// mistakes are logged, and answered for tests.
	static std::vector<std::string> each(const std::string& file, const std::function<void(const Line&)>& read);

private:
	static Sheet parse(const std::string& text, const std::string& file, const std::function<void(std::string)>& wrong);
};

} // namespace engine

#pragma once

#include <filesystem>
#include <string>
#include <vector>

// Where a row is written, to name it when something is wrong with it.
struct Place {
	std::string file;
	int line = 0;
};

// A table as its files tell it: rows of texts under column names.
struct Sheet {
	struct Row {
		Place place;
		std::vector<std::string> cells;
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

	// Reads one row a line. Places name the file as seen from `folder`. "^" repeats the cell of the row before; a file whose first cell is "column" holds a column a
	// line. Throws a std::runtime_error that names the line which can't be read.
	static Sheet read(const std::filesystem::path& file, const std::filesystem::path& folder);
};

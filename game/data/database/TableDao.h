#pragma once

#include "game/data/database/BaseDao.h"

#include <optional>
#include <vector>

// The access object of one table: stores its rows, each with a fresh checksum. What the table's own access object adds
// are the questions that the game asks of it.
template <class Record>
class TableDao : public BaseDao {
public:
	void insert(const Record& row) const { table().insert(row); }
	void insert(const std::vector<Record>& rows) const {
		for (const Record& row : rows) insert(row);
	}
	// Writes the columns that the table's description names; the others keep their values.
	void update(const Record& row) const { table().update(row); }
	void update(const std::vector<Record>& rows) const {
		for (const Record& row : rows) update(row);
	}
	void remove(const Record& row) const { table().remove(row); }
	void remove(const std::vector<Record>& rows) const {
		for (const Record& row : rows) remove(row);
	}
	void clear() const { table().clear(); }

	static const Table& table() { return TableOf<Record>::table; }
};

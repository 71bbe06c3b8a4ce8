#pragma once

#include "game/data/database/BaseDao.h"

#include <optional>
#include <vector>

// The access object of one table: stores its rows, each with a fresh checksum. The table's own access object adds the
// queries that the game needs.
template <class Record>
class TableDao : public BaseDao {
public:
	void insert(const Record& row) const { table().insert(row); }
	// Writes the columns that the table's description names; the others keep their values.
	void update(const Record& row) const { table().update(row); }
	void remove(std::int64_t key) const { table().remove(key); }
	void remove(const Record& row) const { table().remove(row); }
	// Takes rows as the server sends them.
	void insert(const std::vector<Record>& rows) const {
		for (const Record& row : rows) table().receive(Change::Add, row);
	}
	void clear() const { table().clear(); }

	// Every row as it is stored.
	std::vector<Record> rows() const {
		return queryCachObjectWithoutValidate<Record>("select * from " + table().name());
	}
	// The row of that key as it is stored.
	std::optional<Record> getById(std::int64_t key) const {
		return getCachObjectWithoutValidate<Record>("select * from " + table().name() + table().keyCondition(), key);
	}

	static const Table& table() { return TableOf<Record>::table; }
};

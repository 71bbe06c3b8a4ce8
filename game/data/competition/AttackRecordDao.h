#pragma once

#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

// The queries that both tables of attacks on the player's team share.
template <class Record>
class AttackRecordDao : public TableDao<Record> {
public:
	// The server repeats records; those already stored stay as they are.
	void receive(Change change, const Record& record) const {
		if (change != Change::Add) return this->table().apply(change, record);
		const auto stored = this->getById(record.id);
		if (stored && this->validateCachObject(*stored)) return;
		this->remove(record);
		this->insert(record);
	}

	// The newest twenty.
	std::vector<Record> listTopRecords() const {
		return this->template queryCachObject<Record>(select() + " order by id desc limit 20");
	}
	std::int32_t countNewRecords() const {
		return static_cast<std::int32_t>(
			this->template queryCachObject<Record>(select() + " where newRecord=1").size());
	}
	std::int64_t getMaxRecordId() const {
		const auto newest = this->template getCachObject<Record>(select() + " order by id desc limit 1");
		return newest ? newest->id : 0;
	}
	// The player has looked at all records up to this one.
	void updateNewRecordsById(std::int64_t id) const {
		this->execute("update " + this->table().name() + " set newRecord=0 where id<=?", id);
	}

private:
	static std::string select() { return "select * from " + TableDao<Record>::table().name(); }
};

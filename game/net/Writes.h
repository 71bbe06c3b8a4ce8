#pragma once

#include "engine/core/Routine.h"
#include "game/data/database/Table.h"

#include <functional>
#include <utility>
#include <vector>

// What an answer writes into the local tables: one kind of record per frame, so that the game runs on meanwhile. Kinds
// missing from the answer take no frame. The records have to outlive this.
class Writes {
public:
	void add(std::function<void()> write) { writes.push_back(std::move(write)); }

	// Every record that `data` holds goes to the table of its kind.
	template <engine::Described Data>
	void load(const Data& data) {
		eachKind(Data::recordType(), &data, [this](const Table& table, Rows rows) { add(table, Change::Add, rows); });
	}
	// The same for what the server has added, updated or removed. Tables that don't take such changes are skipped.
	template <engine::Described Data>
	void change(Change change, const Data& data) {
		eachKind(Data::recordType(), &data, [this, change](const Table& table, Rows rows) {
			if (table.isTold(change)) add(table, change, rows);
		});
	}

	engine::Routine run() const;
	void runAtOnce() const; // all in this frame

private:
	using Rows = std::vector<const void*>;
	static void eachKind(const engine::RecordType& type, const void* data,
		const std::function<void(const Table& table, Rows rows)>& visit);
	void add(const Table& table, Change change, Rows rows);

	std::vector<std::function<void()>> writes;
};

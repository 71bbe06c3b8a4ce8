#pragma once

#include "engine/storage/Database.h"
#include "game/data/database/Table.h"

// An empty game database in memory, current for as long as it lives.
struct TestDatabase {
	engine::Database database{":memory:"};
	engine::Database::Use use{database};

	TestDatabase() {
		for (const Table* table : Table::all()) {
			const std::string script = table->createScript();
			database.import(script, [&](std::string_view name) { return name == table->name(); });
		}
	}
};

#pragma once

#include "engine/storage/Database.h"

// Stores everything that `work` writes, or nothing if it fails. While a change from the server is being stored, it
// becomes part of that transaction.
template <class Work>
void inOneStep(Work&& work) {
	engine::Database& database = engine::Database::current();
	if (database.inTransaction()) return work();
	database.begin();
	try {
		work();
		database.commit();
	} catch (...) {
		database.rollback();
		throw;
	}
}
